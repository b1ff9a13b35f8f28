// What may stand in a field, whoever types or pastes it.

export interface InputRule {
  maxLength?: number;
  /** Only digits; those of Persian and Arabic keyboards count as the same digits. */
  numeric?: boolean;
}

const plainDigit = (digit: string): string => String((digit.codePointAt(0) ?? 0) & 15);

export function cleanInput(text: string, { maxLength, numeric }: InputRule): string {
  const line = text.replace(/[\r\n]+/g, ' ');
  const allowed = numeric
    ? line.replace(/[\u0660-\u0669\u06f0-\u06f9]/g, plainDigit).replace(/\D/g, '')
    : line;
  // By whole signs, never by half an emoji.
  return maxLength === undefined ? allowed : [...allowed].slice(0, maxLength).join('');
}
