/*
 * Maps the bag's props to the list of a filled bag and adds the handlers that open the editing
 * sheets. Those sheets are rendered elsewhere in the template and share their state with this list
 * through the same props: a press here stores the line and opens the menu, and the sheet then
 * reads both.
 */
import type { ReactNode } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useOrganism } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';

import type { CartItem } from '../../model/types';
import type { ShoppingCartTemplateProps } from './types';

export function Lines(props: ShoppingCartTemplateProps): ReactNode {
  const FilledShoppingCart = useOrganism('FilledShoppingCart');
  const isSizeColorSelectorEnabled = useIsFeatureEnabled(['shoppingBagSizeColorSelector']);

  // The line is stored before the menu opens because the quantity sheet takes its selected
  // quantity from `activeProduct` and hides its body while there is none.
  const onQuantityPress = useStaticCallback((line: CartItem) => {
    props.setActiveProduct(line);
    props.updateQuantityBottomMenu.open();
  });

  // Any line whose type is not `product` goes to the card menu and stops there. For a product, the
  // size menu is told of the line and its details are requested before the sheet opens, so the
  // sheet has a line to work on while the details load.
  const onColorAndSizePress = useStaticCallback((line: CartItem) => {
    if (line.productType !== 'product') return props.onOpenCardMenu(line);
    props.onSizeMenuOpen(line);
    props.getItemProductDetails(line);
    props.bottomMenu.open();
  });

  // Groups and price are `undefined` while there is no bag. `removeItemLoading` marks the prices
  // as loading, since removing a line changes the total.
  return (
    <FilledShoppingCart
      testID="filledShoppingCart"
      isGroupingList
      itemsGroups={props.shoppingCartTransformedData?.itemsGroups}
      isSizeColorSelectorEnabled={isSizeColorSelectorEnabled}
      isPriceLoading={props.removeItemLoading}
      onCardPress={props.onCardPress}
      onQuantityPress={onQuantityPress}
      onColorAndSizePress={onColorAndSizePress}
      onDeletePress={props.onPressRemove}
      onMoveToFavouritesPress={props.onMoveToFavouritesPress}
      onPromotionPress={props.onPromotionPress}
      isQuantityChangeMSGVisible={props.isQuantityChangeMSGVisible}
      onMoveAllOutOfStockToFavouritesPress={props.onMoveAllOutOfStockToFavouritesPress}
      shippingMethods={props.shippingMethods}
      freeDeliveryData={props.freeDeliveryData}
      plendorDetailsData={props.plendorDetailsData}
      promoCodeSectionData={props.promoCodeSectionData}
      total={props.shoppingCartTransformedData?.total.price}
      promoCode={props.promoCode}
      hasExclusiveCoupon={props.hasExclusiveCoupon}
      onAddPromoCodePress={props.onAddPromoCodePress}
      onRemovePromoCodePress={props.onRemovePromoCodePress}
      ilvoCartInfo={props.ilvoCartInfo}
      isFullyEnrolledIlvoUser={props.isFullyEnrolledIlvoUser}
      recommendations={props.recommendations}
      favoriteProductsCodes={props.favoriteProductsCodes}
      onRecommendationProductPress={props.onRecommendationProductPress}
      toggleRecommendationProductInFavorites={props.toggleProductInFavorites}
      onAddToBagPress={props.onAddToBagPress}
      getAddToBagLoadingStatus={props.getAddToBagLoadingStatus}
    />
  );
}
