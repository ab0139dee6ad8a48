import dayjs from 'dayjs';
import 'dayjs/locale/ar';

export function formatDateWithToday(time: string, today: string, locale: string) {
  const date = dayjs(time).locale(locale);
  if (!date.isValid()) return '';
  return date.isSame(dayjs(), 'day') ? today : date.format('D MMM YYYY');
}

/** For the review service, so in English whatever the app's language. */
export const formatDateWithMonthWithYear = (date: Date) =>
  dayjs(date).locale('en').format('D MMMM YYYY');
