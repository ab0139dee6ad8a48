/*
 * Converts the review service's records, with their optional fields, into the plain objects the
 * app shows. For a product's list the secondary averages and the star distribution are prepared
 * first, because the reviews take their scale labels and star counts from them. The customer's own
 * reviews go through the same conversion one at a time, without a distribution. Nothing here keeps
 * state, and absent text becomes an empty string.
 */
import { prefilledReviewsRatingDistribution } from '@framework/core/constants/reviews';
import { isFloatEq } from '@framework/core/utils/numbers';
import { toFiniteNumber } from '@framework/core/utils/toFiniteNumber';
import type {
  ReviewAuthorRecord,
  ReviewedProductRecord,
  ReviewListResponse,
  ReviewRecord,
  SecondaryAverageRecord,
  SecondaryRatingRecord,
} from '@framework/services/api/reviews.types';

/** The service counts a scale's points from 1, the app from 0. */
const normalizeRangeValue = (value?: number | string) => (value ? Number(value) - 1 : null);

/**
 * A key in the order without an entry is skipped, an entry that the order doesn't name is left
 * out, and with no order the result is empty.
 */
function inOrder<Entry>(entries: Partial<Record<string, Entry>> | undefined, order?: string[]) {
  return (order ?? []).map((key) => entries?.[key]).filter((entry) => entry !== undefined);
}

/**
 * Accepts a null list, and a results value that isn't an array, and gives an empty array for both.
 */
export const resultsOf = (list: ReviewListResponse | null) =>
  Array.isArray(list?.results) ? list.results : [];

export const hasReviewOf = (ownReviews: ReviewListResponse, productCode: string) =>
  productCode in (ownReviews.includes?.products ?? {});

const getSecondaryRatingsAverages = ({ review_statistics: stats }: ReviewedProductRecord) =>
  inOrder(stats?.secondary_ratings_averages, stats?.secondary_ratings_averages_order);

const prepareScale = (scale: SecondaryAverageRecord | SecondaryRatingRecord) => ({
  id: scale.id ?? '',
  title: scale.label ?? '',
  minLabel: scale.min_label ?? '',
  maxLabel: scale.max_label ?? '',
  valueRange: normalizeRangeValue(scale.value_range),
});

/**
 * Averages shift down with the scale: 3.5 on a range of 5 becomes 2.5 on a range of 4, so a
 * rounded average can index labelsList directly.
 */
const prepareProductSecondaryRatingsAverages = (average: SecondaryAverageRecord) => ({
  ...prepareScale(average),
  averageRating: normalizeRangeValue(average.average_rating),
  labelsList: average.value_label ?? [],
});

/**
 * The labels are taken from the product average with the same id, and are empty when there is
 * none.
 */
const prepareReviewSecondaryRatings = (
  rating: SecondaryRatingRecord,
  averages: SecondaryAverageRecord[],
) => ({
  ...prepareScale(rating),
  rating: normalizeRangeValue(rating.value),
  labelsList: averages.find(({ id }) => id === rating.id)?.value_label ?? [],
});

/** Always five rows, from five stars down. */
function prepareRatingDistribution({ review_statistics: stats }: ReviewedProductRecord) {
  // The rating_value may be text, so it is converted before the comparison. A missing row gives
  // undefined, and the prefilled count is used instead.
  const countOf = (rating: number) =>
    stats?.rating_distribution?.find((row) => Number(row.rating_value) === rating)?.count;
  return prefilledReviewsRatingDistribution.map(({ rating, count }) => ({
    ratingValue: rating,
    count: toFiniteNumber(countOf(rating) ?? count),
  }));
}

interface ReviewProductInfo {
  name: string;
  imageUrl: string;
}

const prepareProductInfo = (product: ReviewedProductRecord): ReviewProductInfo => ({
  name: product.name ?? '',
  imageUrl: product.image_url ?? '',
});

const prepareModeration = (record: ReviewRecord | ReviewAuthorRecord) => ({
  moderationStatus: record.moderation_status ?? '',
  lastModeratedTime: record.last_moderated_time ?? '',
});

/**
 * The || null reads a zero as absent, so an author with 0 reviews gets a null totalReviewCount.
 * The product's total in prepareProductReviewData keeps its 0.
 */
function prepareProductReviewAuthorsData(author: ReviewAuthorRecord) {
  const stats = author.review_statistics;
  return {
    id: author.id ?? '',
    userNickname: author.user_nickname ?? '',
    contributorRank: author.contributor_rank ?? '',
    submissionTime: author.submission_time ?? '',
    ...prepareModeration(author),
    totalReviewCount: author.total_review_count || null,
    reviewStatistics: stats
      ? {
          averageOverallRating: stats['average-overall_rating'] || null,
          ratingsOnlyReviewCount: stats.ratings_only_review_count || null,
          helpfulVoteCount: stats.helpful_vote_count || null,
          notHelpfulVoteCount: stats.not_helpful_vote_count || null,
          recommendedCount: stats.recommended_count || null,
          notRecommendedCount: stats.not_recommended_count || null,
          ratingDistribution: (stats.rating_distribution ?? []).map((row) => ({
            ratingValue: row.rating_value || null,
            count: row.count || null,
          })),
        }
      : null,
  };
}

