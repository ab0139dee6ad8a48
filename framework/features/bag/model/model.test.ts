/*
 * Checks the bag's calculations on plain objects, without a store or network. The two builders
 * below supply a cart line and a size with stock, and each test overrides just the fields it is
 * about. The cases sit mostly on boundaries: just enough stock, a rule id inside a longer one, a
 * total a hair below the threshold.
 */
import type { CartLine, CartTotals } from '@framework/services/api/cart.types';
import type { StockEntry } from '@framework/services/api/catalogue.types';

import { mergeQuantities } from './changes';
import {
  prepareCartTotals,
  prepareFreeDeliveryProgress,
  prepareShoppingCartDynamicPromo,
} from './prices';
import { prepareOutOfStockItemsIds, prepareStockData } from './stock';

/**
 * The default quantity of two is what the stock cases below measure against.
 */
const line = (item_id: number, fields?: Partial<CartLine>): CartLine => ({
  item_id,
  sku: `sku-${item_id}`,
  name: 'Robe',
  quantity: 2,
  price: 10,
  product_type: 'configurable',
  ...fields,
});

/**
 * The status follows from the quantity, so a size with 0 left is also marked out-of-stock.
 */
const size = (product_code: string, available_quantity: number) => {
  const stock: StockEntry = {
    stock_status: available_quantity > 0 ? 'low-stock' : 'out-of-stock',
    available_quantity,
  };
  return { product_code, stock: [stock] };
};

// One piece left still counts as in-stock although two are wanted. With none left, two pieces in
// the other size make the line partially out of stock, while one is not enough. A reported SKU
// wins even over five pieces left.
test.each([
  [1, 0, [], 'in-stock'],
  [0, 2, [], 'partially-out-of-stock'],
  [0, 1, [], 'out-of-stock'],
  [5, 5, ['M'], 'out-of-stock'],
])(
  'two pieces with %i left, %i in another size and %j reported are %s',
  (own, other, reported, status) => {
    const variants = [size('M', own), size('L', other)];
    const ordered_product = { product_code: 'A', style_code: 'A', name: 'Robe', variants };
    expect(
      prepareStockData(line(1, { ordered_product, ordered_variant: variants[0] }), reported).status,
    ).toBe(status);
  },
);

test('the stock check names short and sold-out lines and skips incomplete answers', () => {
  const answer = (item_id: number, actual_available_quantity: number) =>
    ({
      item_id,
      customer_desired_quantity: 2,
      actual_available_quantity,
      actual_stock_status: 'in-stock',
    }) as const;
  expect(
    prepareOutOfStockItemsIds([
      answer(1, 2),
      answer(2, 1),
      { ...answer(3, 9), actual_stock_status: 'out-of-stock' },
      { ...answer(4, 0), actual_available_quantity: undefined },
    ]),
  ).toEqual([{ item_id: 2 }, { item_id: 3 }]);
});

test('a quantity answer patches known lines, and swaps a gift although the count is the same', () => {
  const merged = mergeQuantities(
    { id: 1, items: [line(1, { name: 'Known' }), line(2)] },
    { id: 1, items: [line(3), line(1, { quantity: 5 })] },
  );
  expect(merged.items).toMatchObject([{ item_id: 1, name: 'Known', quantity: 5 }, { item_id: 3 }]);
});

// The second row has 12 only as digits within 112 and 120, so the rule must not count as applied.
test.each([
  ['7,12', { label: '3 for 2', linkLabel: 'Add one' }],
  ['112,120', { label: 'Add one', linkLabel: '' }],
])('rule 12 among the applied rules "%s"', (applied, expected) => {
  const offered = [{ sku: 'A', labels: [{ promotion_nid: 12, label: 'Add one', link: '' }] }];
  expect(
    prepareShoppingCartDynamicPromo('A', offered, [{ id: '12', label: '3 for 2' }], applied),
  ).toMatchObject(expected);
});

// 10.3 less 0.1 and 1 is 9.2, which plain floating point gives as 9.200000000000001. The negative
// discounts have to come out positive.
test('the total leaves out delivery and the surcharge, without binary noise', () => {
  const totals: CartTotals = {
    base_grand_total: 10.3,
    subtotal: 12,
    subtotal_incl_tax: 12,
    shipping_incl_tax: 0.1,
    discount_amount: -1,
    items: [],
    total_segments: [
      { code: 'surcharge', value: 1 },
      { code: 'voucher_discount', value: -1.8 },
    ],
  };
  expect(prepareCartTotals(totals, 'KWD').price).toEqual({
    currency: 'KWD',
    finalAmount: 9.2,
    amount: 12,
    discount: 1,
    voucherDiscount: 1.8,
  });
});

// 12.5 of 20 is 62.5 percent and rounds up to 63. 19.995 would round to 100 but is held at 99, and
// going past the threshold leaves a negative remainder.
test.each([
  [12.5, 63, 7.5],
  [19.995, 99, 0.005],
  [20, 100, 0],
  [25, 100, -5],
])('%d of 20 towards free delivery is %i percent', (total, progress, remainedSum) => {
  expect(prepareFreeDeliveryProgress(total, 20, 3)).toMatchObject({ progress, remainedSum });
});
