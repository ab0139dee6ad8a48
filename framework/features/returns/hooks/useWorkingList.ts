/*
 * Edits the return selection in the store: changes fields, deletes items and undoes a deletion.
 * Each edit writes a whole new list, and `goesWith` decides which items it touches, so the items
 * of one promotion change and disappear together. Deleting offers an undo that holds the list from
 * before.
 */
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { setSelectedReturnItems } from '@framework/features/orders/model/actions';
import type { ReturnItem } from '@framework/features/orders/model/orderItems';
import { useOrderId } from '@framework/features/orders/shared/useOrderSelector';
import { useLocale } from '@framework/services/hooks';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { confirmation } from '@framework/ui/utils/notices';

import { goesWith, removeDeletedItemsFromList } from '../model/promotions';
import { selectSelectedReturnItems } from '../model/selectors';
import { describePieces } from '../model/summary';

/** The selected items, as the shopper edits them. They lie in the store, so going back loses nothing. */
export function useWorkingList() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const orderNumber = useOrderId();
  const items = useSelector(selectSelectedReturnItems);
  const snackbarProps = useSnackbar();

  // The old list decides which items there are and in what order, the current one what they
  // contain. If A is deleted from A, B and B then gets a reason, undo gives A as it was and B with
  // its new reason.
  const restore = useStaticCallback((before: ReturnItem[]) => {
    // Keeps what the shopper has chosen for the other items since.
    const latest = (item: ReturnItem) => items.find(({ itemId }) => itemId === item.itemId) ?? item;
    dispatch(setSelectedReturnItems(before.map(latest)));
  });

  function onDeletePress(item: ReturnItem) {
    // Deleting one item of a promotion removes the others of that promotion too.
    const remaining = removeDeletedItemsFromList(items, item);
    dispatch(setSelectedReturnItems(remaining));
    snackbarProps.show(
      confirmation(t('returnItemsSpecifications.deleteItemText'), {
        description: describePieces(item.returnQuantity, t),
        actionName: t('returnItemsSpecifications.undo'),
        // `items` is the list from before this deletion, so undo brings back what this press
        // removed and not what earlier presses did.
        onActionPress: () => restore(items),
      }),
    );
    // With nothing left to specify, the shopper is led back to picking items.
    if (remaining.length === 0) navigation.navigate('returnItems', { orderNumber });
  }

  // Spreads `fields` over each matching item and keeps the rest as the same objects; a target no
  // longer in the list changes nothing.
  const change = (target: ReturnItem, fields: Partial<ReturnItem>) =>
    dispatch(
      setSelectedReturnItems(
        items.map((item) => (goesWith(target, item) ? { ...item, ...fields } : item)),
      ),
    );

  return { items, change, onDeletePress, snackbarProps };
}
