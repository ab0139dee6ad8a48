/*
 * Serves the address form of a country and the signed-in customer's address book for the session's
 * market. The handlers change the book's list and entries in place, so they rely on getting the
 * same list at each lookup. Guests are refused, because finding the book requires a customer.
 */
import type { SavedAddress } from '@framework/core/user/types';
import type { AddressSaveBody } from '@framework/services/api/addresses.types';

import { MARKETS } from '../data/markets.ts';
import { addressBookOf } from '../data/places/addressBooks.ts';
import { addressFormOf } from '../data/places/addressForm.ts';
import {
  bodyOf,
  createRoutes,
  customerOf,
  sessionOf,
  type SandboxContext,
} from '../http/context.ts';
import { invalid, refuse } from '../http/errors.ts';

export const addressFormRoutes = createRoutes().get(
  '/delivery/address/:country/form-inputs',
  (c) => {
    // Makes the match ignore case, so "kw" and "KW" are the same country.
    const country = c.req.param('country').toUpperCase();
    const market = Object.values(MARKETS).find(({ alpha2 }) => alpha2 === country);
    return c.json(
      addressFormOf(market ?? invalid(`Unknown country "${country}"`), sessionOf(c).language),
    );
  },
);

const bookOf = (c: SandboxContext) =>
  addressBookOf(c.env.world, customerOf(c), sessionOf(c).market);

/**
 * The id in the path is text, so the numeric ids are compared as text.
 */
const entryOf = (c: SandboxContext) =>
  bookOf(c).find(({ id }) => String(id) === c.req.param('id')) ??
  refuse(404, 'ERROR_ADDRESS_NOT_FOUND', 'No such address');

async function readAddress(c: SandboxContext): Promise<Omit<SavedAddress, 'id'>> {
  const body = await bodyOf<Required<AddressSaveBody>>(
    c,
    'city',
    'street',
    'country_id',
    'custom_attributes',
    'first_name',
    'last_name',
    'telephone',
  );
  // The answer names some fields differently from the request, and a street sent as a single
  // string becomes a list of one.
  return {
    city: body.city,
    street: [body.street].flat(),
    country_id: body.country_id,
    custom_attributes: body.custom_attributes.map(({ code, value }) => ({
      attribute_code: code || invalid('An attribute lacks its code'),
      value,
    })),
    firstname: body.first_name,
    lastname: body.last_name,
    telephone: body.telephone,
  };
}

export const addressBookRoutes = createRoutes()
  .basePath('/customer/address')
  .get('/', (c) => c.json(bookOf(c)))
  .post('/', async (c) => {
    // Read before the book is touched, so a refused body adds nothing.
    const address = await readAddress(c);
    const book = bookOf(c);
    // The zero covers an empty book, whose first id is 1. Ids 2 and 5 give 6.
    const id = Math.max(0, ...book.map((entry) => entry.id)) + 1;
    book.push({ ...address, id, default_billing: false, default_shipping: false });
    return c.json(book);
  })
  .post('/:id', async (c) => {
    // The address read has no id or default flags, so the entry keeps its own.
    Object.assign(entryOf(c), await readAddress(c));
    return c.json(bookOf(c));
  })
  .delete('/:id', (c) => {
    // An unknown id is refused before the splice, so the index is never -1.
    bookOf(c).splice(bookOf(c).indexOf(entryOf(c)), 1);
    return c.json({ status: true });
  })
  .put('/:id/default', (c) => {
    // Found before the loop, so an unknown id leaves the present default alone.
    const chosen = entryOf(c);
    for (const entry of bookOf(c))
      entry.default_billing = entry.default_shipping = entry === chosen;
    return c.json({ status: true });
  });
