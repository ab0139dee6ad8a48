/*
 * Handles the page's links to its side screens, the share sheet and the membership screen. Each
 * press sends its analytics event first and then navigates or shares. Screens that need the
 * product receive its codes as route parameters, with fallbacks for when it is not loaded yet.
 */
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { noop } from '@framework/core/toggles/idle';
import type { ProductDetailsModel } from '@framework/features/catalogue/model/types';
import { share } from '@framework/platform/share';

import { selectProductDetailsCurrentProductVariantCode } from '../../model/selectors';
import { useProductPageId } from '../../shared/useProductPageId';
import type { PageAnalytics } from './types';

/**
 * The keys are route names and also define `ProductSideRoute`, so a new side screen needs an entry
 * here and a case in the switch below. Without the case, the press would send its event but lead
 * nowhere.
 */
const TAP_EVENTS = {
  productDetailInfo: 'e_pdp_tap_productdetails',
  productDetailsDeliveryShippingInfo: 'e_pdp_tap_deliveryinfo',
  returnsAndRefunds: 'e_pdp_tap_returns_refunds',
} as const;

export type ProductSideRoute = keyof typeof TAP_EVENTS;

export function usePageLinks(
  sku: string,
  product: ProductDetailsModel | null,
  analytics: PageAnalytics,
) {
  const navigation = useAppNavigation();
  // The delivery screen gets this page's id as `owner` and passes it on to the address screens it
  // opens.
  const owner = useProductPageId();
  const variantCode = useHook('useProductDetailsSelector')(
    selectProductDetailsCurrentProductVariantCode,
  );

  const onProductDetailItemPress = useStaticCallback((route: ProductSideRoute) => {
    analytics.sendPDPGenericClickEvent(TAP_EVENTS[route]);
    switch (route) {
      case 'productDetailInfo':
        // Until the product is loaded, the route's `sku` is used. The variant is the chosen one,
        // otherwise that of the first size, and it stays undefined if there are no sizes. The type
        // is passed too, because the information screen drops the variant code for simple
        // products.
        return navigation.navigate(route, {
          productCode: product?.currentProductCode ?? sku,
          productVariantCode: variantCode ?? product?.sizeItems[0]?.productVariantCode,
          productType: product?.productType,
        });
      case 'productDetailsDeliveryShippingInfo':
        return navigation.navigate(route, { productCode: sku, owner });
      case 'returnsAndRefunds':
        return navigation.navigate(route);
    }
  });

  const handleSharePress = useStaticCallback(() => {
    analytics.sendPDPGenericClickEvent('e_pdp_share');
    // Sharing works before the product has loaded too, with an empty title and no URL.
    const name = product?.name ?? '';
    // Dismissing the share sheet rejects on some platforms.
    share({ title: name, message: name, url: product?.productUrl }).catch(noop);
  });

  const handleReadMorePress = useStaticCallback(() => {
    analytics.sendReadMoreEvent();
    navigation.navigate('memberShipInfo');
  });

  return { onProductDetailItemPress, handleSharePress, handleReadMorePress };
}
