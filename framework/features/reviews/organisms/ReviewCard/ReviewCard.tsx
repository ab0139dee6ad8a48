/*
 * Puts a review together from its header, title, folding text, attribute scales, photos and
 * feedback. The header and the feedback get the card's props by spreading, while the content gets
 * only what it needs. Most of the data comes ready from `toReviewCardProps`, and the handlers from
 * whoever renders the card.
 */
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useMolecule, useOrganismStyles } from '@framework/core/registry';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { CompletedProductReview, ReviewSecondaryRating } from '../../model/reviews';
import { ReviewCardContent } from './ReviewCardContent';
import { ReviewCardFeedback, type ReviewCardFeedbackProps } from './ReviewCardFeedback';
import { ReviewCardHeader, type ReviewCardHeaderProps } from './ReviewCardHeader';

/**
 * Extends the props of both parts because they are spread into them: a prop added to either part
 * can be passed to the card with no forwarding code.
 */
interface ReviewCardProps extends ReviewCardHeaderProps, ReviewCardFeedbackProps {
  title: string;
  content: string;
  /**
   * An empty list draws no scales. The ids serve as React keys, so they must differ within a
   * review.
   */
  productAttributeRatings: readonly ReviewSecondaryRating[];
  /**
   * When empty, the carousel is left out.
   */
  photos: readonly string[];
  onPhotoPress?: (index: number) => void;
  /**
   * `isExpanded` is the state after the press. The card adds the review's id and the item, which
   * the content part does not know.
   */
  onFullContentToggle?: (
    isExpanded: boolean,
    reviewId: string,
    item: CompletedProductReview,
  ) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * `memo` helps only while props keep their identity; a handler or a `photos` array created on each
 * parent render defeats it.
 */
export const ReviewCard = memo(function ReviewCard(props: ReviewCardProps): ReactNode {
  const { item, reviewId, photos, testID } = props;
  const ImageCarousel = useMolecule('ImageCarousel');
  const ScaleLinear = useMolecule('ScaleLinear');
  const styles = useOrganismStyles('reviewCardStyleCreator');
  // The scales all share the `attributeRatingScale` part, so a test has to tell them apart by
  // order or title.
  const id = (part: string) => composeTestID(testID, part);

  return (
    <View testID={testID} style={[styles.container, props.style]}>
      <ReviewCardHeader {...props} />
      <Text testID={id('title')} style={styles.title}>
        {props.title}
      </Text>
      <ReviewCardContent
        testID={id('content')}
        content={props.content}
        onFullContentToggle={(isExpanded) =>
          props.onFullContentToggle?.(isExpanded, reviewId, item)
        }
      />
      {props.productAttributeRatings.map((scale) => (
        <ScaleLinear
          key={scale.id}
          testID={id('attributeRatingScale')}
          title={scale.title}
          value={scale.rating}
          maxValue={scale.valueRange}
          steps={scale.labelsList}
        />
      ))}
      {photos.length > 0 && (
        <ImageCarousel
          testID={id('photosCarousel')}
          size="S"
          items={photos}
          onItemPress={props.onPhotoPress}
        />
      )}
      {props.onReportPress && <ReviewCardFeedback {...props} />}
    </View>
  );
});
