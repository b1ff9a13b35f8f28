/**
 * Anything that can be put on a map: a drawing with its origin at the centre of its base, and its size, so that the map
 * can find room for it.
 */
import { standing } from '../../lib/emoji';
import { finish } from '../../lib/light';
import { type Drawing, flat } from '../../lib/svg';

export interface Landmark {
  readonly width: number;
  readonly height: number;
  readonly draw: () => string;
  /** It floats. */
  readonly afloat?: boolean;
  /** On bare ground, without paving. */
  readonly bare?: boolean;
}

type Stand = Pick<Landmark, 'afloat' | 'bare'>;

/** Drawn once, however often it is shown. */
export function landmark(width: number, height: number, draw: () => Drawing, stand: Stand = {}): Landmark {
  let drawn: string | undefined;
  return {
    width,
    height,
    draw: () => {
      drawn ??= flat(draw());
      return drawn;
    },
    ...stand,
  };
}

/** One of the 3D pictures; a colour matrix fits it to the place. */
export const pictured = (
  code: string,
  width: number,
  height: number,
  { matrix, ...stand }: Stand & { matrix?: string } = {},
): Landmark =>
  landmark(
    width,
    height,
    () => standing(code, 0, 0, height, matrix ? { filter: finish({ matrix }) } : {}),
    stand,
  );
