import type { Level } from '../level';
import type { Element } from '../objects/element';

export type MouseMove = [from: Element, to: Element];
export type FinishedMove = [
  alarmClocks: Element[],
  mouseMoves: MouseMove[],
  newMice: Element[],
  recoloured: Element[],
  compasses: Element[],
];

export function finishMove(_level: Level): FinishedMove {
  throw new Error('to be written');
}
export function findMouseMovements(_level: Level, _mice: readonly Element[]): MouseMove[] {
  throw new Error('to be written');
}
