/**
 * What a level sounds like beside its pictures: the alarm clocks' ticking and the hatch's water in the background, and
 * one tick or ring for all clocks at the end of a move.
 */
import type { SoundId } from '../../engine';
import { AudioManager, audioManager } from '../assets/audio_manager';
import type { Level } from './model/level';
import type { Element } from './model/objects/element';
import type { BoardView } from './turn/board_view';

const { sounds } = AudioManager;

export class LevelSounds {
  private alarmClock: SoundId | undefined;
  private fountain: SoundId | undefined;

  constructor(
    private readonly level: Level,
    private readonly view: Pick<BoardView, 'alarmClockInField'>,
  ) {}

  playBackgroundSounds(): void {
    const { level, view } = this;
    this.stopBackgroundSounds();
    if (view.alarmClockInField && level.alarmClocks().length > 0) {
      this.alarmClock = audioManager.playSound(sounds.alarmClock);
    }
    if (level.hasSumpHatch()) this.fountain = audioManager.playSound(sounds.fountain);
  }

  stopBackgroundSounds(): void {
    audioManager.stopSound(this.alarmClock);
    audioManager.stopSound(this.fountain);
    this.alarmClock = undefined;
    this.fountain = undefined;
  }

  /** The clocks of a board run in step, but some may ring while others, topped up, continue. */
  tick(clocks: readonly Element[]): void {
    if (clocks.some((clock) => clock.alarmClockMoves === 0)) audioManager.playSound(sounds.alarmClockRing);
    if (clocks.some((clock) => clock.alarmClockMoves !== 0)) audioManager.playSound(sounds.alarmClockTick);
  }
}
