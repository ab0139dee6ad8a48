/*
 * Puts the choice of a size and the size guide into one bottom menu. The parent controls which of
 * them is seen: passing sizeGuideProduct shows the guide with its own title and a back arrow, and
 * clearing it brings the sizes back. The same props object is spread into both children, so they
 * share data but get separate test IDs.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import type { ProductDetailsModel } from '@framework/features/catalogue/model/types';
import type { BottomMenuController } from '@framework/ui/hooks/useBottomMenu';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { MeasurementProps, ProductSizeGuideProps } from '../ProductSizeGuide';
import {
  ProductAttributeSheetContent,
  type ProductAttributeSheetContentProps,
} from './ProductAttributeSheetContent';

export interface ProductAttributeSheetProps
  extends ProductAttributeSheetContentProps, MeasurementProps {
  /**
   * Spread into the menu first, so the title, the back handling and the left element set here win
   * over it.
   */
  menuProps: BottomMenuController;
  headerTitle?: string;
  /** While there is one, its size guide takes the place of the sizes. */
  sizeGuideProduct?: ProductDetailsModel | null;
  blocks?: ProductSizeGuideProps['pageBlocks'];
  /** The title above the size guide. */
  secondHeaderTitle?: string;
  /**
   * Called by the arrow and by the menu's own step back, and only while the guide is shown. The
   * guide stays until the parent clears sizeGuideProduct.
   */
  onBack?: () => void;
}

export function ProductAttributeSheet(props: ProductAttributeSheetProps): ReactNode {
  const { sizeGuideProduct, testID } = props;
  const HeaderButton = useAtom('HeaderButton');
  const BottomMenu = useMolecule('BottomMenu');
  const ProductSizeGuide = useOrganism('ProductSizeGuide');
  const styles = useOrganismStyles('productAttributeSheetStylesCreator');

  // Leaving onStepBack undefined without a guide tells the menu that there is no inner step to
  // return from.
  return (
    <BottomMenu
      {...props.menuProps}
      testID={testID}
      headerTitle={sizeGuideProduct ? props.secondHeaderTitle : props.headerTitle}
      onStepBack={sizeGuideProduct ? props.onBack : undefined}
      leftElement={
        sizeGuideProduct && (
          <HeaderButton
            testID={composeTestID(testID, 'backButton')}
            name="Arrow Left"
            onPress={props.onBack}
          />
        )
      }
    >
      {sizeGuideProduct && (
        <ProductSizeGuide
          {...props}
          testID={composeTestID(testID, 'sizeGuide')}
          sizeGuideProduct={sizeGuideProduct}
          pageBlocks={props.blocks}
        />
      )}
      {/* Stays mounted under the size guide, because it holds the size that the shopper has chosen. */}
      <View style={sizeGuideProduct && styles.hidden}>
        <ProductAttributeSheetContent {...props} testID={composeTestID(testID, 'content')} />
      </View>
    </BottomMenu>
  );
}
