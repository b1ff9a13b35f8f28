/** Halloween: a pumpkin lantern, a bat brooch and a witch's hat. */
import {
  at,
  circle,
  clipped,
  type Drawing,
  down,
  ellipse,
  flat,
  mirrored,
  path,
  rect,
  stroke,
  turned,
} from '../../lib/svg';
import { grin, pumpkinBody, stalk } from '../../motifs/places/halloween';
import { edgedIn, glint, gold, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const rind = edgedIn('#6a2204', '#8a1c00');
const brass = edgedIn('#6a2c04', '#7a1c00');
const felt = edgedIn('#2a1060', '#2a0a5a');

function lantern(): Drawing {
  const put = (...shapes: Drawing[]): Drawing => at(0, 212, 1.42, ...shapes);
  return [
    rind(
      put(
        pumpkinBody((...shapes) => flat(shapes)),
        stalk(),
      ),
    ),
    put(pumpkinBody(raised), stalk(), grin(down('#ffffd0', '#ffe25a', '#ffb02a'))),
    glint(-140, -40, 22),
    glint(150, 90, 17),
  ];
}

function brooch(): Drawing {
  const half =
    'M0 -84L20 -84L42 -146L66 -84Q132 -160 224 -128Q186 -66 202 22Q158 -8 130 58Q92 22 62 96Q30 84 0 128Z';
  const wing = path(half, down(...gold));
  const enamel =
    'M6 -62L30 -64L42 -104L58 -62Q128 -132 188 -110Q164 -56 174 -18Q136 -24 116 22Q76 0 50 64Q26 58 6 88Z';
  const violet = path(enamel, down('#b47aff', '#7a3ae0', '#4a1fa8'));
  return [
    brass(stroke('M-3 120Q3 134 0 150', '#ffcb38', 12), circle(0, 146, 12, '#ffcb38')),
    felt(
      path(
        'M0 144Q42 176 34 200Q24 222 0 222Q-24 222 -34 200Q-42 176 0 144Z',
        down('#ff8a9a', '#e8243e', '#a80a34'),
      ),
    ),
    brass(wing, mirrored(wing)),
    raised(violet, mirrored(violet)),
    [1, -1].map((side) =>
      stroke(
        `M${side * 66} -50Q${side * 130} -92 ${side * 180} -104M${side * 66} -38Q${side * 110} -36 ${side * 122} 10M${side * 58} -22Q${side * 66} 10 ${side * 54} 50`,
        '#ffd76a',
        8,
      ),
    ),
    brass(ellipse(0, 8, 42, 54, down(...gold))),
    raised(ellipse(0, 8, 28, 40, down('#ff8a9a', '#e8243e', '#a80a34'))),
    path('M-14 -10Q-8 -24 6 -24', 'none', { stroke: '#ffffff', strokeWidth: 7, strokeLinecap: 'round' }),
    [-24, 24].map((x) => [circle(x, -62, 15, '#fff6c8'), circle(x, -60, 7, '#2a1060')]),
    glint(150, -84, 20),
    glint(-118, -66, 16),
  ];
}

function witchsHat(): Drawing {
  const cone =
    'M-124 140Q-84 20 -66 -82Q-54 -146 0 -186Q62 -228 150 -206Q172 -196 160 -176Q104 -170 86 -128Q68 -80 88 0Q104 80 128 140Q0 184 -124 140Z';
  const star = (x: number, y: number, size: number): Drawing =>
    at(x, y, size, path('M0 -20L6 -6L20 -4L9 6L12 20L0 13L-12 20L-9 6L-20 -4L-6 -6Z', '#ffd23c'));
  return [
    felt(ellipse(0, 148, 222, 62, down('#a86af8', '#6a34d0', '#45209a'))),
    ellipse(0, 138, 150, 32, '#34147a', { opacity: 0.6 }),
    felt(path(cone, down('#b47aff', '#7a40e0', '#5a28b8'))),
    clipped(
      cone,
      stroke('M-70 -60Q0 -30 80 -66M-40 -130Q20 -112 84 -134', '#4a1f9a', 9, { opacity: 0.55 }),
      path('M-180 66Q0 120 180 66V126Q0 186 -180 126Z', down('#ffb84a', '#f07a16')),
      stroke('M-180 66Q0 120 180 66M-180 126Q0 186 180 126', '#ffe08a', 6),
    ),
    brass(rect(-42, 82, 84, 74, down(...gold), 12)),
    rect(-23, 101, 46, 37, '#d8560a', 6),
    star(-30, 10, 1),
    star(34, -36, 0.8),
    star(16, -150, 0.7),
    stroke('M-62 -30Q-56 -110 -18 -150', '#ffffff', 11, { opacity: 0.6 }),
    // A lodger.
    stroke('M152 -182V-118', '#d8c8ff', 5),
    turned(0, felt(circle(152, -96, 21, down('#6a5ac8', '#34247a')))),
    [145, 159].map((x) => circle(x, -98, 5.5, '#ffffff')),
    glint(-160, 150, 17),
  ];
}

export default [lantern, brooch, witchsHat] satisfies Souvenirs;
