/** For names, which can have any length: what doesn't fit is replaced by "…". */
import { Label, type LabelSize } from './label';

/** Complete characters are kept: an emoji is never cut in two. */
export function cutText(text: string, size: LabelSize, width: number): string {
  const label = new Label(text, size);
  const kept = [...text];
  while (label.width > width && kept.length > 1) {
    kept.pop();
    label.setString(`${kept.join('').trim()}…`);
  }
  return label.getString();
}
