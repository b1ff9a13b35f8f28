/**
 * The surfaces of the interface: panels, plates, inset fields, troughs. All are centred on 0, 0 and fill exactly the
 * size they are given, outline included. A panel is a stack of rounded boxes: brown outline, gold rim with a thin
 * light line, brown line, face.
 */
import { blur } from '../../../lib/light';
import {
  bluePlate,
  brown,
  goldLine,
  goldRim,
  insetEdge,
  insetFace,
  plateOutline,
  shadowColour,
} from '../../../lib/palette';
import { type Attributes, at, circle, clipped, type Drawing, down, path, rect } from '../../../lib/svg';

/** A rounded rectangle centred on 0, 0. */
export const box = (width: number, height: number, radius: number, fill: string, more?: Attributes): string =>
  rect(-width / 2, -height / 2, width, height, fill, radius, more);

/** Clips a drawing to a rounded rectangle centred on 0, 0. */
export const cropped = (width: number, height: number, radius: number, ...inside: Drawing[]): Drawing => {
  const [x, y] = [width / 2, height / 2];
  return clipped(
    `M${radius - x} ${-y}H${x - radius}A${radius} ${radius} 0 0 1 ${x} ${radius - y}V${y - radius}
      A${radius} ${radius} 0 0 1 ${x - radius} ${y}H${radius - x}A${radius} ${radius} 0 0 1 ${-x} ${y - radius}
      V${radius - y}A${radius} ${radius} 0 0 1 ${radius - x} ${-y}Z`,
    ...inside,
  );
};

/** The soft shadow of a box, `drop` below it. It needs room around the frame. */
export const boxShadow = (width: number, height: number, radius: number, drop = 8, softness = 5): string =>
  box(width, height, radius, shadowColour, {
    opacity: 0.38,
    filter: blur(softness, 20),
    transform: `translate(0 ${drop})`,
  });

export interface Rim {
  /** The width of the coloured rim. */
  rim?: number;
  /** The rim's colours from top to bottom, its outline and the thin light line in it. */
  colours?: readonly string[];
  outline?: string;
  line?: string;
  /** The width of the outline; the line inside the rim is slightly thinner. */
  edge?: number;
  /** The distance of a soft shadow; 0 for nine-slice frames. */
  drop?: number;
}

/** A face in a rim. `width`, `height` and `radius` include the outline. */
export function framed(
  width: number,
  height: number,
  radius: number,
  face: string,
  { rim = 8, colours = goldRim, outline = brown, line = goldLine, edge = 4, drop = 0 }: Rim = {},
): Drawing {
  const layer = (inwards: number, fill: string, more?: Attributes): string =>
    box(width - 2 * inwards, height - 2 * inwards, Math.max(2, radius - inwards), fill, more);
  const inner = edge + rim;
  return [
    drop > 0 && boxShadow(width, height, radius, drop),
    layer(0, outline),
    layer(edge, down(...colours)),
    layer(edge + rim * 0.3, 'none', { stroke: line, strokeWidth: rim * 0.26, strokeOpacity: 0.8 }),
    layer(inner, outline),
    layer(inner + edge * 0.7, face),
  ];
}

/** A strip of light over the upper part of plates and buttons. */
export const gleam = (width: number, height: number, y: number, opacity = 0.3): string =>
  rect(-width / 2, y, width, height, '#ffffff', height / 2, { opacity });

/** A blue plate for titles, counts and moves. */
export const plate = (
  width: number,
  height: number,
  radius: number,
  { face = bluePlate, ...rim }: Rim & { face?: readonly string[] } = {},
): Drawing => {
  const inset = (rim.rim ?? 8) + (rim.edge ?? 4) * 1.7;
  const light = Math.min(34, (height - 2 * inset) * 0.28);
  return [
    framed(width, height, radius, down(...face), rim),
    gleam(width - 2 * inset - radius * 0.5, light, -height / 2 + inset + 5, 0.26),
  ];
};

/** An inset field in a panel. Its top edge is dark, because the light comes from above. */
export const inset = (
  width: number,
  height: number,
  radius = 28,
  face: readonly string[] = insetFace,
  edge: string = insetEdge,
): Drawing => [
  box(width, height, radius, edge),
  rect(-width / 2, -height / 2 + 3, width, height - 3, down(...face), radius),
];

/** The empty trough of a bar; `border` is what shows around its fill. */
export const trough = (width: number, height: number, border = 6): Drawing => [
  box(width, height, height / 2, brown),
  box(width - 2 * border, height - 2 * border, height / 2 - border, down('#5d3210', '#8c5a34', '#a06a40')),
  box(width - 2, height - 2, height / 2 - 1, 'none', { stroke: '#ffdf9a', strokeWidth: 1.4, opacity: 0.3 }),
];

export const goldFill = ['#fff08a', '#ffc62e', '#f0940e'] as const;

/** The fill of a bar. It can be cut off anywhere, so it looks the same along its whole length. */
export const fill = (
  width: number,
  height: number,
  colours: readonly string[] = ['#d2fb6a', '#62c922', '#3f9d14'],
): Drawing => [
  box(width, height, height / 2, down(...colours)),
  gleam(width - height * 0.6, height * 0.26, -height * 0.36, 0.6),
];

/** A row of dots below the title of a block. */
export const dottedLine = (width: number, size: number): Drawing =>
  Array.from({ length: Math.floor(width / (size * 2)) }, (_, i) =>
    circle(size + i * size * 2 - width / 2, 0, size / 2, '#d08f4a'),
  );

/** An empty checkbox. */
export const checkBox = (size: number): Drawing => [
  framed(size, size, size * 0.28, '#fffaf0', { rim: size * 0.09, edge: size * 0.05 }),
  box(size * 0.56, size * 0.56, size * 0.12, 'none', { stroke: '#d9b98a', strokeWidth: 2, opacity: 0.5 }),
];

// Titles -----------------------------------------------------------------------------------------

export const hardPlate = ['#e8506a', '#b5163c', '#860a2c'] as const;
export const hardRim = ['#ffd9a0', '#e89a4a', '#a85a1c'] as const;

/**
 * The title plate of a dialog: a plate in front of a folded ribbon whose tails stick out on both sides. It is
 * stretched between the ends, which are `height` / 2.2 wide.
 */
export function titlePlate(width: number, height: number, kind: 'plain' | 'hard' = 'plain'): Drawing {
  const unit = height / 96;
  const [face, edge, tail] =
    kind === 'hard'
      ? [hardPlate, '#3c0216', ['#c01a44', '#7a0a2a']]
      : [bluePlate, plateOutline, ['#2f7fe0', '#164a9c']];
  const half = width / 2;
  const ribbonEnd = (side: 1 | -1): Drawing =>
    path(
      `M${side * (half - 30 * unit)} ${-14 * unit}H${side * (half - 2.5 * unit)}L${side * (half - 12 * unit)} ${14 * unit}
        L${side * (half - 2.5 * unit)} ${42 * unit}H${side * (half - 30 * unit)}Z`,
      down(...tail),
      { stroke: edge, strokeWidth: 4 * unit, strokeLinejoin: 'round' },
    );
  return [
    ribbonEnd(-1),
    ribbonEnd(1),
    at(
      0,
      -4 * unit,
      1,
      plate(width - 26 * unit, 86 * unit, 27 * unit, { rim: 6.5 * unit, edge: 3.4 * unit, face }),
    ),
  ];
}
