/*
 * Serves the signed-in customer's wishlist, which lives in the world's state under the customer's
 * e-mail. Reading and removing need an existing wishlist and are refused with 404 otherwise, while
 * the totals count a missing one as zero. Both delete routes share one removal step, which stores
 * a new list in place of the old.
 */
import type {
  AddedWishlistItem,
  NewWishlistItem,
  Wishlist,
  WishlistTotals,
} from '@framework/services/api/wishlist.types';

import { findProduct } from '../data/catalogue/products.ts';
import { addToWishlist, wishlistsOf } from '../data/wishlists.ts';
import { bodyOf, createRoutes, customerOf, type SandboxContext } from '../http/context.ts';
import { invalid, refuse } from '../http/errors.ts';

const itemsOf = (c: SandboxContext) =>
  wishlistsOf(c.env.world).get(customerOf(c).email) ??
  refuse(404, 'MISSING_WISHLIST', 'The customer has no wishlist');

function remove(c: SandboxContext, itemIds: string[]) {
  const items = itemsOf(c);
  // Ids arrive from the URL as text, so `item_id` is turned into a string before comparing.
  const kept = items.filter(({ item_id }) => !itemIds.includes(String(item_id)));
  // Refuses only when nothing was removed. With items 1 and 2, asking for 2 and 9 removes 2 and
  // ignores 9.
  if (kept.length === items.length) refuse(404, 'ERROR_WISHLIST_ITEM_NOT_FOUND', 'No such item');
  wishlistsOf(c.env.world).set(customerOf(c).email, kept);
  return c.json({ status: true });
}

export const wishlistRoutes = createRoutes()
  .basePath('/customer/wishlist')
  .get('/', (c) => c.json<Wishlist>({ items: itemsOf(c) }))
  .post('/', (c) => {
    addToWishlist(c.env.world, customerOf(c).email, []);
    return c.json({ status: true });
  })
  .get('/totals', (c) => {
    const items = wishlistsOf(c.env.world).get(customerOf(c).email);
    return c.json<WishlistTotals>({ items_count: items?.length ?? 0 });
  })
  .post('/item', async (c) => {
    const { items } = await bodyOf<{ items: NewWishlistItem[] }>(c, 'items');
    const known = items.filter(({ sku }) => findProduct(sku));
    const listed = addToWishlist(c.env.world, customerOf(c).email, known);

    return c.json<AddedWishlistItem[]>(
      items.map(({ sku }) => {
        // Each requested sku gets an answer in the order sent; one that is not on the list gets
        // status false and id 0.
        const itemId = listed.find(({ product_code }) => product_code === sku)?.item_id;
        return { product_code: sku, status: itemId !== undefined, wishlist_item_id: itemId ?? 0 };
      }),
    );
  })
  .delete('/item/:id', (c) => remove(c, [c.req.param('id')]))
  .delete('/items', (c) =>
    remove(c, c.req.queries('item_id') ?? invalid('The query lacks item_id')),
  );
