/*
 * Lists the items of an order's returns under a title with their number, in one block per return
 * and status. The nested details are first flattened into groups that carry their returnId, and
 * both the count and the blocks are drawn from these. Presses go to the handlers of the caller.
 */
import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import type { OrderItem } from '@framework/features/orders/model/orderItems';
import { OrderItemCards } from '@framework/features/orders/shared/OrderItemCards';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

import type { ReturnDetails } from '../../model/returnedItems';

export interface ReturnedItemsProps {
  onlineReturnsDetailsData: ReturnDetails[];
  onProductItemPress: (item: OrderItem) => void;
  /**
   * Receives the awbPath of the group whose button was pressed.
   */
  onOpenPdfReturnLabel: (address: string) => void;
}

export function OrderDetailsOnlineReturnsInfoItems({
  onlineReturnsDetailsData,
  onProductItemPress,
  onOpenPdfReturnLabel,
}: ReturnedItemsProps): ReactNode {
  const { t, isRTL } = useLocale();
  const Divider = useAtom('Divider');
  const Notification = useMolecule('Notification');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useOrganismStyles('orderDetailsOnlineReturnsInfoStylesCreator');

  // Two returns can share a status, so the returnId is copied into each group and becomes part of
  // its key.
  const groups = onlineReturnsDetailsData.flatMap(({ returnId, statusItems }) =>
    statusItems.map((group) => ({ ...group, returnId })),
  );
  // Counts entries, not pieces: one item with quantity 3 adds 1.
  const count = groups.flatMap(({ items }) => items).length;
  const title = t('orderDetails.returns.returnTitle', { count });

  // In right-to-left languages the number follows the title in brackets instead of leading it. The
  // label notice appears only for groups with an awbPath, which is set for two return statuses
  // alone.
  return (
    <>
      <TextSectionTitle title={isRTL ? `${title} (${count})` : `${count} ${title}`} />
      {groups.map(({ returnId, status, description, awbPath, items }) => (
        <Fragment key={`${returnId} ${status}`}>
          <Divider />
          <View style={styles.group}>
            <Text style={styles.status}>{status}</Text>
            <Text
              style={styles.detail}
            >{`${t('returnItemsConfirmation.returnId')} - ${returnId}`}</Text>
            {!!description && <Text style={styles.detail}>{description}</Text>}
          </View>
          <Divider />
          {!!awbPath && (
            <Notification
              type="informational"
              alignItems="center"
              message={t('orderDetails.returns.printLabel')}
              actionName={t('orderDetails.returns.printLabelButton')}
              onActionPress={() => onOpenPdfReturnLabel(awbPath)}
            />
          )}
          <OrderItemCards items={items} getCardProps={() => ({ onPress: onProductItemPress })} />
        </Fragment>
      ))}
    </>
  );
}
