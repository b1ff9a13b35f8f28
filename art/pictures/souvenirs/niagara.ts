/** Niagara: a ship in a bottle, a maple leaf and a daredevil's barrel. */
import { at, circle, clipped, type Drawing, down, ellipse, path, rect, stroke, turned } from '../../lib/svg';
import { mapleLeaf } from '../../motifs/places/niagara';
import { edgedIn, glint, gold, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const wooden = edgedIn('#4a1e0a', '#5a1a0a');
const golden = edgedIn('#6a2c04', '#7a1c00');

function bottledShip(): Drawing {
  const glass = edgedIn('#12507a', '#1a3a8a');
  const bottle =
    'M-152 -110H62C104 -110 108 -58 150 -56H176V52H150C108 54 104 106 62 106H-152C-228 106 -228 -110 -152 -110Z';
  const sail = (x: number, y: number, w: number, h: number): Drawing =>
    raised(
      path(
        `M${x - w / 2} ${y}H${x + w / 2}Q${x + w / 2 + 14} ${y + h / 2} ${x + w / 2} ${y + h}Q${x} ${y + h - 12} ${x - w / 2} ${y + h}Q${x - w / 2 + 14} ${y + h / 2} ${x - w / 2} ${y}Z`,
        down('#ffffff', '#ffe9c4'),
      ),
    );
  return at(0, 44, 1.08, [
    wooden(path('M-170 72H-104L-84 132H108L90 72H128L152 164H-194Z', down('#e8a060', '#b4683a', '#7a3c1c'))),
    glass(path(bottle, down('#e4faff', '#a4e4fc', '#5cb4f0'))),
    clipped(
      bottle,
      path('M-230 44Q-180 24 -130 44T-30 44T70 44T170 44V120H-230Z', down('#3f9cf0', '#1f64c8')),
      rect(-62, -92, 8, 130, '#7a3c1c', 3),
      rect(6, -78, 8, 116, '#7a3c1c', 3),
      sail(-58, -84, 74, 46),
      sail(-58, -34, 92, 56),
      sail(10, -70, 58, 38),
      sail(10, -28, 72, 50),
      raised(
        path(
          'M-140 18Q-40 42 70 14Q64 62 36 66H-104Q-128 58 -140 18Z',
          down('#ff7a5a', '#d83040', '#a01830'),
        ),
      ),
      stroke('M-128 36Q-30 58 62 34', '#ffd34a', 7),
      path('M-230 68Q-180 52 -130 68T-30 68T70 68T170 68V130H-230Z', '#6fc4fa', { opacity: 0.6 }),
    ),
    wooden(rect(170, -44, 42, 88, down('#f0c080', '#c8844a'), 10)),
    golden(rect(140, -62, 22, 118, down(...gold), 8)),
    stroke('M-176 -66Q-160 -86 -126 -86H30', '#ffffff', 15, { opacity: 0.9 }),
    glint(-176, 30, 22),
    glint(92, -52, 16),
  ]);
}

function leaf(): Drawing {
  const fall = edgedIn('#6a0a1a', '#6a0a3a');
  return at(
    0,
    4,
    1.03,
    turned(
      10,
      fall(path('M-9 60H9L22 206Q10 220 -4 208Z', '#d83040')),
      fall(path(mapleLeaf, down('#ffb04a', '#ff5a3a', '#d8203c'))),
      stroke(
        'M0 140V-150M0 84L-116 -26M0 84L116 -26M0 96L-74 92M0 96L74 92M0 -20L-36 -74M0 -20L36 -74M-64 24L-134 18M64 24L134 18',
        '#ffd89a',
        8,
        { opacity: 0.85 },
      ),
    ),
    glint(-72, -64, 24),
    glint(104, -40, 17),
  );
}

function barrel(): Drawing {
  const staves =
    'M-118 -190Q0 -222 118 -190C166 -90 166 90 118 196Q0 228 -118 196C-166 90 -166 -90 -118 -190Z';
  const hoop = (y: number, half: number): Drawing =>
    edgedIn(
      '#2a2a5a',
      '#2a1a6a',
    )(
      path(
        `M${-half} ${y}Q0 ${y + 32} ${half} ${y}L${half} ${y + 30}Q0 ${y + 62} ${-half} ${y + 30}Z`,
        down('#eef2fc', '#9fb0d4', '#6a7aa8'),
      ),
    );
  return [
    wooden(path(staves, down('#f4bc78', '#d08a48', '#9c5a2c'))),
    clipped(
      staves,
      stroke(
        'M-84 -220Q-112 0 -84 240M-32 -220Q-42 0 -32 240M32 -220Q42 0 32 240M84 -220Q112 0 84 240',
        '#7a3c1c',
        8,
        { opacity: 0.6 },
      ),
    ),
    wooden(ellipse(0, -188, 112, 26, down('#a8683a', '#c98448'))),
    hoop(-142, 138),
    hoop(112, 144),
    // A picture of what it is for.
    golden(circle(0, 6, 76, down(...gold))),
    circle(0, 6, 60, down('#d4f6ff', '#5cc0f4')),
    clipped(
      'M-60 6A60 60 0 0 1 60 6A60 60 0 0 1 -60 6Z',
      path('M-64 -20H10Q34 -16 34 20V70H-64Z', '#2f8fe4'),
      stroke('M-44 -10V60M-22 -10V60M0 -8V60M18 0V60', '#ffffff', 7, { opacity: 0.85 }),
    ),
    at(36, -12, 0.14, turned(24, wooden(path(staves, '#d08a48')))),
    stroke('M-126 -96Q-140 -20 -130 60', '#ffe6bc', 12, { opacity: 0.75 }),
    glint(110, -74, 19),
    glint(-100, 160, 14),
  ];
}

export default [bottledShip, leaf, barrel] satisfies Souvenirs;
