/*
 * Picks the one sentence that tells how the order stands with returns, and opens the page on
 * returns and refunds.
 */
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useOrderSelector } from '@framework/features/orders/shared/useOrderSelector';
import { useLocale } from '@framework/services/hooks';

import type { OrderReturnData } from '../model/returnData';
import { selectCurrentOrderReturnData } from '../model/selectors';

function getDescriptionKey(data: OrderReturnData) {
  // Has to come first: an order whose items are all returned has nothing eligible either, and
  // would otherwise be called ineligible.
  if (data.isAllItemsReturned) return 'allItemsReturned';
  // A date is present only if some item is returnable, so a date on an ineligible order means that
  // its window has passed.
  if (!data.isReturnEligible)
    return data.returnExpiration ? 'ineligibleDescription' : 'ineligibleCommonDescription';
  if (!data.returnExpiration) return 'eligibleWithoutDate';
  return data.isFirstOnlineReturn ? 'eligibleDescription' : 'additionalReturnsEligible';
}

export function useReturnItemsOrderData() {
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const data = useOrderSelector(selectCurrentOrderReturnData);

  return {
    returnDescription: t(`orderDetails.returns.${getDescriptionKey(data)}`, {
      returnExpiration: data.returnExpiration,
    }),
    onLearnMorePress: () => navigation.navigate('returnsAndRefunds'),
  };
}
