/**
 * Writes a text as large as its place allows. Translators break lines where the sense does; if the letters would have to
 * shrink for that, the text is broken by its length instead.
 */
import type { Size } from '../../engine';
import { UIHelper } from '../layout/ui_helper';
import { splitString } from '../lib/split_string';
import type { Label } from './label';

const mostLines = 5;
/** A scale at which letters still look as large as elsewhere. */
const largeEnough = 0.9;

/** The shortest lines that make no more than this many. */
function inLines(count: number, text: string): string {
  const letters = text.replaceAll(' ', '').length;
  let limit = Math.ceil(letters / count) + 1;
  while (splitString(text, limit).split('\n').length > count) limit += 1;
  return splitString(text, limit);
}

export function fillPlate(label: Label, text: string, { width, height }: Size): void {
  const scaleOf = (broken: string): number => {
    label.setString(broken);
    return UIHelper.shrinkToFit(label, width, height).scale;
  };
  if (scaleOf(text) >= largeEnough) return;
  const unbroken = text.replaceAll(/ *\n */g, ' ');
  const ways = [text];
  for (let count = 1; count <= mostLines; count += 1) ways.push(inLines(count, unbroken));
  const scales = ways.map(scaleOf);
  scaleOf(ways[scales.indexOf(Math.max(...scales))] ?? text);
}
