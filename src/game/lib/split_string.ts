/**
 * Breaks a text at its spaces, for labels, which never wrap on their own. The limit counts letters, not spaces; a
 * word that reaches it starts a new line.
 */
export function splitString(text: string, limit: number): string {
  const lines: string[] = [];
  let letters = limit;
  for (const word of text.split(' ')) {
    letters += word.length;
    if (letters >= limit) {
      lines.push(word);
      letters = word.length;
    } else lines.push(`${lines.pop()} ${word}`);
  }
  return lines.join('\n');
}
