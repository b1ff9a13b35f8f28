/**
 * The page around the game on the web builds: the element that contains the game (id "game") and the one that the
 * page shows until the game has started (id "loading").
 */
import type { Size } from '../../engine';
import { crashReporter } from '../platform/crash_reporter';

const hasPage = (): boolean => typeof document !== 'undefined';

/** Gives the game's element exactly the size of the game. */
export function sizeContainer({ width, height }: Size): void {
  if (!hasPage()) return;
  const container = document.getElementById('game');
  if (!container) return;
  container.style.padding = '0';
  container.style.width = `${width}px`;
  container.style.height = `${height}px`;
}

export function removeLoadingElement(): void {
  if (hasPage()) document.getElementById('loading')?.remove();
}

/** The page of a finished game names the index that belongs to it. */
export const indexAddress = (): string | undefined =>
  (hasPage() && document.getElementById('index')?.getAttribute('href')) || undefined;

/** Some pages have an element (id "EGLViewDiv") that must be visible while a screen has a text field. */
export function showTypingElement(isShown: boolean): void {
  const element = hasPage() ? document.getElementById('EGLViewDiv') : undefined;
  if (element) element.style.display = isShown ? '' : 'none';
}

/** Reports the WebGL renderer to the crash reporter. */
export function logWebglVersion(): void {
  const context = hasPage() ? document.querySelector('canvas')?.getContext('webgl2') : undefined;
  if (context) crashReporter.setTag('webgl_version', String(context.getParameter(context.VERSION)));
}

/** The browser's own keys leave full screen too, so this listens to the page rather than the button. */
export function watchFullScreen(changed: () => void): void {
  if (hasPage()) document.addEventListener('fullscreenchange', changed);
}
