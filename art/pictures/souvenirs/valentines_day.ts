/** Valentine's Day: a love letter, a bow and arrow, and a locket. */
import { at, circle, type Drawing, down, ellipse, path, polar, stroke, turned } from '../../lib/svg';
import { heartShape, loveLetter } from '../../motifs/places/valentines_day';
import { edgedIn, glint, gold, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const paper = edgedIn('#7a0a3c', '#7a0a4a');
const brass = edgedIn('#6a2c04', '#7a1c00');

const letter = (): Drawing => [at(0, 24, 1.06, loveLetter(paper)), glint(-140, 90, 20), glint(120, -128, 15)];

function bowAndArrow(): Drawing {
  const limb = (sign: number) =>
    `M84 0Q92 ${sign * 84} 30 ${sign * 132}Q-22 ${sign * 166} -46 ${sign * 222}Q-76 ${sign * 232} -84 ${sign * 206}Q-62 ${sign * 144} -4 ${sign * 104}Q48 ${sign * 66} 40 0Z`;
  const feather = 'M-210 0L-238 -44H-168L-130 0L-168 44H-238Z';
  return turned(
    -45,
    brass(path('M-80 -216L-132 -4V4L-80 216L-68 212L-114 0L-68 -212Z', '#fff6dc')),
    brass(path(limb(-1), down(...gold)), path(limb(1), down(...gold))),
    raised(path('M34 -52H94V52H34Z', down('#ff8ab0', '#e8306a'))),
    stroke('M40 -26H88M40 0L88 .1M40 26H88', '#ffd8e4', 7),
    brass(path('M-190 -10H150V10H-190Z', '#f4b070')),
    paper(path(feather, down('#ff9ac0', '#f0457a'))),
    stroke('M-222 -28L-186 -28M-222 28L-186 28', '#ffe0ec', 8),
    at(176, 0, 1, turned(90, paper(path(heartShape(62), down('#ff7a7a', '#e8243e', '#b80a34'))))),
    ellipse(200, -24, 9, 14, '#ffffff', { opacity: 0.85 }),
    glint(62, -96, 18),
    glint(-36, 176, 14),
  );
}

function locket(): Drawing {
  const chain = Array.from({ length: 17 }, (_, i) => {
    const [x, y] = polar(-200 + i * 13.8, 1);
    return circle(x * 142, -104 + y * 108, 15, i % 2 ? '#ffcb38' : '#ffe27a');
  });
  return [
    brass(chain),
    brass(circle(0, -92, 30, '#ffcb38')),
    circle(0, -92, 13, '#8a4a04'),
    at(0, 62, 1, brass(path(heartShape(172), down(...gold)))),
    at(0, 62, 1, raised(path(heartShape(136), down('#ff9ac0', '#f0457a', '#c01a5a')))),
    at(
      0,
      62,
      1,
      path(heartShape(112), 'none', {
        stroke: '#ffd8e4',
        strokeWidth: 7,
        strokeDasharray: '3 15',
        strokeLinecap: 'round',
      }),
    ),
    at(0, 52, 1, raised(circle(0, 0, 35, '#ffd23c'), path('M-14 6H14L22 62H-22Z', '#ffd23c'))),
    at(0, 52, 1, circle(0, 0, 15, '#7a0a3c'), path('M-7 4H7L12 42H-12Z', '#7a0a3c')),
    stroke('M-124 20Q-122 -52 -72 -64', '#ffffff', 13, { opacity: 0.8 }),
    glint(110, 0, 22),
  ];
}

export default [letter, bowAndArrow, locket] satisfies Souvenirs;
