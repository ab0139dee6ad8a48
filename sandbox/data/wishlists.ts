import type { NewWishlistItem, WishlistItem } from '@framework/services/api/wishlist.types';

import { lazyState } from '../world/lazyState.ts';
import type { World } from '../world/World.ts';
import { EXAMPLE } from './catalogue/examples.ts';
import { findProduct, findSellable, PRODUCTS } from './catalogue/products.ts';
import { demoSignIns } from './demo.ts';

let lastItemId = 0;

const toItem = ({ sku, options }: NewWishlistItem): WishlistItem => ({
  item_id: ++lastItemId,
  product_code: sku,
  style_code: findProduct(sku)?.style.code ?? '',
  options,
});

/** A product's code, or a variant's for an item with a chosen size. */
function seedItem(code: string): NewWishlistItem {
  const sellable = findSellable(code);
  return {
    sku: sellable?.product.code ?? code,
    options: sellable?.variant?.size.choices.map(({ option, value }) => ({
      id: option.id,
      value: String(value.index),
    })),
  };
}

/** Seventeen favourites, so three pages, with a card of every kind among the first. */
function memberItems() {
  const chosen = [
    `${EXAMPLE.bra}-34B`,
    EXAMPLE.sized,
    EXAMPLE.fragrance,
    `${EXAMPLE.partlySoldOut}-XS`,
    EXAMPLE.soldOut,
    EXAMPLE.reduced,
    EXAMPLE.preview,
    EXAMPLE.topTierPreAccess,
  ].map(seedItem);
  const others = PRODUCTS.filter(({ code }) => !chosen.some(({ sku }) => sku === code));
  return [...chosen, ...others.slice(0, 9).map(({ code }) => seedItem(code))];
}

/** By the customer's e-mail. A customer has none until it is created. */
export const wishlistsOf = lazyState(
  () =>
    new Map<string, WishlistItem[]>([
      [demoSignIns.member.email, memberItems().map(toItem)],
      [demoSignIns.editor.email, [EXAMPLE.simple, EXAMPLE.discontinued].map(seedItem).map(toItem)],
    ]),
);

/** Creates the wishlist if need be. A product that is listed already keeps its item. */
export function addToWishlist(world: World, email: string, items: NewWishlistItem[]) {
  const listed = wishlistsOf(world).get(email) ?? [];
  wishlistsOf(world).set(email, listed);
  for (const item of items) {
    if (!listed.some(({ product_code }) => product_code === item.sku)) listed.push(toItem(item));
  }
  return listed;
}
