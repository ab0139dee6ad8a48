/*
 * Prepares the state and props of two bottom sheets, one for choosing a size and one for
 * recommendations. Each hook combines registered hooks and returns an open function for the screen
 * to call, next to the props to hand to the sheet.
 */
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { findSizeIndex } from '@framework/features/catalogue/model/sizes';
import type { ProductAttributeItem } from '@framework/features/catalogue/model/types';
import { useBottomMenu } from '@framework/ui/hooks/useBottomMenu';

import type { FavoriteProductModel } from '../model/types';

/**
 * One shared array keeps the fallback the same reference from render to render.
 */
const NO_SIZES: ProductAttributeItem[] = [];

export function useSizeSheet(
  product: FavoriteProductModel | undefined,
  onConfirm: (productCode: string, variantCode: string) => void,
) {
  const navigation = useAppNavigation();
  const guide = useHook('useProductSizeGuide')();
  const sizeSystemProps = useHook('useProductSizeSystems')(product?.sizeSystems);
  // The size guide lets go of its product when the sheet has finished closing, as it does on
  // onBack.
  const menuProps = useBottomMenu({ onCloseEnd: guide.onRemoveSizeGuideProduct });
  const optionSet = product?.sizeItems ?? NO_SIZES;

  return {
    // Only the size guide learns of the product from this argument. Options and confirmed code
    // come from the hook's own product, so the caller has to set that to the same one.
    open(opened: FavoriteProductModel) {
      guide.setCurrentProductSize(opened);
      menuProps.open();
    },
    props: {
      ...guide,
      menuProps,
      optionSet,
      sizeSystemProps,
      blocks: guide.pageBlocks,
      initialActiveIndex: findSizeIndex(optionSet, product?.currentProductVariantCode),
      onBack: guide.onRemoveSizeGuideProduct,
      onSizeGuidePress: () =>
        guide.isCategorySizeGuide
          ? guide.showCategorySizeGuide()
          : navigation.navigate('sizeGuide'),
      // An index outside the options, an option without a variant code or a missing product
      // confirms nothing.
      onPressAddToBag(index: number) {
        const variantCode = optionSet[index]?.productVariantCode;
        if (product && variantCode) onConfirm(product.currentProductCode, variantCode);
      },
    },
  };
}

export function useRecommendationsSheet(onClosed: () => void) {
  const sheet = useHook('useRecommendationsBottomSheet')(onClosed);
  const addToBag = useHook('useRecommendationsAddToBag')();

  const { recommendations, isLoadingRecommendationBottomSheet: isLoading, errorTexts } = sheet;

  return {
    load: sheet.loadRecommendationsForProduct,
    // A finished load without error and with 0 items leaves the sheet closed. The check uses the
    // values of the render this function was created in.
    open() {
      if (isLoading || errorTexts || recommendations?.items.length)
        sheet.carouselBottomMenuProps.open();
    },
    props: {
      ...addToBag,
      menuProps: sheet.carouselBottomMenuProps,
      recommendations,
      isLoading,
      errorText: errorTexts,
      onTryAgainPress: sheet.onTryAgainPress,
      onProductPress: sheet.onRecommendationBottomSheetProductPress,
      favoriteProductsCodes: sheet.favoriteProductsCodes,
      onToggleProductInFavorites: sheet.toggleProductInFavorites,
      snackBarProps: sheet.snackBarProps,
    },
  };
}
