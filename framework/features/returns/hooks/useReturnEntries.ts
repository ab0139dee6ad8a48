/*
 * Builds the rows of the order's return block from the state of the order and its latest return.
 * Each row has its own condition, and those that don't apply are filtered out at the end, so the
 * order in the array is the order on the page. Cancelling is left to the caller through
 * `onCancelPress`, while the other pressable rows navigate by themselves.
 */
import { useSelector } from 'react-redux';

import { selectReturnAndRefundDurationDays } from '@framework/core/app/selectors';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useOrderId, useOrderSelector } from '@framework/features/orders/shared/useOrderSelector';
import { useLocale } from '@framework/services/hooks';

import type { ReturnEntry } from '../model/entries';
import {
  selectCurrentOrderReturnData,
  selectIsOnlineReturnButtonEnabled,
} from '../model/selectors';

export function useReturnEntries(onCancelPress: () => void): ReturnEntry[] {
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const orderNumber = useOrderId();
  const { isReturnEligible, isReturnInitiated, isReturnCancelable } = useOrderSelector(
    selectCurrentOrderReturnData,
  );
  const canReturnOnline = useOrderSelector(selectIsOnlineReturnButtonEnabled);
  const averageReturnDuration = useSelector(selectReturnAndRefundDurationDays);

  // The ids are fixed, so a row keeps its id whichever others are absent. An order with returnable
  // items whose latest return has its goods collected gets 1 and 4 but not 3. An order without any
  // return gets neither 3 nor 4, since `isReturnCancelable` is true when there is no return.
  const entries: (ReturnEntry | false)[] = [
    isReturnEligible && {
      id: 1,
      type: 'listItem',
      icon: 'Location',
      title: t('orderDetails.returns.returnItemAtStoreTitle'),
      subtitle: t('orderDetails.returns.returnItemAtStoreDescription'),
      label: t('orderDetails.returns.findStore'),
      onPress: () => navigation.navigate('mapClickAndCollect', { isStoreLocator: true }),
    },
    canReturnOnline && {
      id: 2,
      type: 'listItem',
      icon: 'Returns',
      title: t('orderDetails.returns.returnOnline'),
      subtitle: t('orderDetails.returns.returnOnlineDescription', {
        averageReturnDuration,
        count: averageReturnDuration,
      }),
      onPress: () => navigation.navigate('returnItems', { orderNumber }),
    },
    isReturnInitiated &&
      isReturnCancelable && {
        id: 3,
        type: 'listItem',
        icon: 'Stop',
        title: t('orderDetails.returns.cancelReturn'),
        topContent: t('orderDetails.returns.cancelReturnDescription'),
        onPress: onCancelPress,
      },
    isReturnEligible &&
      !isReturnCancelable && {
        id: 4,
        type: 'notification',
        title: t('orderDetails.returns.returnRequestNotResolved'),
      },
  ];
  // Drops the `false` left by each unmet condition; an empty list is a possible result.
  return entries.filter((entry) => entry !== false);
}
