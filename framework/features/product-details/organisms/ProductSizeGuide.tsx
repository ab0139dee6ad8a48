/*
 * Renders a scrollable size guide: a card of the product without its actions, an optional switcher
 * between measurement units, and blocks of page content. The selected unit belongs to the caller,
 * which is told of a press and is expected to pass back the new index. This component does not
 * choose or convert the blocks by unit; it renders whatever it is given.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import type { ProductDetailsModel } from '@framework/features/catalogue/model/types';
import type { ConfigurablePageBlock } from '@framework/features/content/model/blocks';
import { DynamicBlockRenderer } from '@framework/features/content/shared/DynamicBlockRenderer';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { useProductAttributeSheetContentHeight } from '../shared/sheetSizes';

export interface MeasurementProps {
  /**
   * The switcher depends on this flag alone, not on how many units there are.
   */
  showMeasurementSwitcher?: boolean;
  measureUnits?: string[];
  /**
   * Counts from 0 and falls back to the first unit. It is also part of each block's key.
   */
  currentMeasurementSwitcherIndex?: number;
  onMeasureUnitsIndexChange?: (index: number) => void;
}

export interface ProductSizeGuideProps extends MeasurementProps {
  sizeGuideProduct: ProductDetailsModel;
  /**
   * While this is undefined, the product card and the switcher are still shown, just with no
   * blocks below them.
   */
  pageBlocks?: ConfigurablePageBlock[];
  testID?: string;
}

/**
 * The unit's index in the block keys makes a switch of unit mount every block afresh, so no state
 * inside a block survives from the other unit. A block at place `a` goes from key `0-a` to `1-a`.
 * Within one unit the places must differ, or React would meet duplicate keys.
 */
export function ProductSizeGuide({
  sizeGuideProduct,
  pageBlocks,
  showMeasurementSwitcher,
  measureUnits = [],
  currentMeasurementSwitcherIndex = 0,
  onMeasureUnitsIndexChange,
  testID,
}: ProductSizeGuideProps): ReactNode {
  const { t } = useLocale();
  const SegmentedControls = useMolecule('SegmentedControls');
  const ProductCardFavourites = useOrganism('ProductCardFavourites');
  const styles = useOrganismStyles('productSizeGuideStylesCreator');
  // The sheet's shared height hook sizes the scroll view itself, while the padding from the styles
  // applies to the content inside it.
  const { contentWrapperStyle } = useProductAttributeSheetContentHeight();

  return (
    <ScrollView
      testID={testID}
      style={contentWrapperStyle}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
    >
      <ProductCardFavourites
        testID={composeTestID(testID, 'productCard')}
        product={sizeGuideProduct}
        withActions={false}
      />
      {showMeasurementSwitcher && (
        <View style={styles.switcher}>
          <Text style={styles.switcherTitle}>{t('products.showMeasurementInTitle')}</Text>
          <SegmentedControls
            testID={composeTestID(testID, 'measureUnits')}
            items={measureUnits}
            selectedIndex={currentMeasurementSwitcherIndex}
            onSelectSegment={onMeasureUnitsIndexChange}
            showCornerRadius
            containerStyles={styles.segments}
          />
        </View>
      )}
      {pageBlocks?.map((block, index) => (
        <DynamicBlockRenderer
          key={`${currentMeasurementSwitcherIndex}-${block.place}`}
          block={block}
          index={index}
        />
      ))}
    </ScrollView>
  );
}
