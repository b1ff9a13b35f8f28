/**
 * The boxes of dialogs, as wide as the widest and as low as the lowest; the game crops and stretches them for all
 * others.
 */
import { type Pictures, picture } from '../lib/sources';
import { type BoxKind, dialogBox } from '../motifs/ui/widgets/dialog_box';

const [width, height] = [1194, 516];
const box = (file: string, kind: BoxKind) =>
  picture(`res/backgrounds/${file}.png`, width, height, () => dialogBox(width, height, kind));

export default [
  box('dialog_bg', 'plain'),
  box('dialog_bg_hard', 'hard'),
  box('dialog_bg_bonus', 'bonus'),
] satisfies Pictures;
