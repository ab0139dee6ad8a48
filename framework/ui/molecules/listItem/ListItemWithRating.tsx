/*
 * Renders a row with up to five stars and the number of reviews, both read from the item and
 * converted to numbers. `renderStar` chooses a filled, half or empty icon for each position from 0
 * to 4. Without a rating above zero the stars are left out, and without reviews a translated
 * prompt takes the place of the count.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import { Text } from '../../atoms/Text';
import { composeTestID } from '../../utils/composeTestID';
import { memoGeneric } from '../../utils/memoGeneric';
import { BaseListItem } from './BaseListItem';
import { readField } from './itemFields';
import type { BaseListItemProps } from './types';

/** The item carries `rating`, from 0 to 5, and the number of `reviews`. */
export type ListItemWithRatingProps<Item> = Pick<
  BaseListItemProps<Item>,
  | 'item'
  | 'onPress'
  | 'title'
  | 'subtitle'
  | 'titleLabel'
  | 'testID'
  | 'renderRightElement'
  | 'renderLeftElement'
  | 'titleStyle'
  | 'outlineType'
  | 'withDivider'
>;

const STARS = 5;

export const ListItemWithRating = memoGeneric(function ListItemWithRating<Item>(
  row: ListItemWithRatingProps<Item>,
): ReactNode {
  const Icon = useAtom('Icon');
  const styles = useMoleculeStyles('listItemWithRatingStylesCreator');
  const { t, isRTL } = useLocale();
  // Only the upper end is limited, so 7 counts as 5. A value that is not a number becomes NaN,
  // which `Math.min` passes on; `rating > 0` is then false and no stars are drawn.
  const rating = Math.min(Number(readField(row.item, 'rating')), STARS);
  // Zero and NaN are both falsy, so an unreadable count leads to the prompt and not to `(NaN)`.
  const reviews = Number(readField(row.item, 'reviews'));

  // `fill` is what remains of the rating at this star. For 3.5, positions 0 to 2 give 3.5, 2.5 and
  // 1.5 and are filled, position 3 gives 0.5 and is half, and position 4 gives -0.5 and is empty.
  // A rating of 3.4 leaves 0.4 at position 3, which is also empty.
  function renderStar(position: number) {
    const fill = rating - position;
    if (fill >= 1)
      return (
        <Icon
          key={position}
          name="Rating Filled"
          size={13}
          style={styles.ratingMargin}
          testID={composeTestID(row.testID, 'filledStar')}
        />
      );
    if (fill < 0.5)
      return (
        <Icon
          key={position}
          name="Rating"
          size={12}
          testID={composeTestID(row.testID, 'unfilledStar')}
        />
      );
    // What is left is a fill from 0.5 up to but not including 1. The half star has a direction, so
    // it is mirrored in right-to-left layouts. In the last position it drops its end margin.
    return (
      <Icon
        key={position}
        name="Rating Half"
        size={13}
        style={[position < STARS - 1 && styles.ratingMargin, isRTL && styles.rtlArrow]}
        testID={composeTestID(row.testID, 'halfStar')}
      />
    );
  }

  return (
    <BaseListItem {...row}>
      <View testID={composeTestID(row.testID, 'rating')} style={styles.container}>
        {rating > 0 && Array.from({ length: STARS }, (_, position) => renderStar(position))}
        <Text style={reviews ? styles.reviews : styles.noReviews}>
          {reviews ? `(${reviews})` : t('products.writeReview')}
        </Text>
      </View>
    </BaseListItem>
  );
});
