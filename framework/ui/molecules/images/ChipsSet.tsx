/*
 * Overlays either one discount chip or a column of tag chips on its parent. A non-zero rounded
 * discount wins, and the tags are then not drawn.
 */
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import { toSentenceCase } from '@framework/core/utils/text';

import { composeTestID } from '../../utils/composeTestID';

export interface ChipsSetProps {
  /**
   * Each tag is also its React key, so the tags must be distinct.
   */
  tags?: readonly string[];
  percentOff?: number;
  containerSpacing?: 'normal' | 'small';
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Applies to the tag chips; the discount chip ignores it.
   */
  subContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export const ChipsSet = memo(function ChipsSet({
  tags,
  percentOff,
  containerSpacing = 'normal',
  containerStyle,
  subContainerStyle,
  testID,
}: ChipsSetProps): ReactNode {
  const Chips = useAtom('Chips');
  const styles = useMoleculeStyles('chipsSetStylesCreator');
  // Rounding comes before the tests below, so 0.4 becomes 0 and the tags are shown, while 12.6 is
  // shown as 13.
  const discount = Math.round(percentOff ?? 0);

  // An empty `tags` array passes this test and gives an empty container, so callers that want
  // nothing drawn must leave `tags` out.
  if (!tags && !discount) return null;
  return (
    <View
      testID={testID}
      style={[
        styles.container,
        containerSpacing === 'normal' ? styles.normalSpacing : styles.smallSpacing,
        containerStyle,
      ]}
    >
      {discount ? (
        <View style={styles.subContainer}>
          <Chips
            type="special-discount"
            title={`–${discount}%`}
            testID={composeTestID(testID, 'discountChips')}
          />
        </View>
      ) : (
        tags?.map((tag, index) => (
          <View key={tag} style={[styles.subContainer, subContainerStyle]}>
            <Chips
              type="special-productPromo"
              title={toSentenceCase(decodeHTMLEntities(tag))}
              testID={composeTestID(testID, `chips${index + 1}`)}
            />
          </View>
        ))
      )}
    </View>
  );
});
