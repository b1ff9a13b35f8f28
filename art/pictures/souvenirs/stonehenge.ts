/** Stonehenge: a stone with a glowing rune, a model of the stone ring and a moon pendant. */
import { glowing } from '../../lib/light';
import {
  circle,
  clipped,
  type Drawing,
  down,
  ellipse,
  path,
  rect,
  spots,
  starPath,
  stroke,
} from '../../lib/svg';
import { edgedIn, glint, gold, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const stone = edgedIn('#2f2a5c', '#2a1a5a');
const wood = edgedIn('#4a1c1c', '#5a0a2a');
const lawn = edgedIn('#1f5a2c', '#0f4a3a');
const silver = edgedIn('#3a3a7a', '#3a2a7a');

function runeStone(): Drawing {
  const outline =
    'M-20 -212C70 -222 150 -166 172 -70C194 30 176 150 106 196C40 226 -70 222 -124 186C-186 138 -190 10 -166 -76C-146 -150 -94 -204 -20 -212Z';
  const sign = 'M0 -132V124M0 -132L74 -66M0 -52L74 14M0 44L-70 -20';
  return [
    stone(path(outline, down('#e8e2fa', '#aca4d4', '#7a72ac'))),
    clipped(
      outline,
      path('M-200 150Q-120 110 -90 160T-10 190T40 230H-200Z', '#8fd46a'),
      path('M200 -150Q130 -120 110 -170T60 -230H200Z', '#8fd46a'),
      stroke('M-120 -60l24 34l-18 26M116 60l-22 24l14 30', '#6a629c', 9, { opacity: 0.7 }),
    ),
    stroke(sign, '#4a4280', 42, { opacity: 0.55 }),
    glowing('#3fffe0', 12, stroke(sign, '#3fe8d8', 25)),
    stroke(sign, '#f0fffc', 10),
    stroke('M-134 -92Q-106 -164 -44 -182', '#ffffff', 14, { opacity: 0.8 }),
    glint(112, -52, 20),
  ];
}

/** A model of the stone ring, with the midsummer sun between the pillars. */
function stoneRing(): Drawing {
  const pillar = (x: number, top: number, width: number): Drawing =>
    path(
      `M${x - width / 2 + 6} ${top}L${x - width / 2 - 5} 140H${x + width / 2 + 6}L${x + width / 2 - 4} ${top}Z`,
      down('#f4f0ff', '#b8b0dc', '#8a82b8'),
    );
  const lintel = (x: number, y: number, width: number, height: number): Drawing =>
    path(
      `M${x - width / 2} ${y + 6}Q${x} ${y - 8} ${x + width / 2} ${y + 2}L${x + width / 2 - 5} ${y + height}H${x - width / 2 + 8}Z`,
      down('#ffffff', '#cfc8ec', '#9c94c8'),
    );
  const sun = 'M-74 140V-104H74V140Z';
  return [
    path(sun, down('#ff9a5a', '#ffd27a')),
    clipped(sun, circle(0, 44, 62, '#ffec8a'), circle(0, 44, 46, '#fffbd8')),
    [-1, 1].map((side) => [stone(pillar(side * 178, -24, 54)), stone(lintel(side * 152, -72, 150, 54))]),
    stone(pillar(-88, -112, 76)),
    stone(pillar(88, -112, 76)),
    stone(lintel(0, -196, 312, 84)),
    stroke('M-118 -60l16 26l-10 24M104 10l-18 22l8 26M40 -168l14 20', '#7a72a8', 8, { opacity: 0.7 }),
    lawn(path('M-226 176C-222 120 -120 104 0 104C120 104 222 120 226 176Z', down('#c4f07a', '#5fbc4a'))),
    [-140, -34, 70, 158].map((x, i) => circle(x, 142 - (i % 2) * 12, 8, i % 2 ? '#ffe04a' : '#ffffff')),
    wood(path('M-232 166H232L214 220H-214Z', down('#f0b478', '#b8703c', '#7a4028'))),
    raised(rect(-62, 178, 124, 26, down(...gold), 8)),
    stroke('M-126 -172Q-60 -184 0 -184', '#ffffff', 11, { opacity: 0.9 }),
    glint(124, -150, 22),
    glint(-178, 2, 16),
  ];
}

function moonPendant(): Drawing {
  const moon =
    'M48 -104C-62 -116 -150 -40 -150 56C-150 152 -66 222 32 214C92 210 138 176 158 128C110 160 32 156 -8 104C-52 44 -26 -60 48 -104Z';
  return [
    stroke('M-132 -216Q-96 -120 -18 -104M132 -216Q96 -120 18 -104', '#3a3a7a', 25),
    stroke('M-132 -216Q-96 -120 -18 -104M132 -216Q96 -120 18 -104', '#c8d0f4', 12, {
      strokeDasharray: '1 17',
    }),
    silver(path(moon, down('#ffffff', '#d0d8fa', '#8f9ad8'))),
    clipped(
      moon,
      stroke('M30 -84C-60 -84 -126 -20 -126 60C-126 134 -60 190 30 190', '#ffffff', 12, { opacity: 0.9 }),
    ),
    spots('-92 4 9, -104 64 11, -84 122 9, -40 164 7').map(([x, y, r]) =>
      raised(circle(x, y, r + 3, '#7a5ae8')),
    ),
    silver(circle(0, -112, 30, 'none', { stroke: '#d0d8fa', strokeWidth: 14 })),
    silver(path(starPath(5, 72, 34, 76, 26), down(...gold))),
    raised(circle(76, 28, 21, down('#a4fff4', '#2fb8e0'))),
    ellipse(70, 20, 7, 5, '#ffffff'),
    glint(-62, -42, 24),
    glint(112, 150, 17),
  ];
}

export default [runeStone, stoneRing, moonPendant] satisfies Souvenirs;
