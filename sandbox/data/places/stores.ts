/*
 * Builds a market's stores from one table of sites, placing each site in an area of that market
 * and deriving its code, phone, street and building from its position in the table. The list is
 * rebuilt on each call, and findStore searches such a fresh list. Moving a site within the table
 * therefore changes its code and address.
 */
import type { StoreLocation } from '@framework/services/api/addresses.types';

import { fromDinars } from '../cart/money.ts';
import { text } from '../catalogue/text.ts';
import type { Language, Localised, Market } from '../markets.ts';
import { areasOf, CITIES, streetAt, toId } from './areas.ts';

const DAYS = [
  text('Mon', 'الاثنين'),
  text('Tue', 'الثلاثاء'),
  text('Wed', 'الأربعاء'),
  text('Thu', 'الخميس'),
  text('Fri', 'الجمعة'),
  text('Sat', 'السبت'),
  text('Sun', 'الأحد'),
];
/**
 * An index into DAYS, which starts with Monday at 0, so the two must change together.
 */
const FRIDAY = 4;
const ALL_DAY = text('10:00 am - 10:00 pm', '10:00 ص - 10:00 م');
const AFTERNOON = text('2:00 pm - 10:00 pm', '2:00 م - 10:00 م');
/**
 * Recognised by reference when a point is given its locker label, so a free point has to use this
 * very constant.
 */
const FREE = text('for free', 'مجاناً');

interface Site {
  name: Localised;
  /** Which of Kuwait's areas it is in; the smaller markets have one site in each area. */
  area: string;
  /** Run by a partner. */
  isPoint?: boolean;
  /**
   * A number is an amount in dinars and goes through fromDinars; words are shown as they stand.
   * Left out, it counts as 0.
   */
  fee?: number | Localised;
  isClosedOnFriday?: boolean;
}

const SITES: Site[] = [
  { name: text('Corniche Mall', 'الكورنيش مول'), area: 'sharq' },
  { name: text('The Galleria', 'الغاليريا'), area: 'rai', isClosedOnFriday: true },
  {
    name: text('Parcel Corner', 'ركن الطرود'),
    area: 'jabriya',
    isPoint: true,
    fee: 0.5,
    isClosedOnFriday: true,
  },
  { name: text('Marina Walk', 'ممشى المارينا'), area: 'salmiya' },
  { name: text('Co-op Lockers', 'خزائن الجمعية'), area: 'adailiya', isPoint: true, fee: FREE },
  { name: text('Oasis Centre', 'مركز الواحة'), area: 'zahra', fee: 1 },
  { name: text('Seaside Plaza', 'بلازا الشاطئ'), area: 'egaila' },
];

/** Codes run from "KW001" on, and are the same in both languages. */
export function storesOf(market: Market, language: Language): StoreLocation[] {
  const areas = areasOf(market.code);

  // Returning an empty list drops a site. The index still counts it, so the codes of later sites
  // don't shift.
  return SITES.flatMap(({ name, isPoint = false, fee = 0, ...site }, index) => {
    // The named area wins, and otherwise the site takes the area at its own index. A market with
    // three areas, none of them named in the table, ends up with three stores.
    const area = areas.find(({ id }) => id === site.area) ?? areas[index];
    if (!area) return [];
    // The third site has index 2, so its first line ends in "2200 1201".
    const phone = (line: number) => `+${market.callingCode} 2200 1${index}0${line}`;
    // An empty string stands for a closed Friday; the other sites open for the afternoon.
    const friday = site.isClosedOnFriday ? '' : AFTERNOON[language];
    // A point's fee follows its time label with nothing between them.
    const time = isPoint ? text('2-3 days ', '2-3 أيام ') : text('1-2 days', 'يوم إلى يومين');

    return {
      id: index + 1,
      store_code: `${market.alpha2}00${index + 1}`,
      store_name: isPoint
        ? name[language]
        : `${text('Halvenor', 'هالفينور')[language]} ${name[language]}`,
      latitude: (area.latitude + 0.002).toFixed(6),
      longitude: (area.longitude - 0.003).toFixed(6),
      address: Object.entries({
        address_city_segment: toId(CITIES[market.code].en),
        governate: area.region.id,
        area: area.id,
        street: streetAt(index)[language],
        address_building_segment: `${text('Building', 'مبنى')[language]} ${12 + index * 7}`,
      }).map(([code, value]) => ({ code, value })),
      store_phone: index % 3 === 0 ? `${phone(1)}/${phone(2)}` : phone(1),
      store_hours: DAYS.map((day, at) => ({
        label: day[language],
        value: at === FRIDAY ? friday : ALL_DAY[language],
      })),
      sts_delivery_time_label: time[language],
      price_amount: typeof fee === 'number' ? fromDinars(fee, market) : fee[language],
      pudo_available: isPoint,
      sts_available: !isPoint && index > 0,
      rnc_available: !isPoint,
      ...(isPoint && fee === FREE && { collection_point: text('Locker', 'خزانة')[language] }),
    };
  });
}

/**
 * The strict comparison lets the code be of any type: one that is not a matching string finds
 * nothing and gives undefined.
 */
export const findStore = (market: Market, language: Language, code: unknown) =>
  storesOf(market, language).find(({ store_code }) => store_code === code);
