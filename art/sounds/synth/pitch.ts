/**
 * Names of tones and the one scale of the game. Effects keep to the five tones that fit every chord of the
 * music, so that nothing ever sounds wrong over it.
 */

const steps: Readonly<Record<string, number>> = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 };

/** The frequency of a tone such as "c4" (the middle c), "f#3" or "bb5". */
export function hertz(name: string): number {
  const [, letter = '', sign = '', octave = ''] = /^([a-g])([#b]?)(\d)$/.exec(name) ?? [];
  const step = steps[letter];
  if (step === undefined) throw new Error(`"${name}" is no tone`);
  const semitones = step + (sign === '#' ? 1 : sign === 'b' ? -1 : 0) + 12 * (Number(octave) - 4) - 9;
  return 440 * 2 ** (semitones / 12);
}
