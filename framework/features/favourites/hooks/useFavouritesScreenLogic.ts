import { useState } from 'react';
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { AnalyticsFixedCategoryNames } from '@framework/features/analytics/model/listNames';

import { selectFavoritesDeletingItems } from '../model/selectors';
import type { FavoriteProductModel } from '../model/types';
import { useRecommendationsSheet, useSizeSheet } from './sheets';
import { useFavouritesPages } from './useFavouritesPages';
import { useMoveToBag } from './useMoveToBag';

export type FavouritesScreenLogic = ReturnType<typeof useFavouritesScreenLogic>;

export function useFavouritesScreenLogic() {
  const navigation = useAppNavigation();
  const analytics = useHook('useFavoritesAnalytics')();
  const toggle = useHook('useFavoritesToggleLogic')({
    analyticsHandlers: analytics.favoritesAnalyticsHandlers,
  });
  const { show } = toggle.lateSnackBarProps;
  const pages = useFavouritesPages(show);

  // Kept whole, so that the closing sheet still has its sizes when the product has left the list.
  const [selectedProduct, setSelectedProduct] = useState<FavoriteProductModel>();
  const recommendations = useRecommendationsSheet(pages.loadLatest);
  const isRemoving = useSelector(selectFavoritesDeletingItems).length > 0;

  const addProductToCart = useStaticCallback(
    (productCode: string, variantCode: string, productType?: string): void => {
      setSelectedProduct(
        pages.productsList.find(({ currentProductCode }) => currentProductCode === productCode),
      );
      recommendations.load(variantCode, productCode);
      moveToBag(productCode, variantCode, productType);
    },
  );

  const sizeSheet = useSizeSheet(selectedProduct, addProductToCart);
  const { moveToBag, addToCartLoading } = useMoveToBag({
    selectedCode: selectedProduct?.currentProductCode,
    analytics,
    show,
    onMoved(productCode) {
      const { isOpen, close } = sizeSheet.props.menuProps;
      // The shopper may be choosing a size for another product by now.
      if (isOpen && selectedProduct?.currentProductCode !== productCode) return;
      close();
      // The recommendations would cover the "Undo" of a removal.
      if (!isRemoving) recommendations.open();
    },
    onFailed: sizeSheet.props.menuProps.close,
  });

  const onSizeSelectorPress = useStaticCallback((product: FavoriteProductModel) => {
    setSelectedProduct(product);
    sizeSheet.open(product);
  });

  const onProductPress = useStaticCallback((product: FavoriteProductModel) => {
    analytics.sendSelectItemEvent(product);
    navigation.navigate('productDetail', {
      sku: product.currentProductCode,
      styleCode: product.styleCode,
      name: product.external_attributes?.tag_manager_attributes?.name,
      category: AnalyticsFixedCategoryNames.Wishlist,
      product,
    });
  });

  return {
    ...pages,
    selectedProduct,
    sizeSheetProps: sizeSheet.props,
    recommendationsSheetProps: recommendations.props,
    addToCartLoading,
    addProductToCart,
    onSizeSelectorPress,
    onProductPress,
    onContinueShoppingPress: () => navigation.navigate('home', { screen: 'mainHome' }),
    snackBarProps: toggle.snackBarProps,
    lateSnackBarProps: toggle.lateSnackBarProps,
    removeProductFromFavoritesCallback: toggle.removeProductWithAbilityUndo,
    onRemoveFavoritesItem: toggle.onRemoveFavoritesItem,
    recommendationsAnalyticsHandlers: analytics.recommendationsAnalyticsHandlers,
  };
}
