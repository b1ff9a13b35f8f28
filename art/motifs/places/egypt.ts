/** Egypt. Every landmark stands with the middle of its foot at 0, 0. */
import { small } from '../../lib/light';
import { clipped, type Drawing, down, path, short, stroke } from '../../lib/svg';

/** A pyramid with a light and a dark face and a white tip; it is 0.64 of its width high. */
export function pyramid(width: number): Drawing {
  const height = width * 0.64;
  const tip = width * 0.024;
  const corner = width * 0.22;
  const blocks = (from: number, to: number): string =>
    [1, 2, 3, 4, 5, 6, 7, 8]
      .map((row) => {
        const share = row / 9;
        const y = -height * (1 - share);
        const [left, right] = [tip + (from - tip) * share, tip + (to - tip) * share];
        let joints = '';
        for (let x = left + width * (row % 2 ? 0.055 : 0.11); x < right - 8; x += width * 0.11) {
          joints += `M${short(x)} ${short(y)}v${short(height / 9)}`;
        }
        return `M${short(left)} ${short(y)}L${short(right)} ${short(y)}${joints}`;
      })
      .join('');
  const cap = (from: number, to: number): string =>
    `M${tip} ${-height}L${tip + (from - tip) * 0.2} ${-height * 0.8}L${tip + (to - tip) * 0.2} ${-height * 0.8 + 4}Z`;
  return [
    small(path(`M${-width / 2} 0L${tip} ${-height}L${corner} 0Z`, down('#ffe9ac', '#f4bd62'))),
    path(`M${tip} ${-height}L${width / 2} 0H${corner}Z`, down('#dd9a48', '#b8692f')),
    clipped(
      `M${-width / 2} 0L${tip} ${-height}L${width / 2} 0Z`,
      stroke(blocks(-width / 2, corner), '#c98238', 3, { opacity: 0.55 }),
      stroke(blocks(corner, width / 2), '#7c3f22', 3, { opacity: 0.45 }),
    ),
    path(cap(-width / 2, corner), '#fffbe6'),
    path(cap(width / 2, corner), '#f2c56a'),
  ];
}
