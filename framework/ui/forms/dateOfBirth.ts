import dayjs from 'dayjs';

const ADULT_AGE = 18;

/** An impossible day rolls over into the next month. */
export function readDate(text: string) {
  const [, day, month, year] = /^(\d{1,2})\/(\d{1,2})\/(\d{4})$/.exec(text) ?? [];
  return dayjs(new Date(Number(year), Number(month) - 1, Number(day)));
}

// The date of birth is optional, so both tests pass an empty field.
export const testDOBisValid = (text?: string | null) =>
  !text || (readDate(text).isValid() && readDate(text).format('DD/MM/YYYY') === text);

export const testDOBisAdult = (text?: string | null) =>
  !text || dayjs().diff(readDate(text), 'year') >= ADULT_AGE;
