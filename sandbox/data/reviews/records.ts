/*
 * Turns reviews into the records of a review list. reviewPage sorts the reviews it is given, cuts
 * out one page, and adds the authors and products of that page if the query asks for them. The
 * scales of a product shape both the ratings inside a review and the averages inside a product
 * record. Those averages and counts cover all the product's reviews, which are looked up again
 * from the world, not just the ones on the page.
 */
import type {
  ReviewAuthorRecord,
  ReviewedProductRecord,
  ReviewListResponse,
  ReviewRecord,
} from '@framework/services/api/reviews.types';

import { invalid } from '../../http/errors.ts';
import { pictureUrl } from '../catalogue/pictures.ts';
import type { Product } from '../catalogue/products.ts';
import type { Viewer } from '../catalogue/viewer.ts';
import { unfilled } from '../unfilled.ts';
import { scalesOf } from './forms.ts';
import { reviewsOfProduct, type Review } from './reviews.ts';

const SORT_KEYS: Record<string, (review: Review) => number> = {
  SubmissionTime: ({ time }) => time,
  Rating: ({ rating }) => rating,
  Helpfulness: ({ votes }) => votes.positive,
  // Comes to 0 or 1, so one photo ranks the same as five and the next sort term decides between
  // them.
  HasPhotos: ({ photos }) => Math.sign(photos.length),
};

function sorted(reviews: Review[], sort: string) {
  // Sorts by the last term first. Sorting is stable, so each earlier term keeps the later order
  // among its ties: "Rating:Desc,SubmissionTime:Desc" puts the best first and, within one rating,
  // the newest.
  return sort.split(',').reduceRight((list, term) => {
    const [name = '', direction] = term.split(':');
    // An unknown field ends in invalid, and so does an empty sort, whose name is the empty string.
    const keyOf = SORT_KEYS[name] ?? invalid(`There is no sort by ${name}`);
    // Any direction but "Asc" counts as descending. toSorted copies, so the caller's array keeps
    // its order.
    return list.toSorted((a, b) => (keyOf(a) - keyOf(b)) * (direction === 'Asc' ? 1 : -1));
  }, reviews);
}

/**
 * A rating of 4 is a recommendation, a 3 is not.
 */
const isRecommended = ({ rating }: Review) => rating > 3;

/**
 * Having a customerId field is what marks a review as submitted, whatever its value.
 */
const moderationOf = (review: Review) => ({
  moderation_status: 'customerId' in review ? 'SUBMITTED' : 'APPROVED',
  last_moderated_time: new Date(review.time).toISOString(),
});

/**
 * The labels come from the two ends of the scale: "Runs small" and "Runs large" for TrueToSize,
 * with a range of 3.
 */
const scaleRecord = (
  { id, label, points }: ReturnType<typeof scalesOf>[number],
  language: Viewer['language'],
) => ({
  id,
  label: label[language],
  value_range: points.length,
  min_label: points[0]?.[language],
  max_label: points.at(-1)?.[language],
});

/** Every review has an author of its own. */
const authorIdOf = ({ id }: Review) => `author_${id}`;

/**
 * The author has written just this one review, so the statistics restate it, with counts of 0 or 1
 * apart from the votes.
 */
const authorRecord = (review: Review, { language }: Viewer): ReviewAuthorRecord => ({
  ...moderationOf(review),
  id: authorIdOf(review),
  user_nickname: review.nickname[language],
  contributor_rank: 'NONE',
  submission_time: new Date(review.time).toISOString(),
  total_review_count: 1,
  review_statistics: {
    'average-overall_rating': review.rating,
    rating_distribution: [{ rating_value: review.rating, count: 1 }],
    ratings_only_review_count: 0,
    helpful_vote_count: review.votes.positive,
    not_helpful_vote_count: review.votes.negative,
    recommended_count: Number(isRecommended(review)),
    not_recommended_count: Number(!isRecommended(review)),
  },
});

