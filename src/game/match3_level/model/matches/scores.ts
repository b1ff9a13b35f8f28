// What each removed layer scores, by its code before the hit. The last layer of a layered thing is worth
// more than the outer ones. A code that isn't listed scores nothing.

const layerScores: Readonly<Record<number, number>> = {
  // road tiles and hiding tiles
  23: 10,
  38: 10,
  39: 10,
  54: 10,
  55: 10,
  // suitcases, dirt, leaf, web
  35: 60,
  36: 10,
  40: 10,
  41: 10,
  42: 10,
  37: 10,
  58: 10,
  59: 10,
  // ice creams, stumps, ground
  18: 60,
  19: 10,
  20: 10,
  21: 10,
  43: 60,
  44: 10,
  45: 10,
  56: 60,
  // ribbons, stamp, paint can, mouse, alarm clock
  25: 60,
  26: 10,
  27: 10,
  24: 10,
  29: 10,
  28: 30,
  30: 100,
};

export function specialElementScore(code: number): number {
  return layerScores[code] ?? 0;
}
