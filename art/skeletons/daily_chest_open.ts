/** A chest opening. */
import { twinOf } from '../lib/skeleton';
import chest from './chest';

const twin = twinOf('chest', chest);

export default { ...twin, animations: { ready: twin.animations.opening ?? { duration: 1 } } };
