/*
 * Gathers the data and handlers with which the payment step shows an eGift card, applies it,
 * removes it, changes its amount or tops it up. Two cards are in play, the one in the payment
 * method data and the linked one, and either may be missing. Selectors supply both, two requests
 * change how they are used, and the loading of those requests joins that of the card lookups in a
 * single updating flag. Results are told through the caller's snackbar.
 */
import { useSelector } from 'react-redux';

import { PaymentMethodCode, paymentMethodIcon } from '@framework/core/constants/payment';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { selectUserCurrency } from '@framework/core/user/selectors';
import { removeEGiftCardRequest } from '@framework/features/checkout/model/actions';
import {
  selectEGiftPaymentMethodData,
  selectIsAmountRedeemedByEGiftCard,
  selectLinkedEGiftCard,
  selectWillBePaidByLinkedCard,
} from '@framework/features/checkout/model/selectors/eGift';
import { selectEGiftAvailable } from '@framework/features/checkout/model/selectors/paymentMethods';
import { useLocale } from '@framework/services/hooks';
import { useModal } from '@framework/ui/hooks/useModal';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { tellFailure } from '@framework/ui/molecules/messages/AppSnackbar';
import { confirmation, failure } from '@framework/ui/utils/notices';

import { eGiftUpdateSpendingAmountRequest } from '../../model/actions';
import { cardEntryFor } from '../../model/routes';
import type { EGiftPaymentMethodModel, LinkedEGiftCard } from '../../model/types';
import { useShownCardLoading } from './useShownCardLoading';

/**
 * Both card types carry these fields, so the amount page and the top-up pages can take either one.
 * The balance becomes the amount: a card with a balance of 50 arrives there with amount 50.
 */
const asRouteCard = ({
  balance,
  cardNumber,
  expire,
}: LinkedEGiftCard | EGiftPaymentMethodModel) => ({
  amount: balance,
  cardNumber,
  expire,
  email: '',
});

export function useEGiftPaymentMethodLogic({ show }: Pick<SnackbarController, 'show'>) {
  const { t } = useLocale();
  const navigation = useAppNavigation();
  const analytics = useHook('usePaymentMethodsAnalytics')();
  const shownCard = useSelector(selectEGiftPaymentMethodData);
  const linkedCard = useSelector(selectLinkedEGiftCard);
  const willBePaidByEGift = useSelector(selectIsAmountRedeemedByEGiftCard);
  const isLinkedCardRedeemed = useSelector(selectWillBePaidByLinkedCard);
  // isLoading is split off so that it can be merged into isEGiftCardUpdating, while the other
  // results pass straight to the caller.
  const { isLoading, ...lookups } = useShownCardLoading(shownCard);
  const modal = useModal();

  // Success needs no handler here: useShownCardLoading listens for the same request and reloads
  // the linked card if the answer says that the card is linked.
  const spending = useOwnRequest(eGiftUpdateSpendingAmountRequest, {
    onSettled: tellFailure({ show }, () => failure(t('eGift.redemption.updateError'))),
  });
  const removal = useOwnRequest(removeEGiftCardRequest, {
    // The answer decides whether the notice mentions the unlinking, not the flag that was sent.
    onSuccess: ({ isCardUnlinked }) =>
      show(
        confirmation(t('eGift.removeSuccessMessage'), {
          description: isCardUnlinked ? t('eGift.removeLinkedSuccessSubtitle') : undefined,
        }),
      ),
    onSettled: tellFailure({ show }),
  });

  return {
    ...lookups,
    eGiftPaymentMethodData: shownCard,
    willBePaidByEGift,
    currency: useSelector(selectUserCurrency),
    isEgiftPaymentAvailable: useSelector(selectEGiftAvailable),
    isEGiftCardUpdating: isLoading || spending.loading || removal.loading,
    isEGiftRemoveConfirmationModalOpened: modal.opened,
    onRemoveEGiftCardPress: modal.openModal,
    onCancelEGiftCardRemovePress: modal.closeModal,
    onConfirmEGiftCardRemovePress: useStaticCallback(() => {
      analytics.sendPaymentMethodRemoveEGiftCardEvent();
      // The dialog closes before the request is sent, so progress shows through
      // isEGiftCardUpdating and not in the dialog.
      modal.closeModal();
      // If an eGift card is paying, the link goes only when the paying card is the linked one.
      // With willBePaidByEGift true and isLinkedCardRedeemed false, the flag is false and the
      // linked card stays linked. If no eGift card is paying, an existing linked card is itself
      // what gets removed.
      removal.send({ shouldUnlinkCard: willBePaidByEGift ? isLinkedCardRedeemed : !!linkedCard });
    }),
    onToggleEGift: useStaticCallback((isChecked: boolean) => {
      // The toggle acts on the linked card alone, so without one neither an event nor a request is
      // sent.
      if (!linkedCard) return;
      if (!isChecked) {
        analytics.sendPaymentMethodGiftCardBalanceRemovedEvent();
        // Switching off takes the card out of the payment but keeps its link, so it can be
        // switched on again.
        return removal.send({ shouldUnlinkCard: false });
      }
      analytics.sendPaymentMethodTapEvent({
        code: PaymentMethodCode.EGiftCard,
        iconName: paymentMethodIcon[PaymentMethodCode.EGiftCard],
        title: '',
      });
      analytics.sendPaymentMethodGiftCardBalanceUsedEvent();
      // Offers the whole balance, without comparing it with the order's total: a balance of 80 is
      // sent as 80 for an order of 30 too. The card is linked already, so no link is asked for.
      spending.send({
        cardNumber: linkedCard.cardNumber,
        amount: linkedCard.balance,
        shouldLinkCard: false,
      });
    }),

    // A top-up's checkout lies above an eGift flow. `navigate` would return to that and close the checkout.
    onAddEGiftCardPress: useStaticCallback(() =>
      navigation.push('eGift', cardEntryFor('eGiftAmount')),
    ),
    onChangeSpendingAmountPress: useStaticCallback(() => {
      if (!shownCard) return;
      // The amount page also needs to know whether the card has expired, which asRouteCard leaves
      // out because a top-up doesn't pass it.
      const card = { ...asRouteCard(shownCard), isExpired: shownCard.isExpired };
      navigation.push('eGift', { screen: 'eGiftRedeemedAmount', params: { card } });
    }),
    onTopUpEGiftCardPress: useStaticCallback(() => {
      if (!linkedCard) return;
      // A card flagged isNullBalance starts at the amount page, any other at its balance page.
      navigation.push('eGift', {
        screen: linkedCard.isNullBalance ? 'eGiftAmount' : 'eGiftBalance',
        params: { card: asRouteCard(linkedCard) },
      });
    }),
  };
}
