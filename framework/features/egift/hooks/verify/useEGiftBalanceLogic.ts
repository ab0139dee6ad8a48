/*
 * Gathers the balance screen's data: the card from the route's parameters, the top-up hook's state
 * for that card's number, and the user's currency.
 */
import { useSelector } from 'react-redux';

import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { selectUserCurrency } from '@framework/core/user/selectors';

export function useEGiftBalanceLogic() {
  const navigation = useAppNavigation();
  const { card } = useRouteParams('eGiftBalance');
  const topUp = useHook('useGiftCartTopUp')(card.cardNumber);

  return {
    card,
    topUp,
    currency: useSelector(selectUserCurrency),
    onTopUpPress: topUp.cardMenu.open,
    // Replacing takes this screen off the stack, so going back does not return to the old card.
    onUseAnotherCardPress: () =>
      navigation.replace('eGiftAdd', { getBalanceSuccessRedirect: 'eGiftBalance' }),
  };
}
