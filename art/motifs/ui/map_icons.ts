/** What lies round the map: buttons of its columns and of the places still to come. Drawn round 0, 0. */
import { clay } from '../../lib/light';
import { at, type Drawing, down, path, rect, stroke, turned } from '../../lib/svg';
import { icon } from './icons';

/** The travel album with a photograph that looks out; 150 by 140. */
export const travelAlbum = (): Drawing => [
  at(
    22,
    -30,
    1,
    turned(
      12,
      clay(
        { light: 2, shade: 4, outline: '#4a5a7a', outlineWidth: 2, shadow: 2 },
        rect(-40, -32, 80, 66, '#fffef8', 5),
      ),
      rect(-33, -25, 66, 44, down('#6fc8ff', '#d8f4ff'), 3),
      path('M-33 19V6L-14 -8L2 8L14 -2L33 12V19Z', '#6cc046'),
    ),
  ),
  clay(
    { light: 3, shade: 8, tint: '#3a0a2a', outline: '#5f0420', outlineWidth: 3, shadow: 4 },
    rect(-62, -24, 128, 84, '#fff3d4', 10),
    rect(-66, -34, 128, 88, down('#ff7a5e', '#e8353c', '#b8183a'), 12),
  ),
  rect(-66, -34, 22, 88, '#8e0f32', 10),
  stroke('M-50 -26V46', '#ffd06a', 3.4, { strokeDasharray: '7 7' }),
  at(12, 8, 1, icon('1f9ed', 54, { outline: '#6e3507' })),
];
