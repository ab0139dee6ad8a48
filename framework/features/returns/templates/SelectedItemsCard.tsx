/*
 * Shows the items of a return on the shared OrderCard, with a description that counts the entries
 * of the list, and passes a press on to the caller.
 */
import type { ReactNode } from 'react';

import { useOrganism } from '@framework/core/registry';
import type { OrderThumbnail } from '@framework/features/orders/model/orderItems';
import { useLocale } from '@framework/services/hooks';

interface SelectedItemsCardProps {
  items: OrderThumbnail[];
  /**
   * Takes the card's order number place, under a return id label; it stays undefined if the caller
   * has none.
   */
  returnId?: string;
  onPress: () => void;
}

export function SelectedItemsCard({ items, returnId, onPress }: SelectedItemsCardProps): ReactNode {
  const { t } = useLocale();
  const OrderCard = useOrganism('OrderCard');

  return (
    <OrderCard
      testID="orderItems"
      orderID=""
      rowTitle={t('returnItemsSummary.itemsListTitle')}
      rowDescription={t('returnItemsSummary.itemsListDescription', { count: items.length })}
      productItems={items}
      customOrderNumberText={t('returnItemsConfirmation.returnId')}
      orderNumber={returnId}
      onPress={onPress}
    />
  );
}
