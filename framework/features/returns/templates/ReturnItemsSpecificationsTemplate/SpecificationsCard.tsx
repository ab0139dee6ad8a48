import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import type { ReturnItem } from '@framework/features/orders/model/orderItems';
import { useLocale } from '@framework/services/hooks';
import { useTheme } from '@framework/ui/theme/useTheme';

import type { ReturnSpecifications } from '../../hooks/useReturnItemsSpecificationsScreenData';
import { checkIfOrderItemHasPromo } from '../../model/promotions';
import { describePieces } from '../../model/summary';

interface SpecificationsCardProps extends Pick<
  ReturnSpecifications,
  'onDeletePress' | 'onChangeQuantityPress' | 'onChangeReasonPress'
> {
  /** One item, or the items of a promotion, for which the first one stands. */
  items: ReturnItem[];
}

export function SpecificationsCard({ items, ...handlers }: SpecificationsCardProps): ReactNode {
  const { t } = useLocale();
  const { icons } = useTheme().colors;
  const ButtonIcon = useAtom('ButtonIcon');
  const ListItem = useMolecule('ListItem');
  const ProductCardReadOnly = useOrganism('ProductCardReadOnly');
  const styles = useTemplateStyles('returnItemsSpecificationsStylesCreator');

  const [first] = items;
  if (!first) return null;
  const isPromotion = checkIfOrderItemHasPromo(first);
  const quantity = items.reduce((sum, item) => sum + item.returnQuantity, 0);
  const hasChoice = !isPromotion && first.quantity > 1;

  return (
    <View style={styles.card}>
      {items.map((item) => (
        <View key={item.itemId} style={styles.item}>
          <ProductCardReadOnly product={item} />
          <ButtonIcon
            testID="deleteReturnItem"
            icon="Trash"
            iconSize={24}
            disabled={item !== first}
            iconInactiveColor={item === first ? icons.default : icons.disabled}
            style={styles.trash}
            onPress={() => handlers.onDeletePress(item)}
          />
        </View>
      ))}
      <ListItem
        item={first}
        title={t(`returnItemsSpecifications.${quantity === 1 ? 'quantityItem' : 'quantityItems'}`)}
        titleVariant="bold"
        subtitle={describePieces(quantity, t)}
        withNavigationIcon={hasChoice || isPromotion}
        withDisabledStyles={isPromotion}
        withTopDivider
        withDivider
        onPress={hasChoice ? handlers.onChangeQuantityPress : undefined}
      />
      <ListItem
        item={first}
        title={t('returnItemsSpecifications.reasonTitle')}
        titleVariant="bold"
        subtitle={first.returnReason?.label ?? t('returnItemsSpecifications.reasonDesc')}
        withNavigationIcon
        withDivider
        onPress={handlers.onChangeReasonPress}
      />
    </View>
  );
}
