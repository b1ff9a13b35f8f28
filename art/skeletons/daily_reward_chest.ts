/** A closed chest, not moving. */
import { type Skeleton, twinOf } from '../lib/skeleton';
import chest from './chest';

export const stillChest: Skeleton = {
  ...twinOf('chest', chest),
  animations: { ready: { duration: 1 } },
};

export default stillChest;
