/*
 * Builds a fixed feed of customer photos and serves it in the shape of the Olapic types. The
 * photos are worked out once, when the module loads, by arithmetic on their index, so every run
 * with the same catalogue gives the same feed. The record functions then add what depends on the
 * world and the language, with mediaRecord nesting the category and product records inside each
 * photo.
 */
import type {
  OlapicCategory,
  OlapicMedia,
  OlapicStream,
} from '@framework/services/api/outside/olapic.types';

import { lazyState } from '../world/lazyState.ts';
import type { World } from '../world/World.ts';
import { CATEGORY, findCategory, type Category } from './catalogue/categories.ts';
import { EXAMPLE } from './catalogue/examples.ts';
import { compositionUrl, pictureUrl } from './catalogue/pictures.ts';
import { priceOf } from './catalogue/prices.ts';
import { findProduct, productsIn, type Product } from './catalogue/products.ts';
import { productPageUrl } from './catalogue/records.ts';
import { MARKETS, type Language } from './markets.ts';
import { unfilled } from './unfilled.ts';

export interface Photo {
  id: string;
  uploader: string;
  category: Category;
  products: Product[];
}

const UPLOADERS = [
  'noura.styles',
  'dalal_edit',
  'maha.at.home',
  'sarah_q8',
  'reem.notes',
  'lulwa.muse',
  'hessa_looks',
];

/**
 * An id that the catalogue doesn't know is dropped, so the list can be shorter than the ids given.
 */
const categories = (...ids: string[]) => ids.flatMap((id) => findCategory(id) ?? []);

/** Shows no product and names nobody. */
const UNTAGGED_PHOTO = '9005';

/** The last has no photos. */
export const FEED_CATEGORIES = categories(
  CATEGORY.lingerie,
  CATEGORY.sleep,
  CATEGORY.sport,
  CATEGORY.beauty,
  CATEGORY.accessories,
);

function seedPhotos(): Photo[] {
  // Leaves out the last category, which is how it ends up with no photos.
  const pictured = FEED_CATEGORIES.slice(0, -1);
  const bra = findProduct(EXAMPLE.bra);

  // Even indexes take the first category and odd ones rotate through the next three: indexes 1, 3,
  // 5 and 7 take positions 1, 2, 3 and 1.
  return Array.from({ length: 60 }, (_, index) => {
    // Every other photo is lingerie, so that its list runs to several pages.
    const category = pictured[index % 2 ? 1 + (((index - 1) / 2) % 3) : 0];
    // An empty array stands for no photo, and the flat() at the end removes it.
    if (!category) return [];
    // The example fragrance is held back here so that it appears only where it is featured.
    const range = productsIn(category).filter(({ code }) => code !== EXAMPLE.fragrance);
    // Picks three products when the index divides by 3, otherwise two, spread over the range by
    // different strides. In a range of 10, index 4 takes positions 8 and 9, from 28 and 49. An
    // empty range yields none.
    const tagged = [7, 11, 13]
      .slice(0, 2 + (index % 3 ? 0 : 1))
      .flatMap((step, place) => range[(index * step + place * 5) % range.length] ?? []);
    // The fragrance goes on index 7, and the bra on indexes 0, 12, 24, 36 and 48.
    const featured = index === 7 ? findProduct(EXAMPLE.fragrance) : index % 12 === 0 && bra;
    // A featured product replaces the first pick. The Set drops repeats, since two strides can
    // land on the same product.
    const products = [...new Set(featured ? [featured, ...tagged.slice(1)] : tagged)];
    return {
      id: String(9001 + index),
      uploader: UPLOADERS[index % UPLOADERS.length] ?? '',
      category,
      products,
    };
  }).flat();
}

/** Newest first. The example bra is on several of them and the example fragrance on one. */
export const PHOTOS = seedPhotos();

export const photoReportsOf = lazyState(
  (): { mediaId: string; email: string; reason: string }[] => [],
);

export function categoryRecord(
  category: Category,
  world: World,
  language: Language,
): OlapicCategory {
  const name = category.title[language];
  // The category's first product supplies the cover, with an example product standing in when the
  // category is empty.
  const cover = productsIn(category)[0]?.code ?? EXAMPLE.simple;
  return { id: category.id, key: name, name, product_url: pictureUrl(world, cover) };
}

function streamRecord(product: Product, world: World, language: Language): OlapicStream {
  // Prices are those of the Kuwaiti market whatever the viewer's market is; the language changes
  // only the wording.
  const market = MARKETS.kwt;
  const amount = priceOf({ product }, market).final.toFixed(market.decimals);
  return {
    id: `stream-${product.code}`,
    name: product.name[language],
    tag_based_key: product.code,
    product_url: productPageUrl(product, language),
    product_info: { price: `${market.currency[language]} ${amount}` },
    _embedded: { base_image: { images: { normal: pictureUrl(world, product.code) } } },
  };
}

export const mediaRecord = (photo: Photo, world: World, language: Language): OlapicMedia => ({
  id: photo.id,
  images: {
    normal: compositionUrl(
      world,
      photo.products.map(({ code }) => code),
      600,
      860,
    ),
  },
  _embedded: unfilled(
    {
      uploader: { username: photo.uploader },
      'streams:all': {
        _embedded: {
          stream: photo.products.map((product) => streamRecord(product, world, language)),
        },
      },
      'categories:all': {
        _embedded: { category: [categoryRecord(photo.category, world, language)] },
      },
    },
    ...(photo.id === UNTAGGED_PHOTO ? ['uploader' as const, 'streams:all' as const] : []),
  ),
});
