/*
 * Shows how the order will arrive, as one row with an icon. A click-and-collect order gets the
 * store's name and address, another order gets the carrier's title. Without a method code there is
 * no row.
 */
import type { ReactNode } from 'react';

import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import type { OrderConfirmationProps } from './types';

export function OrderConfirmationShippingMethod({
  shippingMethod,
  deliveryAddress,
}: Pick<OrderConfirmationProps, 'shippingMethod' | 'deliveryAddress'>): ReactNode {
  const Icon = useAtom('Icon');
  const ListItem = useMolecule('ListItem');
  const styles = useTemplateStyles('orderConfirmationStylesCreator');
  const { t } = useLocale();

  if (!shippingMethod?.method_code) return null;
  // Doubles as the flag for the collection case: title, subtitle, style and icon below all follow
  // from whether it is null.
  const store = deliveryAddress?.isClickAndCollect ? deliveryAddress : null;
  // A store without a name gets the general collection title instead of one with a gap in it. For
  // home delivery the value is computed but not used.
  const storeTitle = store?.storeName
    ? t('orderConfirmation.clickAndCollectTitle', { storeName: store.storeName })
    : t('mapClickAndCollect.collectionAddress');

  return (
    <ListItem
      testID="orderConfirmation_delivery"
      title={store ? storeTitle : shippingMethod.carrier_title}
      subtitle={store?.fullAddressString}
      numberOfSubTitleLines={2}
      containerStyle={store && styles.storeRow}
      renderLeftElement={<Icon name={store ? 'Pin' : 'Home Delivery'} size={24} />}
      withTopDivider
      withDivider
    />
  );
}
