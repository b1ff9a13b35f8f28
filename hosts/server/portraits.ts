/** Pictures of the people on the stand-in networks, drawn from their ids. */
import { Resvg } from '@resvg/resvg-js';
import { personOf } from '../people';

const skins = ['#ffd9b8', '#f2bd93', '#c98d62', '#8d5a3b'] as const;
const hairs = ['#3b2417', '#7a3d14', '#d9952f', '#1c1c28', '#a33b1f'] as const;
const grounds = ['#7fd2ff', '#ffd25c', '#9be36b', '#ff9db2', '#c3a5ff'] as const;

export function drawPortrait(id: number): Buffer {
  const of = (colors: readonly string[], step: number) => colors[(id * step) % colors.length];
  const hair = of(hairs, 3);
  const long =
    personOf(id).gender === 'female'
      ? `<rect x="24" y="44" width="52" height="44" rx="18" fill="${hair}"/>`
      : '';
  return new Resvg(`
    <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">
      <rect width="100" height="100" fill="${of(grounds, 1)}"/>
      ${long}
      <ellipse cx="50" cy="108" rx="36" ry="28" fill="#fff6e0"/>
      <circle cx="50" cy="42" r="27" fill="${hair}"/>
      <ellipse cx="50" cy="51" rx="21" ry="24" fill="${of(skins, 7)}"/>
      <circle cx="42" cy="50" r="3.4" fill="#2a1a12"/>
      <circle cx="58" cy="50" r="3.4" fill="#2a1a12"/>
      <path d="M41 61 Q50 70 59 61" fill="none" stroke="#a8432f" stroke-width="3.4" stroke-linecap="round"/>
    </svg>`)
    .render()
    .asPng();
}
