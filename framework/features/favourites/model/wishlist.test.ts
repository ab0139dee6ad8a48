import { getNewCodes, mergeWishlistWithFavorites } from './wishlist';

const local = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ productCode: `L${index}` }));
const listed = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    item_id: index + 1,
    product_code: `W${index}`,
    style_code: 'S',
  }));

it.each([
  { wishlist: 150, device: 50, posted: 50, favoritesSizeError: false },
  { wishlist: 150, device: 60, posted: 50, favoritesSizeError: true },
  { wishlist: 210, device: 5, posted: 0, favoritesSizeError: true },
])(
  'merging $wishlist listed with $device local posts $posted',
  ({ wishlist, device, posted, favoritesSizeError }) => {
    const merged = mergeWishlistWithFavorites(local(device), listed(wishlist));
    expect(merged).toMatchObject({ onlyLocalItems: local(posted), favoritesSizeError });
    expect(merged.items).toHaveLength(wishlist);
  },
);

it("keeps a local entry's fitted size only for the same style", () => {
  const productVariantAttributes = [{ code: 'band_size', name: '34' }];
  const entries = [
    { productCode: 'W0', styleCode: 'S', productVariantAttributes },
    { productCode: 'W1', styleCode: 'other', productVariantAttributes },
  ];
  const { items } = mergeWishlistWithFavorites(entries, listed(2));
  expect(items.map((item) => item.productVariantAttributes)).toEqual([
    productVariantAttributes,
    undefined,
  ]);
});

it('finds the new code of each favourite, in whatever order the catalogue answers', () => {
  const record = (product_code: string, style_code: string) => ({ product_code, style_code });
  const records = [record('C', '3'), record('new B', '2'), record('new A', '1')];
  const a = { productCode: 'A', styleCode: '1' };
  const c = { productCode: 'C', styleCode: '3' };
  const b = { productCode: 'B' };
  expect(getNewCodes(records, [a, b, c])).toEqual({ A: 'new A', B: 'new B' });
  const discontinued = { productCode: 'D', styleCode: '4' };
  expect(getNewCodes(records, [discontinued, a, b, c])).toEqual({ A: 'new A' });
});
