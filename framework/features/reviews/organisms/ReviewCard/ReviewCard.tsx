import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { prepareProductRating } from '@framework/features/catalogue/model/cards';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { CompletedProductReview } from '../../model/reviews';
import { ReviewCardContent } from './ReviewCardContent';
import { ReviewCardFeedback, type ReviewCardFeedbackProps } from './ReviewCardFeedback';

interface ReviewCardProps extends ReviewCardFeedbackProps {
  authorName?: string;
  date?: string;
  onFullContentToggle: (isExpanded: boolean, review: CompletedProductReview) => void;
}

export const ReviewCard = memo(function ReviewCard({
  authorName,
  date,
  onFullContentToggle,
  ...props
}: ReviewCardProps): ReactNode {
  const { review, testID } = props;
  const Ratings = useAtom('Ratings');
  const ImageCarousel = useMolecule('ImageCarousel');
  const ScaleLinear = useMolecule('ScaleLinear');
  const styles = useOrganismStyles('reviewCardStyleCreator');
  const id = (part: string) => composeTestID(testID, part);

  return (
    <View testID={testID} style={styles.container}>
      <View testID={id('ratingRow')} style={styles.row}>
        <Text testID={id('ratingValue')} style={styles.rating}>
          {prepareProductRating(review.rating)}
        </Text>
        <Ratings testID={id('ratingIndicator')} value={review.rating ?? 0} disabled />
        {!!review.totalRatingCount && (
          <Text
            testID={id('totalRatingCount')}
            style={styles.ratingCount}
          >{`(${review.totalRatingCount})`}</Text>
        )}
      </View>
      {!!(authorName || date) && (
        <View style={styles.row}>
          <Text testID={id('authorName')} style={styles.text}>
            {authorName}
          </Text>
          <View style={styles.atEnd}>
            <Text testID={id('date')} style={styles.note}>
              {date}
            </Text>
          </View>
        </View>
      )}
      <Text testID={id('title')} style={styles.title}>
        {review.reviewTitle}
      </Text>
      <ReviewCardContent
        testID={id('content')}
        content={review.reviewText}
        onFullContentToggle={(isExpanded) => onFullContentToggle(isExpanded, review)}
      />
      {review.secondaryRatings.map((scale) => (
        <ScaleLinear
          key={scale.id}
          testID={id('attributeRatingScale')}
          title={scale.title}
          value={scale.rating}
          maxValue={scale.valueRange}
          steps={scale.labelsList}
        />
      ))}
      {review.photos.length > 0 && (
        <ImageCarousel testID={id('photosCarousel')} size="S" items={review.photos} />
      )}
      {props.onReportPress && <ReviewCardFeedback {...props} />}
    </View>
  );
});
