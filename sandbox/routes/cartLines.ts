/*
 * Adds, changes, replaces and removes cart lines. A handler takes the editable cart, finds the
 * line with lineOf, lets the data modules change the cart in place and then builds the answer from
 * that same cart. Bulk routes wrap each change in attempt, which turns a refusal into a failed
 * entry, and compute the totals once at the end.
 */
import type { BulkCartAnswer, CartLineRequest } from '@framework/services/api/cart.types';

import { editableCartOf } from '../data/cart/carts.ts';
import { addLine, lineOf, removeLine, setQuantity } from '../data/cart/lines.ts';
import { fullCartData, shortCartData } from '../data/cart/records.ts';
import { requestedLine } from '../data/cart/requestedLine.ts';
import { totalsOf } from '../data/cart/totals.ts';
import { viewerOf } from '../data/catalogue/viewer.ts';
import { bodyOf, createRoutes, type SandboxContext } from '../http/context.ts';
import { invalid, Refusal } from '../http/errors.ts';

const lineBodyOf = (c: SandboxContext) =>
  bodyOf<CartLineRequest>(c, 'parent_product_sku', 'quantity');

/** One line's refusal does not stop the others of a bulk request. */
function attempt(item_id: number | undefined, change: () => void) {
  try {
    change();
    return { item_id, was_operation_successful: true };
  } catch (error) {
    // Only a Refusal becomes a failed entry; another error ends the whole request.
    if (!(error instanceof Refusal)) throw error;
    return { item_id, was_operation_successful: false };
  }
}

export const cartLineRoutes = createRoutes()
  .post('/cart/items', async (c) => {
    const body = await lineBodyOf(c);
    const cart = editableCartOf(c);
    addLine(c.env.world, cart, requestedLine(body, cart.market));
    return c.json(shortCartData(cart, viewerOf(c)));
  })
  .put('/cart/items', async (c) => {
    const { item_id, quantity } = await lineBodyOf(c);
    const cart = editableCartOf(c);
    setQuantity(c.env.world, cart, lineOf(cart, item_id), quantity);
    const answer = shortCartData(cart, viewerOf(c));
    // The answer to a quantity change carries these four fields of each line, with the rest of the
    // short cart as it was.
    const items = answer.cart.items?.map((line) => ({
      item_id: line.item_id,
      price: line.price,
      quantity: line.quantity,
      quote_id: line.quote_id,
    }));
    return c.json({ ...answer, cart: { ...answer.cart, items } });
  })
  .put('/cart/items/bulk', async (c) => {
    const body = await bodyOf<CartLineRequest[]>(c);
    if (!Array.isArray(body)) invalid('The body is not a list');
    const cart = editableCartOf(c);
    // The lookup runs inside the callback, so that a refusal by lineOf also fails just its own
    // entry. Changes are made in list order, and later entries see the earlier ones.
    const items = body.map(({ item_id, quantity }) =>
      attempt(item_id, () => setQuantity(c.env.world, cart, lineOf(cart, item_id), quantity)),
    );
    return c.json<BulkCartAnswer>({ cart: { items }, totals: totalsOf(cart) });
  })
  .delete('/cart/items/bulk', (c) => {
    const cart = editableCartOf(c);
    // Noted before the removals, because a gift that goes along with another line can't be found
    // in the cart afterwards.
    const gifts = cart.lines.filter((line) => line.isFreeGift);
    // Ids in the query are text: lineOf gets them as they came, while the answer carries them as
    // numbers.
    const asked = (c.req.queries('item_id') ?? []).map((id) =>
      attempt(Number(id), () => removeLine(c.env.world, cart, lineOf(cart, id))),
    );
    const lostGifts = gifts
      .filter((gift) => !cart.lines.includes(gift))
      .map(({ id }) => ({ item_id: id, was_operation_successful: true }));
    return c.json<BulkCartAnswer>({
      cart: { items: [...asked, ...lostGifts] },
      totals: totalsOf(cart),
    });
  })
  .delete('/cart/items/:id', (c) => {
    const cart = editableCartOf(c);
    removeLine(c.env.world, cart, lineOf(cart, c.req.param('id')));
    return c.json(fullCartData(cart, viewerOf(c)));
  })
  .post('/cart/items/:id/replace', async (c) => {
    const body = await lineBodyOf(c);
    const cart = editableCartOf(c);
    // The requested line and the line to replace are both resolved before addLine touches the
    // cart, so an error in either lookup leaves it as it was.
    addLine(c.env.world, cart, requestedLine(body, cart.market), lineOf(cart, c.req.param('id')));
    return c.json(fullCartData(cart, viewerOf(c)));
  });
