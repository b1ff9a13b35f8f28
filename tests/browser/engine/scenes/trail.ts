import { ColorLayer, moveBy, type Node, ParticleBatch, ParticleSystem, Scene } from '../../../../src/engine';
import { still } from '../../../../src/engine/particles/still_preset';
import { fill, paintPicture } from './paint';

/** Red sparks from two emitters flying to the right over a green background: above they add light, below they cover. */
export default function trail(): Scene {
  paintPicture('spark', 20, 20, (context) => fill(context, '#fff', 0, 0, 20, 20));
  const scene = new Scene();
  scene.addChild(new ColorLayer(0x008800));
  const fly = (y: number, parent: Node) => {
    const effect = new ParticleSystem({
      ...still,
      _textureFileName: 'spark',
      startParticleSize: 40,
      finishParticleSize: 40,
      maxParticles: 20,
    });
    effect.setColors(0xff0000, 0xff0000);
    effect.setPosition(100, y);
    parent.addChild(effect);
    effect.restart();
    effect.run(moveBy(1, 600, 0));
  };
  for (const [blend, y] of [
    ['add', 450],
    ['normal', 150],
  ] as const) {
    const batch = new ParticleBatch(blend);
    scene.addChild(batch);
    fly(y, batch);
  }
  return scene;
}
