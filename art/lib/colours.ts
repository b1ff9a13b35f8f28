/**
 * Mixes colours the way the eye sees them (in the Oklab space): halfway between yellow and blue is a clear green, and
 * a darker orange is a warm brown. So a place only names two or three colours, and the rest are derived.
 */
type Lab = readonly [lightness: number, a: number, b: number];

const toLinear = (value: number): number =>
  value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
const toScreen = (value: number): number =>
  value <= 0.0031308 ? value * 12.92 : 1.055 * value ** (1 / 2.4) - 0.055;

function labOf(colour: string): Lab {
  const [r = 0, g = 0, b = 0] = [1, 3, 5].map((i) =>
    toLinear(Number.parseInt(colour.slice(i, i + 2), 16) / 255),
  );
  const l = Math.cbrt(0.4122214708 * r + 0.5363325363 * g + 0.0514459929 * b);
  const m = Math.cbrt(0.2119034982 * r + 0.6806995451 * g + 0.1073969566 * b);
  const s = Math.cbrt(0.0883024619 * r + 0.2817188376 * g + 0.6299787005 * b);
  return [
    0.2104542553 * l + 0.793617785 * m - 0.0040720468 * s,
    1.9779984951 * l - 2.428592205 * m + 0.4505937099 * s,
    0.0259040371 * l + 0.7827717662 * m - 0.808675766 * s,
  ];
}

function hexOf([lightness, a, b]: Lab): string {
  const l = (lightness + 0.3963377774 * a + 0.2158037573 * b) ** 3;
  const m = (lightness - 0.1055613458 * a - 0.0638541728 * b) ** 3;
  const s = (lightness - 0.0894841775 * a - 1.291485548 * b) ** 3;
  return `#${[
    4.0767416621 * l - 3.3077115913 * m + 0.2309699292 * s,
    -1.2684380046 * l + 2.6097574011 * m - 0.3413193965 * s,
    -0.0041960863 * l - 0.7034186147 * m + 1.707614701 * s,
  ]
    .map((value) => Math.round(toScreen(Math.min(1, Math.max(0, value))) * 255))
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')}`;
}

/** A `share` of 0 gives the first colour, 1 the second. */
export function mix(first: string, second: string, share: number): string {
  const [from, to] = [labOf(first), labOf(second)];
  return hexOf(
    [0, 1, 2].map((i) => (from[i] ?? 0) + ((to[i] ?? 0) - (from[i] ?? 0)) * share) as unknown as Lab,
  );
}

export const lighter = (colour: string, share: number): string => mix(colour, '#ffffff', share);

/** Pale colours get more saturated as they darken, so that a shadow never turns grey. */
export function darker(colour: string, share: number): string {
  const [lightness, a, b] = labOf(colour);
  const strength = 1 + share * Math.max(-0.3, (0.13 - Math.hypot(a, b)) * 16);
  return hexOf([lightness * (1 - share), a * strength, b * strength]);
}
