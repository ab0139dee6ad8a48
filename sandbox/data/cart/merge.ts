import { Buffer } from 'node:buffer';

import { invalid } from '../../http/errors.ts';
import type { World } from '../../world/World.ts';
import { findProduct } from '../catalogue/products.ts';
import { bagOf, closeCart, type Cart, type Shopper } from './carts.ts';
import { putInCart, setLines, withLine } from './lines.ts';

/** Quantities add up unchecked; the app lowers what is then too much. */
export function takeOverGuestBag(
  world: World,
  guest: Shopper,
  customerId: number,
  mode: 'MERGE' | 'SUBSTITUTE',
) {
  const guestBag = bagOf(world, guest);
  const ownBag = bagOf(world, { ...guest, shopperId: String(customerId) });
  if (mode === 'SUBSTITUTE') {
    closeCart(world, ownBag);
    guestBag.shopperId = ownBag.shopperId;
    return;
  }
  const brought = guestBag.lines.filter((line) => !line.isFreeGift);
  setLines(
    world,
    ownBag,
    brought.reduce((lines, line) => withLine(world, lines, line), ownBag.lines),
  );
  ownBag.coupon = guestBag.coupon ?? ownBag.coupon;
  closeCart(world, guestBag);
}

/** The `data` of a shared bag's link, from quantities by code. */
export const sharedBagData = (quantities: Record<string, number>) =>
  Buffer.from(
    Object.entries(quantities)
      .map((entry) => entry.join(':'))
      .join(','),
  ).toString('base64url');

/** Adds to what the bag holds, so a link that is opened twice adds twice. */
export function mergeSharedBag(world: World, cart: Cart, data: string) {
  const shared = Buffer.from(data, 'base64url')
    .toString()
    .split(',')
    .map((entry) => {
      const [, sku = '', quantity] = /^(.+):([1-9]\d?)$/.exec(entry) ?? [];
      return findProduct(sku)
        ? { sku, quantity: Number(quantity) }
        : invalid('The shared bag cannot be read');
    });
  for (const { sku, quantity } of shared) putInCart(world, cart, sku, quantity);
}
