/** For languages that say the same to, or of, women and men. */
export const anyone = <Words>(words: Words): { female: Words; male: Words } => ({
  female: words,
  male: words,
});
