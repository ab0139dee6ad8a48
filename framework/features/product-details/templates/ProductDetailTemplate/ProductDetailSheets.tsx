/*
 * Gathers the overlays of the product page: the sheets for recommendations, size, quantity and
 * free gift, and the cart snackbar. Their open state and handlers come from the page's props, so
 * this code holds no state of its own. The size sheet is the one with logic, as it translates list
 * positions into the size items and variant codes that the page handlers expect.
 */
import type { ReactNode } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useMolecule, useOrganism } from '@framework/core/registry';
import { findSizeIndex } from '@framework/features/catalogue/model/sizes';
import { useLocale } from '@framework/services/hooks';

import type { ProductDetailTemplateProps } from './types';

/**
 * The size guide's props are spread first, so the explicit props after them win where names
 * coincide. Keying by currentProductCode mounts a new sheet for another product, so a selection
 * held inside the sheet cannot carry over to it.
 */
function SizeSheet({
  data,
  currentProductCode,
  sizeGuide,
  ...props
}: ProductDetailTemplateProps): ReactNode {
  const { t } = useLocale();
  const ProductAttributeSheet = useOrganism('ProductAttributeSheet');

  // Selects the chosen variant on the page and then adds it to the cart. The variant code is also
  // passed straight to addProductToCart, so the add does not rely on the selection having taken
  // effect first.
  const onPressAddToBag = useStaticCallback((index: number) => {
    // An index outside sizeItems, or a size without a variant code, ends the handler before the
    // selection or the cart is touched.
    const variantCode = data.sizeItems[index]?.productVariantCode;
    if (!variantCode) return;
    props.setProductVariantCode(variantCode);
    props.addProductToCart(currentProductCode, variantCode);
  });
  // Reports the whole size item rather than its index, and ignores a position that has no item.
  const onSizeChange = useStaticCallback((index: number) => {
    const size = data.sizeItems[index];
    if (size) props.onSizeChange(size);
  });

  return (
    <ProductAttributeSheet
      {...sizeGuide}
      key={currentProductCode}
      testID="sizeSheet"
      menuProps={props.bottomMenu}
      headerTitle={t('products.selectSize')}
      secondHeaderTitle={t('products.sizeGuide')}
      actionButtonTitle={t('products.addToBag')}
      optionSet={data.sizeItems}
      initialActiveIndex={findSizeIndex(data.sizeItems, props.currentProductVariantCode)}
      sizeSystemProps={props.sizeSystemProps}
      trueToSizeLabel={props.trueToSizeLabel}
      bottomBarButtonType={props.bottomBarButtonType}
      loading={props.addToCartLoading}
      blocks={sizeGuide.pageBlocks}
      onBack={sizeGuide.onRemoveSizeGuideProduct}
      onSizeGuidePress={props.onSizeGuidePress}
      onSizeChange={onSizeChange}
      onPressAddToBag={onPressAddToBag}
    />
  );
}

export function ProductDetailSheets(props: ProductDetailTemplateProps): ReactNode {
  const { afterAdd } = props;
  const { t } = useLocale();
  const Snackbar = useMolecule('Snackbar');
  const FreeGiftBottomSheet = useOrganism('FreeGiftBottomSheet');
  const QuantitySheet = useOrganism('ProductQuantitySelectorSheet');
  const RecommendationsSheet = useOrganism('RecommendationsCarouselBottomSheet');

  // The recommendations sheet receives the same positiveSnackBarProps that the page template uses
  // for its own snackbar. The quantity sheet is mounted only when its feature is enabled. For the
  // quantity and gift sheets testID follows the spread, so the spread props cannot replace it.
  return (
    <>
      <RecommendationsSheet
        testID="recommendationsSheet"
        menuProps={afterAdd.carouselBottomMenuProps}
        headerTitle={t('shopping_cart.wantToCompleteYourLook')}
        bannerName="products.similarRecommendationsTitle"
        recommendations={afterAdd.recommendations}
        isLoading={afterAdd.isLoadingRecommendationBottomSheet}
        errorText={afterAdd.errorTexts}
        onTryAgainPress={afterAdd.onTryAgainPress}
        onProductPress={afterAdd.onRecommendationBottomSheetProductPress}
        snackBarProps={props.positiveSnackBarProps}
        favoriteProductsCodes={props.favoriteProductsCodes}
        onToggleProductInFavorites={props.toggleProductInFavorites}
        onAddToBagPress={props.onAddToBagPress}
        getAddToBagLoadingStatus={props.getAddToBagLoadingStatus}
      />
      <SizeSheet {...props} />
      {props.isQuantitySelectorEnabled && (
        <QuantitySheet
          {...props.quantitySelectorData}
          testID="quantitySheet"
          headerTitle={t('products.quantityLabel')}
          suspenseViewCover
        />
      )}
      <FreeGiftBottomSheet {...props.freeGiftProps} testID="freeGiftBottomSheet" />
      <Snackbar testID="cartSnackbar" {...props.cartSnackBarProps} />
    </>
  );
}
