/** Stars that fly: into the display when its next star is reached, and onto the board in the finishing bonus. */
import {
  call,
  chase,
  fadeIn,
  fadeTo,
  moveTo,
  removeSelf,
  rotateBy,
  Sprite,
  scaleTo,
  sequence,
  together,
  wait,
} from '../../../../engine';
import { AudioManager, audioManager } from '../../../assets/audio_manager';
import type { ProgressStar } from '../../../components/progress/progress_star';
import { positions } from '../../../layout/positions';
import { bonusTypes } from '../../model/constants';
import type { BonusTarget } from '../../model/matches/options';
import { pause } from '../clock';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { timing } from '../timing';
import { motions } from './motions';
import { fly } from './sparks';

const { sounds } = AudioManager;
const starSounds = [sounds.dialogStars_1, sounds.dialogStars_2, sounds.dialogStars_3] as const;

/** A large star rises from the middle of the board and fills the reached one. */
export function animateProgressStar(view: Match3ElementsLayer, progressStar: ProgressStar): void {
  const { appear, pause: rest, flight, land } = motions.progressStar;
  const place = () => {
    const { width, height, anchorX, anchorY } = progressStar;
    return view.fromScreen(progressStar.toScreen({ x: width * anchorX, y: height * anchorY }));
  };
  const star = new Sprite('level_star_big.png');
  const scale = progressStar.boundingBox().width / star.width;
  star.position = view.middle;
  star.opacity = 0;
  star.scale = appear.scale;
  view.starLayer.addChild(star);
  audioManager.playSound(starSounds[progressStar.number - 1] ?? sounds.dialogStars_1);
  star.run(
    sequence(
      together(scaleTo(appear.duration, 1).ease(appear.easing), fadeIn(appear.duration)),
      wait(rest),
      together(
        scaleTo(flight.duration, flight.scale * scale),
        chase(flight.duration, place),
        rotateBy(flight.duration, progressStar.rotation - 360),
      ),
      call(() => progressStar.animateCompleted()),
      together(scaleTo(land.duration, scale), fadeTo(land.duration, land.opacity)),
      removeSelf(),
    ),
  );
}

const starSets = {
  [bonusTypes.smallStar]: 'star_projectile_small',
  [bonusTypes.largeStar]: 'star_projectile_big',
} as const;

/** Resolves when every star has arrived. */
export async function animateBonusStars(
  view: Match3ElementsLayer,
  targets: readonly BonusTarget[],
): Promise<void> {
  if (targets.length === 0) return;
  const { bonusStarAnimationDuration: duration } = timing;
  const stagger = motions.bonusStarStagger;
  for (const [index, [element, kind]] of targets.entries()) {
    const { x, y } = element.sprite ?? view.positionForElement(element);
    for (const particle of view.getParticleSet(starSets[kind], positions.match3BonusStar())) {
      const start = call(() => {
        particle.resetSystem();
        audioManager.playSound(sounds.fireworksStar);
      });
      fly([particle], sequence(wait(index * stagger), start, moveTo(duration, x, y)));
    }
  }
  await pause(view, duration + (targets.length - 1) * stagger);
}
