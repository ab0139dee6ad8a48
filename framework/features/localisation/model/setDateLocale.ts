import dayjs from 'dayjs';
import 'dayjs/locale/ar';

import { DEFAULT_LOCALE } from '@framework/core/constants/market';

/** Arabic dates keep Western digits, as every other number in the app does. */
export function setDateLocale(language: string): void {
  dayjs.locale(language in dayjs.Ls ? language : DEFAULT_LOCALE);
}
