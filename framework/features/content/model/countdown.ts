/*
 * Works out the whole seconds left until a given moment and splits such a number into texts for
 * days, hours, minutes and seconds.
 */
import type { CountdownSettings } from '@framework/services/api/banners.types';

/**
 * Number('') would be 0 and pass for a real hour or minute. NaN makes the whole date invalid
 * instead, and as NaN > 0 is false, the countdown is expired.
 */
const toNumber = (part?: number | string) => (/^\d+$/.test(String(part)) ? Number(part) : NaN);

/** The moment is in the device's time zone. One with a part missing counts as past. */
export function getCountdownSeconds({ year, month, day, hour, minute }: CountdownSettings) {
  const target = new Date(
    toNumber(year),
    toNumber(month) - 1,
    toNumber(day),
    toNumber(hour),
    toNumber(minute),
  );
  const left = target.getTime() - Date.now();
  return left > 0
    ? { isExpired: false, seconds: Math.trunc(left / 1000) }
    : { isExpired: true, seconds: 0 };
}

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/**
 * For example, 93784 seconds give "1", "02", "03" and "04". Days are not padded and can grow past
 * two digits.
 */
export const getRemainingDateTimeData = (totalSeconds: number) => ({
  days: String(Math.floor(totalSeconds / 86400)),
  hours: twoDigits((totalSeconds % 86400) / 3600),
  min: twoDigits((totalSeconds % 3600) / 60),
  sec: twoDigits(totalSeconds % 60),
});
