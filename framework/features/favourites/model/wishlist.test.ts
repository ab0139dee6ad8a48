import { mergeWishlistWithFavorites } from './wishlist';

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
