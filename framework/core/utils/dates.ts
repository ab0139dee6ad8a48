/*
 * Checks and formats dates with Day.js; importing the Arabic locale registers it without making it
 * the default.
 */
import dayjs from 'dayjs';
import 'dayjs/locale/ar';

type Moment = string | Date | null | undefined;

export function checkIfCurrentDateIsInBetweenTheRange(start: Moment, end: Moment): boolean {
  if (!start || !end) return false;
  const now = dayjs();
  return now.isAfter(start) && now.isBefore(end);
}

export const createCurrentDateInISO8601 = () => dayjs().format('YYYY-MM-DDTHH:mm:ss.SSSZ');

export const formatUnixTimeStamp = (seconds: number) => dayjs.unix(seconds).format('D MMMM YYYY');

/** Such as "5 March 2027"; empty for a date that is missing or cannot be read. */
export function formatDateWithMonth(date: Moment, language: string): string {
  // Day.js reads undefined as the present moment but null as invalid, so a missing date must
  // become null first.
  const moment = dayjs(date ?? null);
  return moment.isValid() ? moment.locale(language).format('D MMMM YYYY') : '';
}
