/*
 * Formats UTC timestamps as day texts on a market's clock, using a fixed hour offset per country
 * instead of time zone data, and shortens those texts afterwards.
 */
import dayjs from 'dayjs';
import 'dayjs/locale/ar';
import utc from 'dayjs/plugin/utc';

import { injectLocaleService } from '@framework/services/inject';

dayjs.extend(utc);

const UTC_OFFSET_HOURS: Partial<Record<string, number>> = { KW: 3, SA: 3, QA: 3, AE: 4, EG: 2 };

interface OrderDate {
  /** In UTC, without a zone. */
  date?: string;
  countryCode: string;
  locale: string;
  addDay?: number;
  withDateTime?: boolean;
}

/** In the market's time, wherever the device is. */
export function prepareOrderDate({
  date,
  countryCode,
  locale,
  addDay = 0,
  withDateTime,
}: OrderDate) {
  const offset = UTC_OFFSET_HOURS[countryCode.toUpperCase()] ?? 0;
  // The offset is added to the UTC clock itself, so for KW 22:30 on 1 May prints as 01:30 on 2
  // May.
  const moment = dayjs.utc(date).add(addDay, 'day').add(offset, 'hour').locale(locale);
  // dayjs reads an undefined date as the current moment, which is valid, so a missing date needs a
  // test of its own.
  if (!date || !moment.isValid()) return '';
  const day = moment.format('DD MMM YYYY');
  return withDateTime
    ? `${day} ${injectLocaleService().t('common.at')} ${moment.format('HH:mm:ss')}`
    : day;
}

// Both shorten what `prepareOrderDate` writes with the time.
export const formatDateTimeWithDate = (text: string) => text.replace(/(\d{4}) .*$/, '$1');
export const formatDateTimeWithoutSeconds = (text: string) =>
  text.replace(/(\d:\d{2}):\d{2}$/, '$1');
