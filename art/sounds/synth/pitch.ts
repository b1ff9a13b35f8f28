/**
 * Note names and the game's scale. Effects stick to the five notes that fit every chord of the music, so that nothing
 * ever clashes with it.
 */

const steps: Readonly<Record<string, number>> = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 };

/** The frequency of a note such as "c4" (middle C), "f#3" or "bb5". */
export function hertz(name: string): number {
  const [, letter = '', sign = '', octave = ''] = /^([a-g])([#b]?)(\d)$/.exec(name) ?? [];
  const step = steps[letter];
  if (step === undefined) throw new Error(`"${name}" is not a note`);
  const semitones = step + (sign === '#' ? 1 : sign === 'b' ? -1 : 0) + 12 * (Number(octave) - 4) - 9;
  return 440 * 2 ** (semitones / 12);
}
