/*
 * Shows a product preview in a bottom menu and switches it between the normal content and one
 * zoomed picture. The only state is the index of that picture: the content sets it, and the
 * header's back button and the menu's step back clear it. Loading and errors are left to the
 * suspense view, and the content is created only once there is product data. All choices of colour
 * and size stay with the caller and pass through.
 */
import { useLayoutEffect, useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { ProductPreviewLogic } from '../../hooks/useProductPreviewLogic';
import { useScaledHeight } from '../../shared/sheetSizes';
import { ProductPreviewSheetContent, type PreviewChoices } from './ProductPreviewSheetContent';

/**
 * This limit is scaled by `useScaledHeight` before use, while the placeholder's height is not.
 */
const MAX_HEIGHT = 659;
const PLACEHOLDER_HEIGHT = 500;

export type ProductPreviewSheetProps = PreviewChoices &
  Pick<
    ProductPreviewLogic,
    'productData' | 'isLoading' | 'error' | 'onTryAgainPress' | 'menuProps'
  >;

export function ProductPreviewSheet({
  productData,
  isLoading,
  error,
  onTryAgainPress,
  menuProps,
  ...choices
}: ProductPreviewSheetProps): ReactNode {
  const { currentProductCode, testID } = choices;
  const HeaderButton = useAtom('HeaderButton');
  const BottomMenu = useMolecule('BottomMenu');
  const SuspenseView = useOrganism('SuspenseView');
  const styles = useOrganismStyles('productPreviewSheetStylesCreator');
  const maxHeight = useScaledHeight(MAX_HEIGHT);

  const [zoomedIndex, setZoomedIndex] = useState<number | null>(null);
  // The index refers to the pictures of one product, so a change of product closes the zoom. A
  // layout effect does this before the screen is painted, whereas a plain effect could let the new
  // product flash up zoomed.
  useLayoutEffect(() => setZoomedIndex(null), [currentProductCode]);

  // Loading and error views get a fixed height, as there is no content yet to give one. The
  // minimum keeps it within the limit: a scaled limit of 450 gives 450, and one of 659 gives 500.
  // Afterwards the content sets its own height up to the limit.
  const placeholderHeight = Math.min(maxHeight, PLACEHOLDER_HEIGHT);
  return (
    <BottomMenu
      {...menuProps}
      testID={testID}
      headerTitle={productData?.name ?? ''}
      menuHeaderTitleStyle={styles.title}
      onStepBack={zoomedIndex === null ? undefined : () => setZoomedIndex(null)}
      unsafe_dynamicContentHeightFix
      leftElement={
        zoomedIndex !== null && (
          <HeaderButton
            testID={composeTestID(testID, 'backButton')}
            name="Arrow Left"
            onPress={() => setZoomedIndex(null)}
          />
        )
      }
    >
      <View style={{ maxHeight, height: isLoading || error ? placeholderHeight : undefined }}>
        <SuspenseView
          testID={composeTestID(testID, 'suspenseView')}
          loading={isLoading}
          error={error}
          onTryAgainPress={onTryAgainPress}
        >
          {productData && (
            <ProductPreviewSheetContent
              {...choices}
              product={productData}
              zoomedIndex={zoomedIndex}
              onZoom={setZoomedIndex}
            />
          )}
        </SuspenseView>
      </View>
    </BottomMenu>
  );
}
