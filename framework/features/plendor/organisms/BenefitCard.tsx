/*
 * Renders a pressable card for one benefit, with image, category, description and, where there is
 * one, an expiry text. The card type picks both the width and the image style. While the data
 * refreshes, each part is wrapped in a loading placeholder and presses are disabled. A press
 * passes the prepared press data together with the benefit itself to the owner.
 */
import { memo, type ReactNode } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { Text } from '@framework/ui/atoms/Text';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { useExpiryText } from '../hooks/useExpiryText';
import { prepareBenefitPressData, type Benefit, type BenefitPressData } from '../model/benefits';

export interface BenefitCardProps {
  benefitItem: Benefit;
  /**
   * Each value needs a style named after it with `Image` at the end; a new type needs one too.
   */
  type: 'list' | 'carousel';
  refreshing?: boolean;
  /**
   * Pass a stable function: a new one on each render of the parent defeats the `memo` around the
   * card.
   */
  onCardPress: (pressData: BenefitPressData, benefit: Benefit) => void;
  testID?: string;
}

const CAROUSEL_WIDTH = 240;

export const BenefitCard = memo(function BenefitCard({
  benefitItem: benefit,
  type,
  refreshing,
  onCardPress,
  testID,
}: BenefitCardProps): ReactNode {
  const Image = useAtom('Image');
  const SizedLoader = useAtom('SizedLoader');
  const styles = useOrganismStyles('benefitCardStylesCreator');
  const { x5, x4 } = useTheme().spacing;
  // Half the window after taking off the gap `x4` between two cards and a margin `x5` on the outer
  // side of each. With a width of 390, a gap of 16 and margins of 20 this gives 187 - 20 = 167,
  // and 2 * 167 + 16 + 40 is 390 again. The list around the cards has to use the same spacing.
  const halfRow = (useWindowDimensions().width - x4) / 2 - x5;
  // An empty result leaves out the expiry line along with its placeholder.
  const expiry = useExpiryText(benefit);

  return (
    <Pressable
      testID={testID}
      role="button"
      disabled={refreshing}
      style={[styles.card, { width: type === 'list' ? halfRow : CAROUSEL_WIDTH }]}
      onPress={() => onCardPress(prepareBenefitPressData(benefit), benefit)}
    >
      <SizedLoader isLoading={refreshing} width="100%" initialHeight={120}>
        <Image source={{ uri: benefit.smallImage }} style={styles[`${type}Image`]} />
      </SizedLoader>
      <View style={styles.texts}>
        <SizedLoader isLoading={refreshing} width={30} initialHeight={12}>
          <Text style={styles.note}>{benefit.categoryName}</Text>
        </SizedLoader>
        <SizedLoader isLoading={refreshing} width={90} initialHeight={16}>
          <Text testID={composeTestID(testID, 'title')} style={styles.title}>
            {benefit.description}
          </Text>
        </SizedLoader>
        {!!expiry && (
          <SizedLoader isLoading={refreshing} width={130} initialHeight={12}>
            <Text style={styles.note}>{expiry}</Text>
          </SizedLoader>
        )}
      </View>
    </Pressable>
  );
});
