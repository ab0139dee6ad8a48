/*
 * Offers a positive and a negative vote on a review with their counts, and beside them a report
 * link or a note that the review is already reported. It keeps no state of its own: a press calls
 * the caller's handler with the review's id, and the chips change when new props arrive.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { CompletedProductReview } from '../../model/reviews';

export interface ReviewCardFeedbackProps {
  item: CompletedProductReview;
  reviewId: string;
  /**
   * Shown as given. `toReviewCardProps` has already allowed for the shopper's own vote in both
   * counts.
   */
  positiveRatingsCount: number;
  negativeRatingsCount: number;
  /** The shopper's own vote, after which neither chip reacts. */
  selectedRatingOption?: string;
  /**
   * Replaces the link with plain text, so a reported review can't be reported again from the card.
   */
  isReviewReported?: boolean;
  /**
   * Without a handler the chip is still drawn, but pressing it does nothing.
   */
  onRatePositivePress?: (reviewId: string) => void;
  onRateNegativePress?: (reviewId: string) => void;
  /** Without it the card has neither votes nor a report link. */
  onReportPress?: (reviewId: string, item: CompletedProductReview) => void;
  testID?: string;
}

export function ReviewCardFeedback({
  reviewId,
  selectedRatingOption,
  testID,
  ...props
}: ReviewCardFeedbackProps): ReactNode {
  const { t } = useLocale();
  const Chips = useAtom('Chips');
  const Hyperlink = useAtom('Hyperlink');
  const styles = useOrganismStyles('reviewCardStyleCreator');

  // `vote` is compared with `selectedRatingOption`, so its spelling must match the lower-case
  // votes held in `VotedReview`. `label` picks the translation, `yes` giving `yesButtonLabel`, and
  // `part` the test ID. `as const` keeps these as literal types, so the translation key built from
  // `label` doesn't widen to a plain string. Once a vote is set, the press handler of both chips
  // stops at its first check, whichever side was chosen.
  const sides = [
    {
      vote: 'positive',
      label: 'yes',
      part: 'ratePositiveButton',
      ratingsCount: props.positiveRatingsCount,
      onPress: props.onRatePositivePress,
    },
    {
      vote: 'negative',
      label: 'no',
      part: 'rateNegativeButton',
      ratingsCount: props.negativeRatingsCount,
      onPress: props.onRateNegativePress,
    },
  ] as const;

  return (
    <View style={styles.feedback}>
      <Text style={styles.text}>{t('productReview.reviewCard.rateButtonsLabel')}</Text>
      <View style={styles.row}>
        {sides.map(({ vote, label, part, ratingsCount, onPress }) => (
          <Chips
            key={vote}
            testID={composeTestID(testID, part)}
            type="action"
            size="M"
            title={t(`productReview.reviewCard.${label}ButtonLabel`, { ratingsCount })}
            isSelected={selectedRatingOption === vote}
            onPress={() => !selectedRatingOption && onPress?.(reviewId)}
          />
        ))}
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
              onPress={() => props.onReportPress?.(reviewId, props.item)}
            />
          )}
        </View>
      </View>
    </View>
  );
}
