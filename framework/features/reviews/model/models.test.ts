/*
 * Checks how the service's review lists and form descriptions become the app's data, above all
 * when parts are absent or arrive as text. The cases call the preparing functions directly with
 * small literal records, so no store or network is involved.
 */
import type { ReviewListResponse } from '@framework/services/api/reviews.types';

import { prepareProductReviewStepNames, prepareSubmitProductReviewConfig } from './form';
import { getSecondaryRatingAttributeTitle, prepareProductReviewData } from './reviews';

// With a valueRange of 4 the middle is position 2, as 2 / 4 is 0.5, so the title is read there.
// Averages are rounded first: 3.4 and 2.5 both become 3, which is label d.
test.each([
  [2, 'Fit'],
  [0, 'a'],
  [3.4, 'd'],
  [2.5, 'd'],
  [null, null],
])('an average of %s on a five-point scale reads %s', (averageRating, label) => {
  const average = { id: '', title: 'Fit', valueRange: 4, labelsList: ['a', 'b', 'c', 'd', 'e'] };
  expect(getSecondaryRatingAttributeTitle({ ...average, averageRating })).toBe(label);
});

test('a list without its product, or with a scale that has no entry, still shows', () => {
  const review = {
    rating: 3,
    secondary_ratings: { fit: { id: 'fit', value: 1, value_range: 5 } },
    secondary_ratings_order: ['gone', 'fit'],
  };
  // No product A is included, so the total comes from total_results and the five rows come from
  // the prefilled distribution.
  const data = prepareProductReviewData({ results: [review], total_results: 7 }, 'A');

  expect(data).toMatchObject({ averageRating: null, totalReviewsCount: 7 });
  expect(data.ratingDistribution.map(({ ratingValue }) => ratingValue)).toEqual([5, 4, 3, 2, 1]);
  // The order names gone, which has no entry and is skipped. The value 1 and the range 5 shift
  // down to 0 and 4.
  expect(data.reviews[0]?.secondaryRatings).toMatchObject([{ rating: 0, valueRange: 4 }]);
});

test.each(['number', 'text'])('ratings and counts may each be a %s', (type) => {
  const product = {
    total_review_count: 0,
    review_statistics: {
      'average-overall_rating': 4.5,
      rating_distribution: [{ rating_value: 4, count: 2 }],
    },
  };
  const results = [{ rating: 4, total_positive_feedback_count: 3 }];
  // The reviver turns each number into a string for the text run, so one fixture covers both
  // forms.
  const list: ReviewListResponse = JSON.parse(
    JSON.stringify({ results, includes: { products: { A: product } } }),
    (_, value) => (type === 'text' && typeof value === 'number' ? String(value) : value),
  );
  const data = prepareProductReviewData(list, 'A');

  // A count of 0 is kept as 0 rather than read as absent.
  expect(data).toMatchObject({ averageRating: 4.5, totalReviewsCount: 0 });
  expect(data.ratingDistribution[1]).toEqual({ ratingValue: 4, count: 2 });
  expect(data.reviews).toMatchObject([
    { rating: 4, totalRatingCount: 2, totalPositiveFeedbackCount: 3 },
  ]);
});

// The field rating_fit feeds the secondaryRating step and contextdatavalue_age feeds the
// questionnaire. Hiding the one question of a step removes the step.
test.each([
  [[], 6],
  [['fit'], 5],
  [['fit', 'age'], 4],
])('a form that hides %j takes %i steps', (hidden, steps) => {
  const config = prepareSubmitProductReviewConfig({
    write_review_form: {
      rating: {},
      rating_fit: { '#id': 'fit' },
      contextdatavalue_age: { '#id': 'age' },
    },
    hide_fields_write_review: hidden,
  });
  expect(prepareProductReviewStepNames(config)).toHaveLength(steps);
});

test('an author without statistics, and a form without its boxes, take their defaults', () => {
  const authors = { a: { id: 'a' }, b: { review_statistics: { 'average-overall_rating': 4.5 } } };
  expect(prepareProductReviewData({ includes: { authors } }, 'A').authors).toMatchObject([
    { id: 'a', totalReviewCount: null, reviewStatistics: null },
    { id: '', reviewStatistics: { averageOverallRating: 4.5, ratingDistribution: [] } },
  ]);

  expect(prepareSubmitProductReviewConfig({})).toMatchObject({
    isRecommended: null,
    settings: { sendEmailAlertWhenPublished: { id: '', value: null } },
  });
});
