/** An amount of money, unless the field is absent, empty or no number: as 0 it would read as free. */
export function toAmount(value: unknown): number | undefined {
  const amount = value === null || value === '' ? NaN : Number(value);
  return Number.isFinite(amount) ? amount : undefined;
}

/** Absent, empty and non-numeric values give 0. */
export function toFiniteNumber(value: unknown): number {
  const number = Number(value);
  return Number.isFinite(number) ? number : 0;
}
