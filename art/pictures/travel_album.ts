/**
 * The open travel album: a leather cover with a seam, and cream pages for what is collected. The game
 * lays the binding on it, at the upper edge or, upright, at the left one.
 */
import { blur } from '../lib/light';
import { type Pictures, picture } from '../lib/sources';
import { type Drawing, down, ellipse, path, radial, rect, stroke } from '../lib/svg';

function album(width: number, height: number): Drawing {
  return [
    rect(10, 18, width - 20, height - 24, '#06183a', 44, { opacity: 0.4, filter: blur(8, 5) }),
    rect(4, 4, width - 8, height - 14, '#5f0420', 44),
    rect(9, 9, width - 18, height - 24, down('#f0606a', '#c9263f', '#9a1434'), 40),
    rect(20, 20, width - 40, height - 46, 'none', 32, {
      stroke: '#ffd06a',
      strokeWidth: 3.5,
      strokeDasharray: '14 10',
      opacity: 0.85,
    }),
    // Three sheets lie on each other; the lower ones show at the foot.
    [12, 6, 0].map((step, i) =>
      rect(
        34,
        32 + step,
        width - 68,
        height - 78,
        i === 2 ? down('#fffdf4', '#fff4dc', '#fbe8c4') : ['#d9b98a', '#ecd6ae'][i],
        22,
        {
          stroke: '#c99a5a',
          strokeWidth: 2,
        },
      ),
    ),
    ellipse(width * 0.5, height * 0.5, width * 0.44, height * 0.42, radial(['#ffffff', 0.5], ['#fffdf4', 0])),
    dottedWay(width, height),
  ];
}

/** A dotted way with a small cross at its end, pale below what lies on the page. */
const dottedWay = (width: number, height: number): Drawing => {
  const pale = { strokeLinecap: 'round', opacity: 0.75 } as const;
  const [x, y] = [width * 0.9, height * 0.76];
  return [
    path(
      `M${width * 0.1} ${height * 0.8}Q${width * 0.3} ${height * 0.7} ${width * 0.5} ${height * 0.8}T${x} ${y}`,
      'none',
      { stroke: '#e6c48e', strokeWidth: 6, strokeDasharray: '2 20', ...pale },
    ),
    stroke(`M${x + 14} ${y - 34}l24 24m0 -24l-24 24`, '#e2a08a', 7, pale),
  ];
};

export default [
  picture('res/backgrounds/collection_bg.png', 1640, 980, () => album(1640, 980)),
  picture('res/backgrounds/collection_bg_vertical.png', 1020, 1640, () => album(1020, 1640)),
] satisfies Pictures;
