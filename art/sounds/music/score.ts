/**
 * Written music. Bars are separated by "|", and every bar is divided evenly among the words in it. A name starts a
 * note ("c5", or "c4+e4" for two at once), "-" holds it, "." is a rest. The accompaniment is worked out from the
 * names of the chords.
 */

/** Times are in bars. */
export interface Note {
  /** The name of a note, or of a drum stroke. */
  readonly name: string;
  readonly start: number;
  readonly length: number;
  /** 0 to 1. */
  readonly strength: number;
}

export interface Line {
  readonly bars: number;
  readonly notes: readonly Note[];
}

/** The first beat of a bar is the strongest; notes between the beats are light. */
const weight = (step: number, steps: number): number => {
  if (step === 0) return 0.85;
  if ((step * 2) % steps === 0) return 0.78;
  return (step * 4) % steps === 0 || (step * 3) % steps === 0 ? 0.72 : 0.62;
};

export function line(written: string, strength = 1): Line {
  const bars = written.split('|');
  const notes: Note[] = [];
  let sounding: { start: number; names: string[]; strength: number } | undefined;
  const end = (at: number): void => {
    if (!sounding) return;
    const { start, names } = sounding;
    for (const name of names) notes.push({ name, start, length: at - start, strength: sounding.strength });
    sounding = undefined;
  };
  bars.forEach((bar, index) => {
    const words = bar.trim().split(/\s+/);
    words.forEach((word, step) => {
      if (word === '-') return;
      const start = index + step / words.length;
      end(start);
      if (word === '.') return;
      sounding = { start, names: word.split('+'), strength: strength * weight(step, words.length) };
    });
  });
  end(bars.length);
  return { bars: bars.length, notes };
}

/** Joins lines one after the other. */
export function inTurn(...lines: readonly Line[]): Line {
  let bars = 0;
  const notes = lines.flatMap((part) => {
    const shifted = part.notes.map((note) => ({ ...note, start: note.start + bars }));
    bars += part.bars;
    return shifted;
  });
  return { bars, notes };
}

// Chords -----------------------------------------------------------------------------------------

/** From the bass up, as a guitar would play them, without large gaps. */
const chords: Readonly<Record<string, readonly string[]>> = {
  C: ['c3', 'g3', 'c4', 'e4', 'g4'],
  'C/E': ['e3', 'g3', 'c4', 'e4', 'g4'],
  Dm: ['d3', 'a3', 'd4', 'f4', 'a4'],
  Dm7: ['d3', 'a3', 'c4', 'f4', 'a4'],
  Em: ['e3', 'g3', 'b3', 'e4', 'g4'],
  F: ['f2', 'c3', 'a3', 'c4', 'f4'],
  Fmaj7: ['f2', 'c3', 'a3', 'c4', 'e4'],
  G: ['g2', 'd3', 'b3', 'd4', 'g4'],
  'G/B': ['b2', 'g3', 'b3', 'd4', 'g4'],
  G7: ['g2', 'd3', 'b3', 'f4', 'g4'],
  Gsus: ['g2', 'd3', 'c4', 'd4', 'g4'],
  Am: ['a2', 'e3', 'a3', 'c4', 'e4'],
  Am7: ['a2', 'e3', 'g3', 'c4', 'e4'],
};

/** Root and fifth, for the bass. */
const basses: Readonly<Record<string, readonly [string, string]>> = {
  C: ['c3', 'g2'],
  'C/E': ['e2', 'g2'],
  D: ['d3', 'a2'],
  E: ['e2', 'b2'],
  F: ['f2', 'c3'],
  G: ['g2', 'd3'],
  'G/B': ['b2', 'g2'],
  A: ['a2', 'e2'],
};

/** Finds a note of a chord; `fresh` means that the chord has just started. */
type NoteOf = (chord: string, place: number, fresh: boolean) => string;

/** "C | Am | Dm7 G7": each bar names its chords, which share it. */
function accompany(harmony: string, pattern: string, strength: number, noteOf: NoteOf): Line {
  const patterns = pattern.split('|').map((bar) => bar.trim().split(/\s+/));
  const bars = harmony.split('|').map((bar) => bar.trim().split(/\s+/));
  const written = bars.map((names, index) => {
    const steps = patterns[index % patterns.length] ?? [];
    let before = -1;
    const words = steps.map((word, step) => {
      if (word === '-' || word === '.') return word;
      const now = Math.floor((step * names.length) / steps.length);
      const played = [...word].map((digit) => noteOf(names[now] ?? '', Number(digit), now !== before));
      before = now;
      return played.join('+');
    });
    return words.join(' ');
  });
  return line(written.join('|'), strength);
}

const known = <T>(value: T | undefined, name: string): T => {
  if (value === undefined) throw new Error(`The chord "${name}" has no note there`);
  return value;
};

/** Plays the notes of each chord in a pattern such as "0 2 3 4 1 3 4 2"; "234" plays three at once. */
export const broken = (harmony: string, pattern: string, strength = 1): Line =>
  accompany(harmony, pattern, strength, (chord, place) => known(chords[chord]?.[place], chord));

/** The bass under each chord: 0 is the root, which every chord starts with, and 1 the fifth. */
export const walking = (harmony: string, pattern: string, strength = 1): Line =>
  accompany(harmony, pattern, strength, (chord, place, fresh) =>
    known((basses[chord] ?? basses[chord.charAt(0)])?.[fresh ? 0 : place], chord),
  );

/** A drum: "X" is a strong stroke, "x" a normal one, "o" a soft one. The pattern repeats for this many bars. */
export function beaten(pattern: string, bars: number, strength = 1): Line {
  const patterns = pattern.split('|').map((bar) => bar.trim());
  const notes: Note[] = [];
  for (let bar = 0; bar < bars; bar += 1) {
    const steps = [...(patterns[bar % patterns.length] ?? '')];
    steps.forEach((step, i) => {
      const loud = { X: 1, x: 0.75, o: 0.45 }[step];
      if (!loud) return;
      const [start, length] = [bar + i / steps.length, 1 / steps.length];
      notes.push({ name: 'hit', start, length, strength: strength * loud });
    });
  }
  return { bars, notes };
}
