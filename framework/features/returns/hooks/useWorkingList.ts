import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { setSelectedReturnItems } from '@framework/features/orders/model/actions';
import type { ReturnItem } from '@framework/features/orders/model/orderItems';
import { useLocale } from '@framework/services/hooks';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { confirmation } from '@framework/ui/utils/notices';

import { goesWith, removeDeletedItemsFromList } from '../model/promotions';
import { selectSelectedReturnItems } from '../model/selectors';
import { describePieces } from '../model/summary';

/** A copy of the selection. Deletions reach the store at once, other changes only on Continue. */
export function useWorkingList() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const stored = useSelector(selectSelectedReturnItems);
  const [items, setItems] = useState(stored);
  const snackbarProps = useSnackbar();

  function undoDeletion() {
    dispatch(setSelectedReturnItems(stored));
    setItems(items);
    snackbarProps.hide(true);
  }

  function onDeletePress(item: ReturnItem) {
    const remaining = removeDeletedItemsFromList(stored, item);
    dispatch(setSelectedReturnItems(remaining));
    setItems(removeDeletedItemsFromList(items, item));
    snackbarProps.show(
      confirmation(t('returnItemsSpecifications.deleteItemText'), {
        description: describePieces(item.returnQuantity, t),
        actionName: t('returnItemsSpecifications.undo'),
        onActionPress: undoDeletion,
      }),
    );
    if (remaining.length === 0) navigation.navigate('returnItems');
  }

  const change = (target: ReturnItem, fields: Partial<ReturnItem>) =>
    setItems(items.map((item) => (goesWith(target, item) ? { ...item, ...fields } : item)));

  return { items, change, onDeletePress, snackbarProps };
}
