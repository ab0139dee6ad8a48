/*
 * Checks how raw stores become items: the merging of opening hours, the reading of single fields,
 * the refusal of stores without a position, and the sort order. Most cases go through one helper
 * that fills in a valid store.
 */
import type { StoreLocation } from '@framework/services/api/addresses.types';

import { bindUI } from '@test/bindUI';

import {
  compareItems,
  prepareClickAndCollectItem,
  prepareClickAndCollectWorkingHours,
} from './stores';

// Preparing an item asks for the injected locale service to join its address, so the bindings must
// exist before the first case runs.
beforeAll(() => bindUI());

/**
 * A field given as undefined still replaces the default here, because the spread copies it.
 */
const itemOf = (fields: Partial<StoreLocation>) =>
  prepareClickAndCollectItem(
    {
      id: 1,
      store_code: 'KW001',
      store_name: 'Mall',
      latitude: '29',
      longitude: '48',
      sts_delivery_time_label: '2 days ',
      ...fields,
    },
    'KWD',
  );

// Saturday stays apart from Monday to Wednesday although the hours match, as the closed days lie
// between. The last entry has no label and must vanish.
it('joins neighbouring days with equal hours, but never closed ones', () => {
  const open = '9 am - 5 pm';
  const week = Object.entries({ Mon: open, Tue: open, Wed: open, Thu: '', Fri: '', Sat: open });

  expect(
    prepareClickAndCollectWorkingHours([
      ...week.map(([label, value]) => ({ label, value })),
      { value: open },
    ]),
  ).toEqual([
    { day: 'Mon - Wed', hours: '9AM - 5PM' },
    { day: 'Thu', hours: null },
    { day: 'Fri', hours: null },
    { day: 'Sat', hours: '9AM - 5PM' },
  ]);
});

// Only the listed fields are compared. In the case with pudo_available false and pudo_service
// true, the store is still a collection point but ships to store, because the two fields are
// combined differently for each result.
it.each([
  [{ price_amount: '1.5' }, { collectionFee: 1.5, deliveryTimeLabel: '2 days ' }],
  [{ price_amount: '0' }, { collectionFee: null, deliveryTimeLabel: '2 days ' }],
  [{ price_amount: 'Free' }, { collectionFee: null, deliveryTimeLabel: '2 days Free' }],
  [{ price_amount: 'Free', sts_delivery_time_label: undefined }, { deliveryTimeLabel: '' }],
  [{ distance: '1.5' }, { distanceKm: 1.5 }],
  [{ store_name: 'Silk &amp; Lace' }, { name: 'Silk & Lace' }],
  [{ store_phone: 22001001 }, { phoneNumber: '22001001' }],
  [
    { pudo_available: false, pudo_service: true, sts_available: true },
    { isCollectionPoint: true, clickAndCollectShippingType: 'ship_to_store' },
  ],
  [{ pudo_available: true, sts_available: true }, { clickAndCollectShippingType: 'pudo_pickup' }],
])('reads a location with %j', (fields, expected) => {
  expect(itemOf(fields)).toMatchObject(expected);
});

// The empty string and the zeros become 0 and undefined becomes NaN, and all of these are refused.
it.each([{ latitude: '' }, { longitude: '0.0000000' }, { longitude: undefined }])(
  'takes no location with %j',
  (fields) => expect(() => itemOf(fields)).toThrow('no position'),
);

// B at distance 0 must lead, which fails if 0 is taken for a missing distance.
it('lists the nearest first, and those without a distance last', () => {
  const items = [
    { store_name: 'D' },
    { store_name: 'c' },
    { store_name: 'A', distance: 2 },
    { store_name: 'B', distance: 0 },
  ].map(itemOf);

  expect(items.sort(compareItems).map(({ name }) => name)).toEqual(['B', 'A', 'c', 'D']);
});
