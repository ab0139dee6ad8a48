/*
 * Sums up a product's reviews: the average with its stars, the distribution over the star ratings,
 * the averages of the secondary ratings, and the total beside a link to sort and filter. The
 * figures arrive ready in the props, and the card only lays them out. The total is used three
 * times, in the line under the stars, as the full length of the distribution bars and in the
 * closing heading.
 */
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { prepareProductRating } from '@framework/features/catalogue/model/cards';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { RatingDistributionEntry, SecondaryRatingAverage } from '../model/reviews';

interface ReviewSummaryCardProps {
  /**
   * Null draws the stars at 0; the text above them is left to `prepareProductRating`.
   */
  ratingValue: number | null;
  /**
   * Should cover the same reviews as `ratingDistribution`, whose bars are measured against it:
   * with 40 reviews, 10 of one rating fill a quarter. A count above the total is cut off at the
   * full width.
   */
  totalReviewsCount: number;
  ratingDistribution: readonly RatingDistributionEntry[];
  /**
   * Each entry becomes a scale running to its own `valueRange`, so averages over different ranges
   * can stand side by side. An empty list draws none.
   */
  secondaryRatingAverages: readonly SecondaryRatingAverage[];
  onSortAndFilterPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * `totalReviewsCount` is renamed to `count` because the translations take it as a parameter of
 * that name.
 */
export const ReviewSummaryCard = memo(function ReviewSummaryCard({
  ratingValue,
  totalReviewsCount: count,
  style,
  testID,
  ...props
}: ReviewSummaryCardProps): ReactNode {
  const { t } = useLocale();
  const Hyperlink = useAtom('Hyperlink');
  const Ratings = useAtom('Ratings');
  // This molecule and the next are found in the registry by name, so renaming either there means
  // changing the string here.
  const ScaleLinear = useMolecule('ScaleLinear');
  const StarDistributionScale = useMolecule('StarDistributionScale');
  const styles = useOrganismStyles('reviewSummaryCardStyleCreator');
  // The secondary scales share one part name, so tests have to tell them apart by order or title.
  const id = (part: string) => composeTestID(testID, part);

  return (
    <View testID={testID} style={[styles.container, style]}>
      <View testID={id('ratingRow')} style={styles.rating}>
        <Text testID={id('ratingValue')} style={styles.average}>
          {prepareProductRating(ratingValue)}
        </Text>
        <Ratings testID={id('ratingIndicator')} value={ratingValue ?? 0} disabled />
        <Text testID={id('ratingComment')} style={styles.comment}>
          {t('productReview.summaryCard.basedOnReviews', { count })}
        </Text>
      </View>
      <StarDistributionScale
        testID={id('distribution')}
        rows={props.ratingDistribution}
        maxValue={count}
      />
      {props.secondaryRatingAverages.map((average) => (
        <ScaleLinear
          key={average.id}
          testID={id('secondaryRatingsAverages')}
          title={average.title}
          value={average.averageRating}
          maxValue={average.valueRange}
          steps={average.labelsList}
        />
      ))}
      <View testID={id('finalInfoBlock')} style={styles.finalRow}>
        <Text role="heading" style={styles.count}>
          {t('productReview.reviewsCount', { count })}
        </Text>
        <Hyperlink
          testID={id('filterAndSortButton')}
          size="S"
          text={t('productReview.summaryCard.filterAndSort')}
          onPress={props.onSortAndFilterPress}
        />
      </View>
    </View>
  );
});