type ReviewAuthorData = ReturnType<typeof prepareProductReviewAuthorsData>;

/**
 * The distribution is left out for the customer's own reviews, and totalRatingCount is then
 * undefined.
 */
function prepareCompletedProductReview(
  review: ReviewRecord,
  averages: SecondaryAverageRecord[],
  distribution?: RatingDistributionEntry[],
) {
  // The rating is made a number so that a text '4' also equals the distribution's numeric
  // ratingValue of 4. A rating of 0 becomes null and matches no row.
  const rating = toFiniteNumber(review.rating) || null;
  return {
    id: review.id ?? '',
    cid: review.cid ?? '',
    productId: review.product_id ?? '',
    authorId: review.author_id ?? '',
    sourceClient: review.source_client ?? '',
    contentLocale: review.content_locale ?? '',
    ...prepareModeration(review),
    lastModificationTime: review.last_modification_time ?? '',
    rating,
    ratingRange: review['rating-range'] || null,
    isRecommended: review.is_recommended || null,
    reviewTitle: review.title ?? '',
    reviewText: review.review_text ?? '',
    userNickname: review.user_nickname ?? '',
    totalPositiveFeedbackCount: toFiniteNumber(review.total_positive_feedback_count),
    totalNegativeFeedbackCount: toFiniteNumber(review.total_negative_feedback_count),
    /** How many of the product's reviews gave as many stars. */
    totalRatingCount: distribution?.find(({ ratingValue }) => ratingValue === rating)?.count,
    photos: (review.photos ?? []).map(({ sizes }) => sizes?.normal?.Url ?? ''),
    secondaryRatings: inOrder(review.secondary_ratings, review.secondary_ratings_order).map(
      (rating) => prepareReviewSecondaryRatings(rating, averages),
    ),
  };
}

export interface ProductReviewData {
  averageRating: number | null;
  totalReviewsCount: number | null;
  ratingDistribution: RatingDistributionEntry[];
  productInfo: ReviewProductInfo;
  reviews: CompletedProductReview[];
  authors: ReviewAuthorData[];
  secondaryRatingsAverages: SecondaryRatingAverage[];
}

export function prepareProductReviewData(
  list: ReviewListResponse,
  productCode: string,
): ProductReviewData {
  const product = list.includes?.products?.[productCode] ?? {};
  const averages = getSecondaryRatingsAverages(product);
  const ratingDistribution = prepareRatingDistribution(product);
  // The ?? keeps a product count of 0. Only a missing one falls back to the list's own total, and
  // with neither the result is null.
  const total = product.total_review_count ?? list.total_results;

  return {
    averageRating: toFiniteNumber(product.review_statistics?.['average-overall_rating']) || null,
    totalReviewsCount: total === undefined ? null : toFiniteNumber(total),
    ratingDistribution,
    productInfo: prepareProductInfo(product),
    reviews: resultsOf(list).map((review) =>
      prepareCompletedProductReview(review, averages, ratingDistribution),
    ),
    authors: Object.values(list.includes?.authors ?? {}).flatMap((author) =>
      author ? prepareProductReviewAuthorsData(author) : [],
    ),
    secondaryRatingsAverages: averages.map(prepareProductSecondaryRatingsAverages),
  };
}

/** One of the customer's own reviews, with its product. */
export function prepareProductReviewList(
  list: ReviewListResponse,
  productCode: string,
  review: ReviewRecord,
) {
  const product = list.includes?.products?.[productCode] ?? {};
  return {
    productInfo: prepareProductInfo(product),
    review: prepareCompletedProductReview(review, getSecondaryRatingsAverages(product)),
  };
}

/** The label nearest to the average. The scale's middle is named by the attribute itself. */
export function getSecondaryRatingAttributeTitle(
  average: Omit<SecondaryRatingAverage, 'minLabel' | 'maxLabel'>,
) {
  const { averageRating, valueRange, title, labelsList } = average;
  if (averageRating === null || valueRange === null) return null;
  const position = Math.round(averageRating);
  // On a range of 4, an average of 2.4 rounds to 2, and 2 / 4 is the middle, so the title is
  // returned. An average of 3.4 gives position 3 and so labelsList[3]. A range of 3 has no whole
  // middle position, so its labels are used throughout.
  return isFloatEq(position / valueRange, 0.5) ? title : (labelsList[position] ?? '');
}

/**
 * These types follow the return values of the functions above, so a change there changes them too.
 */
export type RatingDistributionEntry = ReturnType<typeof prepareRatingDistribution>[number];
export type SecondaryRatingAverage = ReturnType<typeof prepareProductSecondaryRatingsAverages>;
export type ReviewSecondaryRating = ReturnType<typeof prepareReviewSecondaryRatings>;
export type CompletedProductReview = ReturnType<typeof prepareCompletedProductReview>;
export type MyProductReviewItem = ReturnType<typeof prepareProductReviewList>;
