import dayjs from 'dayjs';

type Moment = string | Date | null | undefined;

export function checkIfCurrentDateIsInBetweenTheRange(start: Moment, end: Moment): boolean {
  if (!start || !end) return false;
  const now = dayjs();
  return now.isAfter(start) && now.isBefore(end);
}

export const createCurrentDateInISO8601 = () => dayjs().format('YYYY-MM-DDTHH:mm:ss.SSSZ');

export const formatUnixTimeStamp = (seconds: number) => dayjs.unix(seconds).format('D MMMM YYYY');
