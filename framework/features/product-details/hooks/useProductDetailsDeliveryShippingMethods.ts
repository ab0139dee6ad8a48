/*
 * Builds the delivery block's rows from the store: home delivery, collection in a store and
 * returns, in that order. The selectors supply the methods, the address and whether collection is
 * possible, and the returns hook supplies its finished row or null. Each press handler built here
 * sends its analytics event and then navigates.
 */
import { useMemo } from 'react';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { IconFeatureListItemProps } from '@framework/ui/molecules/text/IconFeatureListItem';
import { useTheme } from '@framework/ui/theme/useTheme';

import * as selectors from '../model/deliverySelectors';
import { useProductPageId } from '../shared/useProductPageId';

/** The rows of the product page's delivery block. */
export function useProductDetailsDeliveryShippingMethods(productCode: string): {
  deliveryShippingMethodsData: IconFeatureListItemProps[];
} {
  const { t } = useLocale();
  const { colors, spacing } = useTheme();
  const navigation = useAppNavigation();
  const owner = useProductPageId();
  const useEntry = useHook('useProductDetailsSelector');
  const methods = useEntry(selectors.selectProductDetailsDeliveryShippingMethods);
  const address = useEntry(selectors.selectProductDetailsDeliveryShippingAddressString);
  const canBeCollected = useEntry(selectors.selectIsClickAndCollectAvailable);
  const { returnSection } = useHook('useProductDetailsOnlineReturns')();
  const { sendDeliverToAddressEvent, sendPDPGenericClickEvent } = useHook(
    'useProductDetailsAnalytics',
  )();

  // The rows keep their identity between renders until an input changes. That also depends on
  // returnSection being memoised by the hook it comes from; a fresh object on each render would
  // rebuild the list every time.
  return useMemo(() => {
    // This row is present even before any methods are known, with an empty group of titles. Only
    // unavailable methods get a second title, and without an address there is no link text.
    const homeDelivery: IconFeatureListItemProps = {
      testID: 'homeDelivery',
      icon: { name: 'Home Delivery', color: colors.icons.default },
      groupedTitle: (methods ?? []).map(({ carrier_title = '', method_title, available }) => ({
        title: carrier_title,
        subtitle: method_title,
        secondaryTitle: available ? undefined : t('products.notAvailable'),
        secondaryTitleStyle: { color: colors.text.accent, marginStart: spacing.x1 },
      })),
      hyperlinkText: address ? t('products.deliverTo', { address }) : undefined,
      onHyperlinkPress() {
        sendDeliverToAddressEvent();
        // The owner goes along with the product code, so the opened screen is told which product
        // page it was opened from.
        navigation.navigate('productDetailsDeliveryShippingInfo', { productCode, owner });
      },
    };
    const clickAndCollect: IconFeatureListItemProps = {
      testID: 'clickAndCollect',
      icon: { name: 'Location', color: colors.icons.default },
      title: t('products.freeClickAndCollectAtStore'),
      hyperlinkText: t('products.findCollectionStore'),
      onHyperlinkPress() {
        sendPDPGenericClickEvent('e_pdp_tap_findstore');
        navigation.navigate('storeLocator', { isStoreLocator: true, productCode });
      },
    };
    const rows = [homeDelivery, canBeCollected ? clickAndCollect : null, returnSection];
    // Drops the rows that do not apply: with no collection and an unknown return status, three
    // entries shrink to home delivery alone. Comparing with null also narrows the type to what the
    // return type asks for.
    return { deliveryShippingMethodsData: rows.filter((row) => row !== null) };
  }, [
    methods,
    address,
    canBeCollected,
    returnSection,
    productCode,
    owner,
    t,
    colors,
    spacing,
    navigation,
    sendDeliverToAddressEvent,
    sendPDPGenericClickEvent,
  ]);
}
