/*
 * Runs the page that puts a gift card to use for an amount. On arrival it greets the card, unless
 * its balance is null, and fetches a missing expiry into the route's params, from which the card
 * is then read again. The amount goes out through useAmountRequests; success leaves the page, and
 * failure shows a notice and stays.
 */
import { StackActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { fetchEGiftCardInfoRequest } from '@framework/features/checkout/model/actions';
import {
  selectGiftCardRedemptionCardNumber,
  selectIsAmountRedeemedByEGiftCard,
  selectIsOrderFullyWillBePaidByEGift,
} from '@framework/features/checkout/model/selectors/eGift';
import { useLocale } from '@framework/services/hooks';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { confirmation, failure } from '@framework/ui/utils/notices';

import { isCardBalanceNull } from '../../model/cards';
import type { EGiftCardBalance } from '../../model/types';
import { useAmountRequests } from './useAmountRequests';

/** A guest's card arrives without its expiry. That is requested once, even if the answer lacks it too. */
function useMissingExpiry(card: EGiftCardBalance) {
  const navigation = useAppNavigation<'eGiftAmount'>();
  const { send } = useOwnRequest(fetchEGiftCardInfoRequest, {
    // setParams merges just the top level, so the whole card is passed again, while the redirect
    // in the same params is kept.
    onSuccess: ({ expiryDate = '' }) =>
      navigation.setParams({ card: { ...card, expire: expiryDate } }),
  });
  useEffect(() => {
    if (!card.expire) send(card.cardNumber);
  }, [card.expire, card.cardNumber, send]);
}

export function useEGiftUpdateSpendingAmountLogic() {
  const { t } = useLocale();
  const navigation = useAppNavigation();
  const { card, eGiftRedeemedAmountSuccessRedirect: redirect } = useRouteParams('eGiftAmount');
  const analytics = useHook('useEGiftCardAnalytics')();
  const snackBarProps = useSnackbar();
  const isFullyPaid = useSelector(selectIsOrderFullyWillBePaidByEGift);
  const isAmountRedeemed = useSelector(selectIsAmountRedeemedByEGiftCard);
  const redeemedNumber = useSelector(selectGiftCardRedemptionCardNumber);
  // An amount redeemed with another card doesn't count: if the cart holds card 1 and the page
  // shows card 2, this is false and the spending request is sent.
  const isRedeemed = isAmountRedeemed && redeemedNumber === card.cardNumber;
  const isNullAmountCard = isCardBalanceNull(card.amount);
  useMissingExpiry(card);

  const greet = useStaticCallback(() => {
    if (!isNullAmountCard) snackBarProps.show(confirmation(t('eGift.addSuccessMessage')));
  });
  useEffect(greet, [greet]);

  const requests = useAmountRequests({
    cardNumber: card.cardNumber,
    isRedeemed,
    // The redirect replaces the navigator around this page, not the page itself, so it goes
    // through the parent. When gift card money covers the whole order, the page goes back instead.
    onSuccess: () =>
      redirect && !isFullyPaid
        ? navigation.getParent()?.dispatch(StackActions.replace(redirect))
        : navigation.goBack(),
    onError: () =>
      snackBarProps.show(
        failure(t(isRedeemed ? 'common.errors.default.text' : 'eGift.redemption.updateError')),
      ),
  });

  return {
    ...requests,
    card,
    isNullAmountCard,
    snackBarProps,
    onUseAnotherCardPress: useStaticCallback(() => {
      analytics.sendSpecifyAmountUseAnotherCardEvent();
      // Unlike a replace, the reset also drops the pages below, so eGiftAdd is left as the sole
      // page of this stack.
      navigation.reset({
        index: 0,
        routes: [{ name: 'eGiftAdd', params: { getBalanceSuccessRedirect: 'eGiftAmount' } }],
      });
    }),
  };
}
