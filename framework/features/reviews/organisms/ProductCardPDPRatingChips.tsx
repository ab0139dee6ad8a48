import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { composeTestID } from '@framework/ui/utils/composeTestID';

export const ProductCardPDPRatingChips = memo(function ProductCardPDPRatingChips({
  rating,
  testID,
}: {
  rating: string;
  testID?: string;
}): ReactNode {
  const Chips = useAtom('Chips');
  const styles = useOrganismStyles('productCardPDPRatingChipsStylesCreator');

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
});
