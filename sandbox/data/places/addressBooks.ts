/*
 * Keeps the saved addresses of each customer, with a separate list per market. A list is generated
 * from the market's real area and street tables when first asked for, then kept in the world's
 * state so that later changes to it last.
 */
import type { SavedAddress } from '@framework/core/user/types';

import { lazyState } from '../../world/lazyState.ts';
import type { World } from '../../world/World.ts';
import type { Customer } from '../customers.ts';
import { demoSignIns } from '../demo.ts';
import type { Market } from '../markets.ts';
import { areasOf, CITIES, streetAt, toId } from './areas.ts';

/** The member has three addresses in every market, the newcomer none and the others one. */
const SEEDED_COUNTS = {
  [demoSignIns.member.email]: 3,
  [demoSignIns.editor.email]: 1,
  [demoSignIns.frequent.email]: 1,
};

function seed(customer: Customer, market: Market): SavedAddress[] {
  const areas = areasOf(market.code);
  // Spreads the addresses over different areas. Kuwait's 33 areas are taken every ninth, giving
  // Sharq, Salmiya and Khaitan; a market with 6 is taken every second, which gives just the three
  // that the member needs.
  const spread = areas.filter((_, index) => index % (areas.length > 9 ? 9 : 2) === 0);

  // An email without a count gets an empty book. The first address is the default for both billing
  // and shipping.
  return spread.slice(0, SEEDED_COUNTS[customer.email] ?? 0).map((area, index) => {
    const city = CITIES[market.code].en;
    const street = streetAt(index).en;
    const attributes = {
      address_city_segment: toId(city),
      governate: area.region.id,
      area: area.id,
      street,
      address_building_segment: `${12 + index * 7}`,
    };
    return {
      id: index + 1,
      city,
      street: [street],
      country_id: market.alpha2,
      custom_attributes: Object.entries(attributes).map(([attribute_code, value]) => ({
        attribute_code,
        value,
      })),
      firstname: customer.firstName,
      lastname: customer.lastName,
      telephone: customer.attributes.phone_number ?? '',
      default_billing: index === 0,
      default_shipping: index === 0,
    };
  });
}

const booksOf = lazyState(() => new Map<string, SavedAddress[]>());

/** The list itself, for routes and tests to change in place. */
export function addressBookOf(world: World, customer: Customer, market: Market) {
  const key = `${customer.id} ${market.code}`;
  // Seeding happens only when no book exists, so one that has been emptied stays empty.
  const book = booksOf(world).get(key) ?? seed(customer, market);
  booksOf(world).set(key, book);
  return book;
}
