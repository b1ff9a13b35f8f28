/** Stonehenge: a stone with a glowing sign, a staff with a crystal and a moon to wear. */
import { glowing } from '../../lib/light';
import {
  circle,
  clipped,
  type Drawing,
  down,
  ellipse,
  path,
  spots,
  starPath,
  stretched,
  stroke,
  turned,
} from '../../lib/svg';
import { edgedIn, glint, gold, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const stone = edgedIn('#2f2a5c', '#2a1a5a');
const wood = edgedIn('#4a1c1c', '#5a0a2a');
const crystal = edgedIn('#0a4a6a', '#0a2a6a');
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

const staff = (): Drawing =>
  turned(
    24,
    stretched(1.3, 1, [
      wood(
        path(
          'M-15 224L-19 20Q-24 -20 -62 -58Q-104 -110 -70 -176L-46 -166Q-64 -114 -32 -78Q0 -46 32 -78Q64 -114 46 -166L70 -176Q104 -110 62 -58Q24 -20 19 20L15 224Q0 234 -15 224Z',
          down('#f0b478', '#b8703c', '#7a4028'),
        ),
      ),
      stroke('M-6 200V40M7 150V60', '#ffd8a0', 6, { opacity: 0.7 }),
      wood(path('M-24 34Q0 46 24 34V62Q0 74 -24 62ZM-20 116Q0 126 20 116V138Q0 148 -20 138Z', down(...gold))),
      crystal(path('M0 -226L44 -172L30 -96L0 -70L-30 -96L-44 -172Z', down('#e4fffc', '#5fe8e4', '#2fa0e0'))),
      path('M0 -212V-82L-26 -100L-38 -168Z', '#ffffff', { opacity: 0.4 }),
      stroke('M-38 -170L0 -152L38 -170M0 -152V-80', '#ffffff', 6, { opacity: 0.8 }),
      // Ivy climbs up.
      stroke('M-16 190Q22 172 14 140M-18 96Q24 88 18 70', '#4fa84a', 8),
      spots('30 164, -32 184, 32 92, -34 104').map(([x, y], i) =>
        raised(
          path(
            `M${x} ${y + 18}Q${x - 24} ${y} ${x - 10} ${y - 16}Q${x} ${y - 8} ${x} ${y - 20}Q${x + 4} ${y - 8} ${x + 12} ${y - 14}Q${x + 24} ${y} ${x} ${y + 18}Z`,
            i % 2 ? '#8fdc5a' : '#5fbc4a',
          ),
        ),
      ),
    ]),
    glint(78, -180, 20),
  );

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

export default [runeStone, staff, moonPendant] satisfies Souvenirs;
