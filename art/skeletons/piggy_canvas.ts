/** The piggy bank for screens that draw without WebGL: the same pig. */
import { twinOf } from '../lib/skeleton';
import piggy from './piggy';

export default twinOf('piggy', piggy);
