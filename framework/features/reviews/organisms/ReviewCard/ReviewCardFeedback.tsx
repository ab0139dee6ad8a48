import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { CompletedProductReview } from '../../model/reviews';
import type { VotedReview } from '../../model/types';

export interface ReviewCardFeedbackProps {
  review: CompletedProductReview;
  ownVote?: VotedReview;
  isReviewReported?: boolean;
  onRatePositivePress?: (reviewId: string) => void;
  onRateNegativePress?: (reviewId: string) => void;
  /** Without it the card has neither votes nor a report link. */
  onReportPress?: (review: CompletedProductReview) => void;
  testID?: string;
}

export function ReviewCardFeedback({
  review,
  ownVote,
  testID,
  ...props
}: ReviewCardFeedbackProps): ReactNode {
  const { t } = useLocale();
  const Chips = useAtom('Chips');
  const Hyperlink = useAtom('Hyperlink');
  const styles = useOrganismStyles('reviewCardStyleCreator');

  const sides = [
    {
      vote: 'positive',
      label: 'yes',
      part: 'ratePositiveButton',
      count: review.totalPositiveFeedbackCount,
      onPress: props.onRatePositivePress,
    },
    {
      vote: 'negative',
      label: 'no',
      part: 'rateNegativeButton',
      count: review.totalNegativeFeedbackCount,
      onPress: props.onRateNegativePress,
    },
  ] as const;

  return (
    <View style={styles.feedback}>
      <Text style={styles.text}>{t('productReview.reviewCard.rateButtonsLabel')}</Text>
      <View style={styles.row}>
        {sides.map(({ vote, label, part, count, onPress }) => {
          const isSelected = ownVote?.vote === vote;
          // The list may not count her own vote yet.
          const ratingsCount = isSelected ? Math.max(ownVote.feedbacksCount, count) : count;
          return (
            <Chips
              key={vote}
              testID={composeTestID(testID, part)}
              type="action"
              size="M"
              title={t(`productReview.reviewCard.${label}ButtonLabel`, { ratingsCount })}
              isSelected={isSelected}
              onPress={() => !ownVote?.vote && onPress?.(review.id)}
            />
          );
        })}
        <View style={styles.atEnd}>
          {props.isReviewReported ? (
            <Text testID={composeTestID(testID, 'reportedLabel')} style={styles.note}>
              {t('productReview.reviewCard.reportedButtonLabel')}
            </Text>
          ) : (
            <Hyperlink
              testID={composeTestID(testID, 'reportButton')}
              size="S"
              text={t('productReview.reviewCard.reportButtonLabel')}
              onPress={() => props.onReportPress?.(review)}
            />
          )}
        </View>
      </View>
    </View>
  );
}
