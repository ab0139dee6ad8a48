/*
 * Picks the review summary of the current colour, prepares it for display and takes the label for
 * how the size fits from the result.
 */
import { createSelector } from '@framework/core/store/createSelector';
import {
  getSecondaryRatingAttributeTitle,
  prepareProductReviewData,
} from '@framework/features/reviews/model/reviews';

import { entryField, selectProductDetailsCurrentProductCode } from './selectors';

export const selectProductDetailsReviewData = createSelector(
  [entryField('reviews'), selectProductDetailsCurrentProductCode],
  (summaries, code) => {
    // No code yet, a summary that has not loaded and one stored as null all lead to null.
    const summary = code && summaries[code];
    return summary ? prepareProductReviewData(summary, code) : null;
  },
);

export const selectTrueToSizeLabel = createSelector([selectProductDetailsReviewData], (data) => {
  // Reviews without this rating give no label, only null.
  const fit = data?.secondaryRatingsAverages.find(({ id }) => id === 'TrueToSize');
  return fit ? getSecondaryRatingAttributeTitle(fit) : null;
});
