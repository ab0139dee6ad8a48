/*
 * Shows the bottom sheet in which a shopper picks the colour and size of a bag item, with the size
 * guide opening inside the same sheet. VariantSheet keeps the sheet's position as its one piece of
 * state and reads from sizeGuideProduct whether the guide is on; title, back button and step-back
 * handler all follow that value. It hands both results to Choices, which puts a loader, an error
 * with a retry or the selector on screen.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { useTheme } from '@framework/ui/theme/useTheme';

import { bottomMenuContainerMinHeight } from './ShoppingCartTemplate.styles';
import type { ShoppingCartTemplateProps } from './types';

interface ChoicesProps extends ShoppingCartTemplateProps {
  /**
   * True once the reported position is above 0; until then the selector is held back even when the
   * item's details are already there.
   */
  isOpen: boolean;
  /**
   * Only adds a style, so the selector below is not unmounted.
   */
  isHidden: boolean;
}

function Choices({ isOpen, isHidden, ...props }: ChoicesProps): ReactNode {
  const Selector = useOrganism('ShoppingCartItemBottomSheetColorSizeSelector');
  const SuspenseView = useOrganism('SuspenseView');
  const styles = useTemplateStyles('shoppingCartStylesCreator');
  const { spacing } = useTheme();
  // A device without a bottom inset reports 0, which || replaces with spacing.x4 and ?? would not.
  // The result goes into both the padding and the minimum height: an inset of 34 adds 34 to each,
  // so the room for the content stays the same.
  const paddingBottom = useSafeAreaInsets().bottom || spacing.x4;

  // Turns the selector's two positional arguments into the single object that onSizeOrColorChange
  // takes.
  const onPressAdd = useStaticCallback((productCode: string, productVariantCode: string) =>
    props.onSizeOrColorChange({ productCode, productVariantCode }),
  );

  return (
    <View
      style={[
        styles.bottomMenuContainer,
        { paddingBottom, minHeight: bottomMenuContainerMinHeight + paddingBottom },
        isHidden && styles.hidden,
      ]}
    >
      <SuspenseView
        testID="shopping_cart_item_menu_suspense"
        loaderSize="normal"
        // Building the selector while the sheet rises would make it stutter.
        loading={
          !isOpen || props.itemDetailsLoading || props.productSizeGuideProps.isSizeGuideLoading
        }
        error={props.itemDetailsError}
        onTryAgainPress={props.onItemDetailsTryAgain}
      >
        {props.itemDetails && (
          <Selector
            testID="shoppingCartItemBottomSheetColorSizeSelector"
            data={props.itemDetails}
            loading={props.addToCartLoading}
            sizeSystemProps={props.sizeSystemProps}
            onPressAdd={onPressAdd}
            onSizeGuidePress={props.onSizeGuidePress}
            onSizeChangeHandler={props.onSizeChangeHandler}
            onColorChangeHandler={props.onColorChangeHandler}
          />
        )}
      </SuspenseView>
    </View>
  );
}

export function VariantSheet(props: ShoppingCartTemplateProps): ReactNode {
  // Taken out of the rest because it decides what the sheet shows; the guide gets it separately,
  // after the check that it is there.
  const { sizeGuideProduct, ...guide } = props.productSizeGuideProps;
  const { t } = useLocale();
  const HeaderButton = useAtom('HeaderButton');
  const BottomMenu = useMolecule('BottomMenu');
  const ProductSizeGuide = useOrganism('ProductSizeGuide');
  const [position, setPosition] = useState(0);

  // The spread comes first, so the handlers and header set here win over entries of the same name
  // in bottomMenu.
  return (
    <BottomMenu
      {...props.bottomMenu}
      testID="Select size"
      customOnChange={setPosition}
      onStepBack={sizeGuideProduct ? props.onRemoveSizeGuideProduct : undefined}
      headerTitle={t(sizeGuideProduct ? 'products.sizeGuide' : 'products.selectSize')}
      leftElement={
        sizeGuideProduct && (
          <HeaderButton
            testID="headerButton"
            name="Arrow Left"
            onPress={props.onRemoveSizeGuideProduct}
          />
        )
      }
    >
      {sizeGuideProduct && (
        <ProductSizeGuide
          {...guide}
          testID="productSizeGuide"
          sizeGuideProduct={sizeGuideProduct}
        />
      )}
      {/* The choices stay mounted under the size guide, because they hold what the shopper has chosen. */}
      <Choices {...props} isOpen={position > 0} isHidden={!!sizeGuideProduct} />
    </BottomMenu>
  );
}
