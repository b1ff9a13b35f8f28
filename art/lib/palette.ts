/** The colours that many pictures share. Gradients run from top to bottom. */

export const brown = '#6e3507';
export const goldRim = ['#fff0a0', '#ffc23c', '#ec8f16'] as const;
export const goldLine = '#fffbe0';
export const shadowColour = '#06183a';

export const panelFace = ['#fffdf6', '#fff0d0', '#ffe2ac'] as const;
export const insetFace = ['#fbe3b4', '#fff2d4'] as const;
export const insetEdge = '#e9bf7c';
export const bluePlate = ['#63bcff', '#2a7be4', '#1c5cbc'] as const;
export const plateOutline = '#0c2a5c';
export const slotFace = ['#f2fbff', '#b9e2ff', '#83c3f7'] as const;
export const chosenSlotFace = ['#e4ffc0', '#a8e66a', '#74c93a'] as const;

/** Board cells, the darker one first. */
export const cellColours = ['#1b3a68', '#21457a'] as const;

/** Metals and woods. */
export const gold = ['#fff3a6', '#ffcf3a', '#ee8f0c'] as const;
export const steel = ['#ffffff', '#c3cfe0', '#8494b0'] as const;

export interface ButtonColours {
  top: string;
  bottom: string;
  lip: string;
  outline: string;
  pressed: string;
}

export const buttons = {
  green: { top: '#b6f04a', bottom: '#54bd1f', lip: '#2e8712', outline: '#174d08', pressed: '#49ae1b' },
  blue: { top: '#7fd2ff', bottom: '#2f8ff0', lip: '#1556b4', outline: '#0c2f6e', pressed: '#287fdf' },
  red: { top: '#ff9a8a', bottom: '#ec3350', lip: '#a91238', outline: '#5f0420', pressed: '#d92a49' },
  grey: { top: '#e3eaf4', bottom: '#a9b7cc', lip: '#71819d', outline: '#3c4a66', pressed: '#a9b7cc' },
  gold: { top: '#ffe878', bottom: '#ffab1f', lip: '#c96a08', outline: '#7a3a04', pressed: '#e69a1c' },
  purple: { top: '#dba6ff', bottom: '#9248ee', lip: '#5d1fae', outline: '#33086e', pressed: '#8341d6' },
} as const satisfies Record<string, ButtonColours>;
