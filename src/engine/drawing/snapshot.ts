// The game's screen as a small picture, for reports of faults.
import { drawList } from './changes';

let take: (share: number) => string | undefined = () => undefined;

/** The screen as it is now, shrunk to a share of its size: a JPEG as a data address. Nothing where nothing is drawn. */
export const snapshot = (share: number): string | undefined => take(share);

export function takeSnapshotsOf(canvas: HTMLCanvasElement, draw: () => void): void {
  take = (share) => {
    const copy = document.createElement('canvas');
    copy.width = Math.round(canvas.width * share);
    copy.height = Math.round(canvas.height * share);
    // The browser forgets a drawn frame once it is shown.
    drawList.stale = true;
    draw();
    copy.getContext('2d')?.drawImage(canvas, 0, 0, copy.width, copy.height);
    return copy.toDataURL('image/jpeg');
  };
}
