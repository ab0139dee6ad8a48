/*
 * Draws a row for each rating value, with a bar as long as that rating's share of `maxValue`.
 * ReviewSummaryCard passes the total number of reviews as the maximum, so the bars show shares of
 * the whole and are not stretched to the largest row.
 */
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useMoleculeStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { RatingDistributionEntry } from '../model/reviews';
import { percentOf } from './percentOf';

interface StarDistributionScaleProps {
  /**
   * Drawn in the order given. `ratingValue` is the React key, so it must not repeat.
   */
  rows: readonly RatingDistributionEntry[];
  /**
   * The count that fills a bar completely: with 48, a count of 12 gives a width of 25%. At 0 the
   * bars have no width.
   */
  maxValue: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * `accessible` on the row makes it a single element for screen readers, so the star label and its
 * count are read together.
 */
export const StarDistributionScale = memo(function StarDistributionScale({
  rows,
  maxValue,
  style,
  testID,
}: StarDistributionScaleProps): ReactNode {
  const { t } = useLocale();
  const styles = useMoleculeStyles('starDistributionScaleStylesCreator');

  return (
    <View testID={testID} style={[styles.container, style]}>
      {rows.map(({ ratingValue, count }) => (
        <View key={ratingValue} accessible style={styles.row}>
          <Text testID={composeTestID(testID, 'starsCount')} style={styles.stars}>
            {t('productReview.starsCount', { count: ratingValue })}
          </Text>
          <View style={styles.scale}>
            <View style={styles.line} />
            <View
              testID={composeTestID(testID, 'progressLine')}
              style={[styles.bar, { width: `${percentOf(count, maxValue)}%` }]}
            />
          </View>
          <Text
            testID={composeTestID(testID, 'votesCount')}
            style={styles.count}
          >{`(${count})`}</Text>
        </View>
      ))}
    </View>
  );
});
