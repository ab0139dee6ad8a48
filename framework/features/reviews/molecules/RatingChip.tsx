/*
 * Draws a rating as a chip inside a wrapper that the caller positions. The two product card
 * organisms share this markup and differ only in the styles they hand in.
 */
import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

import { useAtom } from '@framework/core/registry';
import { composeTestID } from '@framework/ui/utils/composeTestID';

export interface RatingChipProps {
  rating: string;
  testID?: string;
}

/**
 * `container` is required because it places the chip; `chip` may be left out, and the Chips atom
 * then gets no wrapper style.
 */
export function RatingChip({
  rating,
  styles,
  testID,
}: RatingChipProps & { styles: { container: ViewStyle; chip?: ViewStyle } }): ReactNode {
  const Chips = useAtom('Chips');

  return (
    <View testID={testID} style={styles.container}>
      <Chips
        testID={composeTestID(testID, 'ratingChips')}
        type="special-ratings"
        title={rating}
        iconName="Rating Filled"
        wrapperStyle={styles.chip}
      />
    </View>
  );
}
