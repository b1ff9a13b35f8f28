/**
 * Measures frames per second. The game has one meter for the entire session, which particle effects use to thin
 * themselves out; each level has its own, which samples the playing and the finishing phase separately.
 */
import { average } from '../lib/collections';

/** s: how often the rate is updated. */
const statisticsInterval = 0.5;

const modes = { party: 'party', finishing: 'finishing' } as const;
export type FpsMode = keyof typeof modes;

export interface FpsStats {
  partyMin: number;
  partyMax: number;
  partyAverage: number;
  finishingMin: number;
  finishingMax: number;
  finishingAverage: number;
}

interface Phase {
  /** s of the owner's time; unset until the phase is first checked */
  start: number | undefined;
  /** s */
  duration: number;
  samples: number[];
}

const newPhase = (): Phase => ({ start: undefined, duration: 0, samples: [] });

export class FpsProfiler {
  static readonly modes = modes;
  /** s: the minimum time between two samples */
  static readonly checkPeriod = 1;
  /** s: the maximum time a phase is sampled for */
  static readonly analysisDuration = 300;

  private readonly checkPeriod: number;
  private readonly analysisDuration: number;
  private frames = 0;
  private deltaTimeSum = 0;
  private frameRate = 0;
  private stopped = false;
  private fpsMode: FpsMode | undefined;
  private lastCheckTime: number | undefined;
  private readonly phases: Record<FpsMode, Phase> = { party: newPhase(), finishing: newPhase() };
  private readonly stats: FpsStats = {
    partyMin: 0,
    partyMax: 0,
    partyAverage: 0,
    finishingMin: 0,
    finishingMax: 0,
    finishingAverage: 0,
  };

  constructor(options: { checkPeriod?: number; analysisDuration?: number } = {}) {
    this.checkPeriod = options.checkPeriod || FpsProfiler.checkPeriod;
    this.analysisDuration = options.analysisDuration || FpsProfiler.analysisDuration;
  }

  /** Called every frame with its length in seconds. */
  update(deltaTime: number): void {
    if (this.stopped) return;
    this.frames += 1;
    this.deltaTimeSum += deltaTime;
    if (this.deltaTimeSum <= statisticsInterval) return;
    this.frameRate = this.frames / this.deltaTimeSum;
    this.frames = 0;
    this.deltaTimeSum = 0;
  }

  /** 0 before the first measurement. */
  getFrameRate(): number {
    return this.frameRate;
  }

  setFpsMode(mode?: FpsMode): void {
    this.fpsMode = mode;
  }

  /** Takes a sample if one is due; `time` is how many seconds the owner has been running. */
  checkFps(time: number): void {
    if (this.stopped) return;
    this.lastCheckTime ??= time;
    const phase = this.fpsMode && this.phases[this.fpsMode];
    if (!phase) return;
    if (phase.duration >= this.analysisDuration) {
      this.fpsMode = undefined;
      return;
    }
    phase.start ??= time;
    phase.duration = time - phase.start;
    if (this.lastCheckTime + this.checkPeriod >= time) return;
    this.lastCheckTime = time;
    phase.samples.push(Math.floor(this.frameRate));
  }

  /** Folds the samples taken since the last call into the result. */
  getFinalStats(): FpsStats {
    for (const mode of Object.values(modes)) {
      const phase = this.phases[mode];
      if (phase.samples.length > 0) {
        this.stats[`${mode}Min`] = Math.min(...phase.samples);
        this.stats[`${mode}Max`] = Math.max(...phase.samples);
        this.stats[`${mode}Average`] = Math.round(average(phase.samples));
      }
      phase.samples = [];
    }
    return this.stats;
  }

  stop(): void {
    this.stopped = true;
  }

  isStopped(): boolean {
    return this.stopped;
  }
}

/** The meter for the entire session; updated by the launcher. */
export const gameProfiler = new FpsProfiler();
