import type { CountedNoun } from '../counted';

/** Such as `plural('{{count}} star')`, or with its plural where that takes more than an "s". */
export const plural = (one: string, other = `${one}s`): CountedNoun => ({
  zero: other,
  one,
  two: other,
  few: other,
  many: other,
  other,
});
