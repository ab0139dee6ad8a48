/** How far along a scale a value lies, from 0 to 100. */
export const percentOf = (value: number, max: number) =>
  max > 0 ? (Math.min(Math.max(value, 0), max) / max) * 100 : 0;
