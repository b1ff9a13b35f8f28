/** The ring of lamps on the wheel's rim, except for the arc around the top, where the pointer is. */
import {
  call,
  forever,
  hide,
  Node,
  type Point,
  point,
  Sprite,
  sequence,
  show,
  wait,
} from '../../../../engine';

const count = 27;
const wheelRadius = 393;
/** Degrees, counter-clockwise from the right. */
const step = 11.25;
const firstStep = 11;
/** s; once the wheel has stopped the entire ring flashes */
const flash = { on: 0.3, off: 0.12 } as const;

function placeOf(index: number): Point {
  const angle = ((index + firstStep) * step * Math.PI) / 180;
  return point(Math.round(wheelRadius * Math.cos(angle)), Math.round(wheelRadius * Math.sin(angle)));
}

export class Lights extends Node {
  private readonly lights = Array.from({ length: count }, (_, index) => {
    const light = new Sprite('gacha_light.png');
    light.position = placeOf(index);
    this.addChild(light);
    return light;
  });

  /** Every other lamp is lit, alternating at this interval in seconds. */
  blinkLights(interval: number): void {
    this.stopAllActions();
    this.visible = true;
    for (const [index, light] of this.lights.entries()) light.visible = index % 2 === 0;
    this.run(
      forever(
        sequence(
          wait(interval),
          call(() => {
            for (const light of this.lights) light.visible = !light.visible;
          }),
        ),
      ),
    );
  }

  blinkAllLights(): void {
    this.stopAllActions();
    for (const light of this.lights) light.visible = true;
    this.run(forever(sequence(show(), wait(flash.on), hide(), wait(flash.off))));
  }
}