function reviewRecord(review: Review, { language }: Viewer): ReviewRecord {
  // Keeps the scales this review has answered. Answers count from 1, so a missing one is the only
  // falsy case to drop.
  const scales = scalesOf(review.product).filter(({ id }) => review.scales[id]);
  const record: ReviewRecord = {
    ...moderationOf(review),
    id: review.id,
    product_id: review.product.code,
    author_id: authorIdOf(review),
    source_client: 'halvenor',
    is_recommended: isRecommended(review),
    last_modification_time: new Date(review.time).toISOString(),
    rating: review.rating,
    title: review.title[language],
    review_text: review.body[language],
    user_nickname: review.nickname[language],
    total_positive_feedback_count: review.votes.positive,
    total_negative_feedback_count: review.votes.negative,
    photos: review.photos.map((Url) => ({ sizes: { normal: { Url } } })),
    secondary_ratings_order: scales.map(({ id }) => id),
    secondary_ratings: Object.fromEntries(
      scales.map((scale) => [
        scale.id,
        { ...scaleRecord(scale, language), value: review.scales[scale.id] },
      ]),
    ),
  };
  // Without an answered scale, both secondary fields are handed to unfilled by name.
  return scales.length > 0
    ? record
    : unfilled(record, 'secondary_ratings', 'secondary_ratings_order');
}

export function reviewedProductRecord(
  product: Product,
  { world, language }: Viewer,
): ReviewedProductRecord {
  const reviews = reviewsOfProduct(world, product);
  // Without reviews the division is 0 / 0, and the NaN it gives becomes 0.
  const averages = scalesOf(product).map((scale) => ({
    ...scaleRecord(scale, language),
    average_rating:
      reviews.reduce((sum, { scales }) => sum + (scales[scale.id] ?? 0), 0) / reviews.length || 0,
    value_label: scale.points.map((point) => point[language]),
  }));

  // The overall average is the product's own rating, or null without one, and is not worked out
  // from the reviews. The distribution lists only ratings that occur: 5, 4 and 5 give two of 5 and
  // one of 4.
  return {
    id: product.code,
    name: product.name[language],
    image_url: pictureUrl(world, product.code),
    total_review_count: reviews.length,
    review_statistics: {
      'average-overall_rating': product.style.rating ?? null,
      rating_distribution: [...new Set(reviews.map(({ rating }) => rating))].map((stars) => ({
        rating_value: stars,
        count: reviews.filter(({ rating }) => rating === stars).length,
      })),
      secondary_ratings_averages_order: averages.map(({ id }) => id),
      secondary_ratings_averages: Object.fromEntries(averages.map((each) => [each.id, each])),
    },
  };
}

export function reviewPage(
  reviews: Review[],
  query: Partial<Record<string, string>>,
  viewer: Viewer,
): ReviewListResponse {
  // Query values arrive as text. An offset of 10 with a limit of 10 gives the 11th to the 20th
  // review, and an offset past the end an empty page. The total still counts the whole list.
  const offset = Number(query.offset ?? 0);
  const limit = Number(query.limit ?? 10);
  const page = sorted(reviews, query.sort ?? 'SubmissionTime:Desc').slice(offset, offset + limit);
  // The set compares products by reference, so one with several reviews on the page is included
  // once.
  const products = [...new Set(page.map(({ product }) => product))];

  // Without an include this gives undefined, and spreading that adds no fields.
  const isAskedFor = (kind: string) => query.include?.split(',').includes(kind);

  return {
    offset,
    limit,
    total_results: reviews.length,
    results: page.map((review) => reviewRecord(review, viewer)),
    includes: {
      ...(isAskedFor('Authors') && {
        authors_order: page.map(authorIdOf),
        authors: Object.fromEntries(
          page.map((review) => [authorIdOf(review), authorRecord(review, viewer)]),
        ),
      }),
      ...(isAskedFor('Products') && {
        products_order: products.map(({ code }) => code),
        products: Object.fromEntries(
          products.map((product) => [product.code, reviewedProductRecord(product, viewer)]),
        ),
      }),
    },
  };
}
