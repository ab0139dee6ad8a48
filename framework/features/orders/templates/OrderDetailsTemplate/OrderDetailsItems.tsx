/*
 * Lists the ordered products in groups by status, each under a heading that counts its items.
 * Pressing a card passes its item to the parent, and cards whose item isn't clickable are
 * disabled.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { OrderItem } from '../../model/orderItems';
import type { OrderItemsGroup } from '../../model/sections';
import { getOrderStatusName, ORDER_PROCESSING } from '../../model/statuses';
import { OrderItemCards } from '../../shared/OrderItemCards';

interface OrderDetailsItemsProps {
  products: OrderItemsGroup[];
  onPress: (item: OrderItem) => void;
  testID: string;
}

export const OrderDetailsItems = memo(function OrderDetailsItems({
  products,
  onPress,
  testID,
}: OrderDetailsItemsProps): ReactNode {
  const { t } = useLocale();
  const TextHeading = useAtom('TextHeading');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useTemplateStyles('orderDetailsStylesCreator');

  // Three items in processing use listItemsCounter.items with the count alone. One item in another
  // status uses listItemsCounter.itemWithStatus, which also takes the group's title or, failing
  // that, the status's name. The count is of entries in the group.
  function describe({ status, title, items: { length: count } }: OrderItemsGroup) {
    const key = `listItemsCounter.${count > 1 ? 'items' : 'item'}`;
    return status === ORDER_PROCESSING
      ? t(key, { count })
      : t(`${key}WithStatus`, { count, status: title ?? getOrderStatusName(status) });
  }

  // The status is the key, so no two groups may share one.
  return (
    <View testID={testID} style={styles.block}>
      <TextHeading
        variant="h3"
        text={t('orderDetails.orderedItems')}
        containerStyle={styles.heading}
      />
      {products.map((group, index) => (
        <View key={group.status}>
          <TextSectionTitle
            testID={composeTestID(testID, `orderDetailsItemHeader${index + 1}`)}
            title={describe(group)}
          />
          <OrderItemCards
            items={group.items}
            getCardProps={(item) => ({
              testID: composeTestID(testID, `productCardReadOnly${index + 1}`),
              disabled: !item.isClickable,
              onPress,
            })}
          />
        </View>
      ))}
    </View>
  );
});
