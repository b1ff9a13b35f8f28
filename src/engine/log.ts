// The one place that writes to the console. Tests and crash reporters put their own sink in its place.
export type LogLevel = 'info' | 'warn' | 'error';
export type LogSink = (level: LogLevel, parts: readonly unknown[]) => void;

const toConsole: LogSink = (level, parts) => console[level](...parts);
let sink = toConsole;

/** Sends every line elsewhere, or with no argument to the console again. */
export function setLog(replacement: LogSink = toConsole): void {
  sink = replacement;
}

export const log = {
  info: (...parts: unknown[]) => sink('info', parts),
  warn: (...parts: unknown[]) => sink('warn', parts),
  error: (...parts: unknown[]) => sink('error', parts),
};

const told = new Set<string>();

/** For faults that would come back every frame: each text is logged once. */
export function warnOnce(text: string): void {
  if (told.has(text)) return;
  told.add(text);
  log.warn(text);
}
