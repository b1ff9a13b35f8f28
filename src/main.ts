/** The native build: the game with a stand-in for the phone's own part, so that it plays in any browser. */
import { openGame } from './front_door';
import { connectPhone } from './game/launcher/phone_services';
import { startNativePart } from './native';
import { watchDevice } from './native/device';

startNativePart();
connectPhone();
// After the engine's own listener, which reads the window's size.
void openGame('native').then(watchDevice);
