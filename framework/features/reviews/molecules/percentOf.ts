/**
 * Gives the share of `max` in percent, with `value` clamped to 0 to `max`; a `max` of zero or less
 * gives 0 instead of a division by zero.
 */
export const percentOf = (value: number, max: number) =>
  max > 0 ? (Math.min(Math.max(value, 0), max) / max) * 100 : 0;
