/**
 * A weighted random draw: the urn contains every key as often as its weight, and one entry is drawn. The urn is
 * filled at the first draw and kept, so drawing again costs nothing.
 */
import { random } from '../../engine';

export type Weights<Key extends string> = Readonly<Record<Key, number>>;

export class WeightedRandom<Key extends string> {
  distribution: readonly Key[] | undefined;

  constructor(readonly weights: Weights<Key>) {}

  /** A weight that isn't a positive integer is rounded down. */
  prepareDistribution(): readonly Key[] {
    const keys = Object.keys(this.weights) as Key[];
    return keys.flatMap((key) => Array<Key>(Math.max(0, Math.floor(this.weights[key]))).fill(key));
  }

  random(): Key {
    this.distribution ??= this.prepareDistribution();
    return random.pick(this.distribution);
  }

  static random<Key extends string>(weights: Weights<Key>): Key {
    return new WeightedRandom(weights).random();
  }
}
