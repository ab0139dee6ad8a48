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

interface ItemProps extends Pick<ReturnSpecifications, 'onDeletePress'> {
  item: ReturnItem;
  isTrashDisabled: boolean;
}

function ReturnItemsSpecificationsItem({
  item,
  isTrashDisabled,
  onDeletePress,
}: ItemProps): ReactNode {
  const { icons } = useTheme().colors;
  const ButtonIcon = useAtom('ButtonIcon');
  const ProductCardReadOnly = useOrganism('ProductCardReadOnly');
  const styles = useTemplateStyles('returnItemsSpecificationsStylesCreator');

  return (
    <View style={styles.item}>
      <ProductCardReadOnly product={item} />
      <ButtonIcon
        testID="deleteReturnItem"
        icon="Trash"
        iconSize={24}
        disabled={isTrashDisabled}
        iconInactiveColor={isTrashDisabled ? icons.disabled : icons.default}
        style={styles.trash}
        onPress={() => onDeletePress(item)}
      />
    </View>
  );
}

function ReturnItemsSpecificationsButtons({
  items,
  ...handlers
}: SpecificationsCardProps): ReactNode {
  const { t } = useLocale();
  const ListItem = useMolecule('ListItem');

  const [first] = items;
  if (!first) return null;
  const isPromotion = checkIfOrderItemHasPromo(first);
  const quantity = items.reduce((sum, item) => sum + item.returnQuantity, 0);
  const hasChoice = !isPromotion && first.quantity > 1;

  return (
    <>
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
    </>
  );
}

export function SpecificationsCard(props: SpecificationsCardProps): ReactNode {
  const styles = useTemplateStyles('returnItemsSpecificationsStylesCreator');

  return (
    <View style={styles.card}>
      {props.items.map((item, index) => (
        <ReturnItemsSpecificationsItem
          key={item.itemId}
          item={item}
          isTrashDisabled={index > 0}
          onDeletePress={props.onDeletePress}
        />
      ))}
      <ReturnItemsSpecificationsButtons {...props} />
    </View>
  );
}
