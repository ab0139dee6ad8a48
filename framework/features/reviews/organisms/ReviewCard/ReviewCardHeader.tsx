/*
 * Draws the top of a review card: the rating with its stars, count and menu button, then the
 * author and date, then the product's colour and size. The second and third rows disappear when
 * their data is missing. The result is a fragment, so the rows become direct children of the
 * ReviewCard container and are spaced by its gap.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { prepareProductRating } from '@framework/features/catalogue/model/cards';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

/**
 * Extends the touch area by 20 on each side, so a target 24 wide reacts across 64.
 */
const MENU_HIT_SLOP = { top: 20, bottom: 20, left: 20, right: 20 };

export interface ReviewCardHeaderProps {
  /**
   * Null draws the stars at 0, while the text beside them is whatever `prepareProductRating` makes
   * of null.
   */
  ratingValue: number | null;
  ratingOptions?: { range?: number };
  /**
   * Zero hides the count just as a missing value does.
   */
  totalRatingCount?: number;
  /**
   * Either the author or the date is enough to show their row. With a date alone the author's text
   * is empty, and the date still stands at the end.
   */
  authorName?: string;
  date?: string;
  /**
   * Needs `productSize` as well: one translated phrase takes both, so with only one of them the
   * row is left out.
   */
  productColor?: string;
  productSize?: string;
  /**
   * Left out, no menu button is drawn.
   */
  onMenuPress?: () => void;
  testID?: string;
}

/**
 * The `!!` in the conditions matters: `totalRatingCount && …` would yield a bare 0, and React
 * Native raises an error for a number rendered outside a Text.
 */
export function ReviewCardHeader(props: ReviewCardHeaderProps): ReactNode {
  const { ratingValue, totalRatingCount, authorName, date, productColor, productSize } = props;
  const { t } = useLocale();
  const ButtonIcon = useAtom('ButtonIcon');
  const Ratings = useAtom('Ratings');
  const styles = useOrganismStyles('reviewCardStyleCreator');
  const id = (part: string) => composeTestID(props.testID, part);

  return (
    <>
      <View testID={id('ratingRow')} style={styles.row}>
        <Text testID={id('ratingValue')} style={styles.rating}>
          {prepareProductRating(ratingValue)}
        </Text>
        <Ratings
          testID={id('ratingIndicator')}
          value={ratingValue ?? 0}
          range={props.ratingOptions?.range}
          disabled
        />
        {!!totalRatingCount && (
          <Text testID={id('totalRatingCount')} style={styles.ratingCount}>
            ({totalRatingCount})
          </Text>
        )}
        {props.onMenuPress && (
          <ButtonIcon
            testID={id('menuButton')}
            icon="More Vertical"
            iconSize={24}
            hitSlop={MENU_HIT_SLOP}
            style={styles.atEnd}
            onPress={props.onMenuPress}
          />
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
      {!!productColor && !!productSize && (
        <Text testID={id('productAttributes')} style={styles.note}>
          {t('productReview.reviewCard.productAttributes', {
            color: productColor,
            size: productSize,
          })}
        </Text>
      )}
    </>
  );
}
