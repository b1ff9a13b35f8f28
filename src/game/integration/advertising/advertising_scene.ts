/**
 * The empty scene behind an ad between two levels, and the television that leads to it. If the player can touch the
 * scene there is no ad, so a touch continues just like the end of the ad.
 */
import {
  ColorLayer,
  call,
  director,
  events,
  fadeIn,
  fadeOut,
  Scene,
  Sprite,
  scaleTo,
  sequence,
  together,
  wait,
} from '../../../engine';
import { GameEvents } from '../../events/game_events';
import { positions } from '../../layout/positions';

export class AdvertisingScene extends Scene {
  private isOver = false;

  constructor(
    private readonly start: () => void,
    private readonly ended: () => void,
  ) {
    super();
  }

  override onEnter(): void {
    super.onEnter();
    const end = () => this.end();
    events.on(GameEvents.advertisingSuccess, end, this);
    events.on(GameEvents.advertisingFailed, end, this);
    this.onTouch({ began: () => true, ended: end });
    this.start();
  }

  override onExit(): void {
    events.offAll(this);
    super.onExit();
  }

  private end(): void {
    if (this.isOver) return;
    this.isOver = true;
    this.ended();
  }
}

const curtainZ = 100;
/** s */
const times = { darken: 0.3, shrink: 0.25, fill: 0.25, stay: 1 } as const;
const shrunk = 0.7;

/** A television appears in the dark and grows to fill the screen; then it is switched on. */
export function showTelevision(switchOn: () => void): void {
  const { width, height } = positions.screenSize();
  const curtain = new ColorLayer(0x000000, 0, width, height);
  curtain.cascadeOpacity = true;
  curtain.onTouch({ began: () => true });
  const television = new Sprite('tv_big.png');
  television.setPosition(width / 2, height / 2);
  curtain.addChild(television);
  director.scene?.addChild(curtain, curtainZ);

  const full = positions.isVerticalOrientation() ? width / television.width : height / television.height;
  television.run(
    sequence(
      wait(times.darken),
      scaleTo(times.shrink, shrunk * full),
      together(scaleTo(times.fill, full), fadeOut(times.fill)),
      call(switchOn),
    ),
  );
  curtain.run(
    sequence(
      fadeIn(times.darken),
      wait(times.stay),
      call(() => curtain.removeFromParent()),
    ),
  );
}
