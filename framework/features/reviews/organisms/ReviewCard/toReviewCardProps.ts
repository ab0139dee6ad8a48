/*
 * Turns a review and the shopper's own votes into the data props of ReviewCard, leaving the
 * handlers to the caller.
 */
import type { CompletedProductReview } from '../../model/reviews';
import type { VotedReview } from '../../model/types';

/**
 * An own vote raises only the count of its side, and only if the list lags behind: a positive vote
 * confirmed with 5 shows 5 while the list says 4, and 6 once the list says 6. Without a vote for
 * this review, both counts come from the list.
 */
export function toReviewCardProps(review: CompletedProductReview, ownVotes: VotedReview[] = []) {
  const own = ownVotes.find(({ reviewId }) => reviewId === review.id);
  // The list may not count the shopper's own vote yet.
  const countOf = (vote: string, listed: number) =>
    own?.vote === vote ? Math.max(own.feedbacksCount, listed) : listed;

  return {
    item: review,
    reviewId: review.id,
    ratingValue: review.rating,
    totalRatingCount: review.totalRatingCount,
    title: review.reviewTitle,
    content: review.reviewText,
    productAttributeRatings: review.secondaryRatings,
    photos: review.photos,
    selectedRatingOption: own?.vote,
    positiveRatingsCount: countOf('positive', review.totalPositiveFeedbackCount),
    negativeRatingsCount: countOf('negative', review.totalNegativeFeedbackCount),
  };
}
