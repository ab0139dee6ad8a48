/*
 * Gathers everything the product page shows and does into one object. The request starts the load,
 * the transformed product is read back from the store, and that product feeds the size sheet,
 * quantity, favourites, links and points. Adding to the bag ties several parts together: it takes
 * the quantity and the free gift, is given the means to close the size sheet, and then loads and
 * opens the recommendations sheet. When that sheet has nothing to offer, the confirmation is told
 * as a snackbar instead.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import type { ProductDetailsModel } from '@framework/features/catalogue/model/types';
import { selectVatInfo } from '@framework/features/checkout/model/selectors/totals';
import { useBottomMenu } from '@framework/ui/hooks/useBottomMenu';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';

import {
  selectProductDetailsCurrentProductCode,
  selectProductDetailsCurrentProductVariantCode,
  selectProductDetailsTransformedData,
} from '../../model/selectors';
import type { PageRequest } from './types';
import { useAddToBag } from './useAddToBag';
import { useEarlyAccess } from './useEarlyAccess';
import { usePageFavourites } from './usePageFavourites';
import { usePageLinks } from './usePageLinks';
import { usePageLoad } from './usePageLoad';
import { useSelection } from './useSelection';

/**
 * Joins the bottom menu to the size guide: once the menu has finished closing, the size guide's
 * product is removed.
 */
function useSizeSheet(product: ProductDetailsModel | null) {
  const navigation = useAppNavigation();
  const sizeGuide = useHook('useProductSizeGuide')();
  const { currentProductSize, setCurrentProductSize } = sizeGuide;
  const bottomMenu = useBottomMenu({ onCloseEnd: sizeGuide.onRemoveSizeGuideProduct });

  useEffect(() => {
    // Fills the size guide whenever it holds no product and the page has one, without replacing a
    // product that is already there.
    if (product && !currentProductSize) setCurrentProductSize(product);
  }, [product, currentProductSize, setCurrentProductSize]);

  const onSizeGuidePress = useStaticCallback(() => {
    // The category guide needs a loaded product; before that, or when the guide is not by
    // category, the general size guide screen opens.
    if (sizeGuide.isCategorySizeGuide && product) sizeGuide.showCategorySizeGuide(product);
    else navigation.navigate('sizeGuide');
  });

  return { bottomMenu, sizeGuide, onSizeGuidePress };
}

function useIlvoPoints(price?: number) {
  const { getIlvoInfo, ...ilvo } = useHook('useProductDetailsIlvo')();
  useEffect(() => {
    // A missing price and a price of 0 both skip the lookup.
    if (price) getIlvoInfo(price);
  }, [getIlvoInfo, price]);
  return ilvo;
}

export function useProductData(request: PageRequest) {
  const { productCode } = request;
  const useEntry = useHook('useProductDetailsSelector');
  const data = useEntry(selectProductDetailsTransformedData);
  // Until the store holds a selected colour, the code from the request stands in.
  const currentProductCode = useEntry(selectProductDetailsCurrentProductCode) ?? productCode;

  const analytics = useHook('useProductDetailsAnalytics')();
  const { removeAnalyticsPdpListAttributes } = analytics;
  // The function is returned from the effect, not called in it, so it runs as cleanup: on unmount,
  // or when its identity changes.
  useEffect(() => removeAnalyticsPdpListAttributes, [removeAnalyticsPdpListAttributes]);

  const load = usePageLoad(request, data, analytics);
  const sizeSheet = useSizeSheet(data);
  const freeGiftProps = useHook('useFreeGift')();
  const navigation = useAppNavigation();
  // The recommendations sheet holds the confirmation, but closes when there is nothing to recommend.
  const confirmOutsideSheet = useStaticCallback(() => {
    // bag is declared further down, which works only because this callback runs after the render
    // has finished; calling it during render would throw. The focus check keeps the message from
    // appearing once the shopper has moved to another screen.
    if (navigation.isFocused()) tellAnywhere(bag.positiveSnackBarProps);
  });
  const afterAdd = useHook('useRecommendationsBottomSheet')(undefined, confirmOutsideSheet);
  const { currentQuantity, isQuantitySelectorEnabled, ...quantitySelectorData } = useHook(
    'useProductDetailsQuantitySelector',
  )(data);

  // Without the quantity selector the quantity is 1, whatever the selector's own state holds.
  const bag = useAddToBag({
    analytics,
    quantity: isQuantitySelectorEnabled ? currentQuantity : 1,
    hasFreeGift: !!freeGiftProps.freeGiftData,
    closeSizeSheet: sizeSheet.bottomMenu.close,
    // The load comes first because it also records which product was added, which the sheet's
    // retry and its empty-list handling read.
    onAdded(variantCode, colourCode) {
      afterAdd.loadRecommendationsForProduct(variantCode, colourCode);
      afterAdd.carouselBottomMenuProps.open();
    },
  });

  // Where two spread objects share a key, the later one wins, so check a new key against the
  // others. The hooks called inside this literal run on every render and must stay unconditional.
  return {
    data,
    productCode,
    currentProductCode,
    currentProductVariantCode: useEntry(selectProductDetailsCurrentProductVariantCode),
    vatInfo: useSelector(selectVatInfo),
    plendorPoints: useHook('usePlendorPointsValue')(),
    ...load,
    ...sizeSheet,
    ...bag,
    ...useSelection(analytics),
    ...useIlvoPoints(data?.price.finalAmount),
    ...useEarlyAccess(currentProductCode),
    ...usePageFavourites(data, analytics, load.loading),
    ...usePageLinks(productCode, data, analytics),
    ...useHook('useProductDetailsRecommendations')({
      onRecommendationPress: analytics.resetPreviousProductCodeRef,
    }),
    isQuantitySelectorEnabled,
    quantitySelectorData,
    freeGiftProps,
    afterAdd,
    favoritesAnalyticsHandlers: analytics.favoritesAnalyticsHandlers,
    productListAnalyticsHandlers: analytics.productListAnalyticsHandlers,
  };
}
