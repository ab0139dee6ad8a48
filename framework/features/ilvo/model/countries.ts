/*
 * Turns the service's phone prefixes into sorted entries, with the plus sign cut off each code and
 * put back only for display.
 */
import { LEFT_TO_RIGHT_MARK } from '@framework/core/utils/text';
import type { PhonePrefix } from '@framework/services/api/ilvo.types';

import type { CountryEntry } from './types';

/**
 * Added to a capital letter's char code, this gives its regional indicator: K is 75, and 75 +
 * 127397 = 127472, or U+1F1F0. Two in a row are drawn as a flag.
 */
const REGIONAL_INDICATOR_OFFSET = 127397;

const toFlag = (countryCode: string) =>
  countryCode
    .toUpperCase()
    .replace(/./g, (letter) =>
      String.fromCodePoint(REGIONAL_INDICATOR_OFFSET + letter.charCodeAt(0)),
    );

/**
 * Prefixes without a code are dropped, and those without an order go last. Two of the latter
 * compare as NaN, which `sort` takes as equal.
 */
export const prepareCountryList = (items: readonly PhonePrefix[]): CountryEntry[] =>
  items
    .flatMap(({ code, countryName = {}, countryCode, order = Infinity }) =>
      code
        ? {
            code: code.slice(1),
            countryName,
            countryFlag: countryCode ? toFlag(countryCode) : null,
            order,
          }
        : [],
    )
    .sort((a, b) => a.order - b.order);

/** The mark keeps the plus sign before the digits in an Arabic layout. */
export const formatCallingCode = (code: string) => `${LEFT_TO_RIGHT_MARK}+${code}`;
