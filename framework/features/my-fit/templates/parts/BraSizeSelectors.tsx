/*
 * Draws a title over two selectors, one for the band size and one for the cup size. It keeps no
 * selection of its own: the lists, the active indexes and the press handlers all arrive through
 * one BraSizeChoice, so a press shows only once the caller passes a new index.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useTemplateStyles } from '@framework/core/registry';

import type { BraSizeChoice } from '../../hooks/size/selector';

export function BraSizeSelectors({
  title,
  ...sizes
}: BraSizeChoice & { title: string }): ReactNode {
  const Selector = useMolecule('ProductAttributeSelector');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  // The `selectors` style comes from size.styles.ts by its registered name, so a rename there must
  // be repeated here.
  const styles = useTemplateStyles('editWithSizeSelectorTemplateStylesCreator');

  return (
    <>
      <TextSectionTitle testID="textSectionTitle" title={title} />
      <View style={styles.selectors}>
        <Selector
          testID="bandSizeSelector"
          items={sizes.availableBandSizes}
          activeItemIndex={sizes.activeBandSizeIndex}
          onItemPress={sizes.selectBandSizeIndex}
          columnCount={6}
          minItemWidth={40}
          hideLessThenTwoItems={false}
        />
        <Selector
          testID="cupSizeSelector"
          items={sizes.availableCupSizes}
          activeItemIndex={sizes.activeCupSizeIndex}
          onItemPress={sizes.selectCupSizeIndex}
          minItemWidth="auto"
          hideLessThenTwoItems={false}
        />
      </View>
    </>
  );
}
