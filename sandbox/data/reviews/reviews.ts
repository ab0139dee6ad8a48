/*
 * Invents product reviews that agree with the catalogue's ratings. A style's average becomes a
 * list of star values, each value becomes one review worded by its position, and the result is
 * stored for the world under the product's code. Later calls get that same array, so dates stay
 * fixed. A lookup by id searches only what is stored, so a product's reviews must have been
 * requested first.
 */
import { lazyState } from '../../world/lazyState.ts';
import type { World } from '../../world/World.ts';
import { pictureUrl } from '../catalogue/pictures.ts';
import { coloursOf, STYLES, type Product } from '../catalogue/products.ts';
import type { Localised } from '../markets.ts';
import { scalesOf } from './forms.ts';
import { DOUBTS, NICKNAMES, PRAISE } from './opinions.ts';

export interface Review {
  id: string;
  product: Product;
  time: number;
  rating: number;
  title: Localised;
  body: Localised;
  nickname: Localised;
  photos: string[];
  /** The chosen point, from 1, by the scale's id. */
  scales: Record<string, number>;
  votes: { positive: number; negative: number };
}

const DAY_MS = 24 * 60 * 60 * 1000;
const COUNTS: Record<string, number> = { HB101: 25, HK203: 3 };

/**
 * Wraps round, so index 7 in a list of 5 gives item 2. An empty list makes the remainder NaN,
 * which finds nothing and throws.
 */
function cycle<Item>(items: Item[], index: number) {
  const item = items[index % items.length];
  if (item === undefined) throw new Error('The list is empty');
  return item;
}

/** Stars that come to the catalogue's average. */
function starsOf({ style: { code, rating } }: Product) {
  if (!rating) return [];
  // A style without a fixed count gets 12 to 22 from its digits: 205 % 11 is 7, so 19 reviews.
  const count = COUNTS[code] ?? 12 + (Number(code.slice(2)) % 11);
  const stars = Array.from({ length: count }, () => 5);
  let surplus = Math.round((5 - rating) * count);
  for (let turn = 0; surplus > 0; turn += 1) {
    // 23 shares no factor with any possible count, so the walk touches each review once before it
    // returns to one.
    const index = (1 + turn * 23) % count;
    const held = cycle(stars, index);
    // Leaves at least one star and never overshoots. Three reviews averaging 4 have a surplus of
    // 3, and the turns take 1, 1, then 1 instead of 2.
    const taken = Math.min(cycle([1, 1, 2, 1, 3], turn), surplus, held - 1);
    stars[index] = held - taken;
    surplus -= taken;
  }
  return stars;
}

function invent(world: World, product: Product, rating: number, index: number): Review {
  const hasPhotos = index % 6 === 0 && !product.style.hasOnePicture;
  return {
    id: `${product.code}_${index}`,
    product,
    time: Date.now() - index * 9 * DAY_MS,
    rating,
    ...cycle(rating > 3 ? PRAISE : DOUBTS, index),
    nickname: cycle(NICKNAMES, index),
    photos: hasPhotos
      ? [pictureUrl(world, product.code, 'styled'), pictureUrl(world, product.code, 'detail')]
      : [],
    scales: Object.fromEntries(
      scalesOf(product).map(({ id }) => [
        id,
        cycle(id === 'Comfort' ? [3, 2, 3] : [2, 2, 1, 2, 3, 2], index),
      ]),
    ),
    votes: { positive: cycle([4, 1, 9, 0, 2], index), negative: cycle([0, 1, 0], index) },
  };
}

const publishedOf = lazyState(() => new Map<string, Review[]>());

export function reviewsOfProduct(world: World, product: Product) {
  const published = publishedOf(world);
  const reviews =
    published.get(product.code) ??
    starsOf(product).map((stars, index) => invent(world, product, stars, index));
  published.set(product.code, reviews);
  return reviews;
}

export const findReview = (world: World, id: string) =>
  [...publishedOf(world).values()].flat().find((review) => review.id === id);

/** What customers wrote, which awaits moderation. The regular has written twelve. */
export const writtenReviewsOf = lazyState((world) =>
  STYLES.flatMap((style) => coloursOf(style).slice(3).slice(-1))
    .slice(0, 12)
    .map((product, index) => ({
      ...invent(world, product, cycle([5, 4, 5], index), index),
      id: `own_${index}`,
      nickname: { en: 'Layla', ar: 'ليلى' },
      customerId: 1,
    })),
);

export const uploadedPhotosOf = lazyState((): File[] => []);
