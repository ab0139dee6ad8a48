/*
 * Redeems a message's promo code and reports the outcome. The pending message is kept in state
 * from the press until the request settles, so that the screen can tell which one is busy and the
 * analytics can name it. Where the outcome appears depends on whether the shopper is still on the
 * screen.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { applyShoppingCartCouponRequest } from '@framework/features/bag/model/actions';
import { selectShoppingCartItemsCount } from '@framework/features/bag/model/selectors';
import { copyToClipboard } from '@framework/platform/clipboard';
import { useLocale } from '@framework/services/hooks';
import { logDebug } from '@framework/services/logDebug';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';
import { confirmation, failure } from '@framework/ui/utils/notices';

import type { NotificationInboxItem } from '../model/types';

/** A message's code goes into the bag or, while that is empty, onto the clipboard. */
export function usePromoCode() {
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const analytics = useHook('useNotificationInboxAnalytics')();
  const snackBarProps = useSnackbar();
  const isCartItemsAvailable = useSelector(selectShoppingCartItemsCount) > 0;
  const [applying, setApplying] = useState<NotificationInboxItem>();

  const coupon = useOwnRequest(applyShoppingCartCouponRequest, {
    errorGroup: 'shopping_cart',
    // `onSuccess` would wait until the shopper is back at her messages, and then take her to the bag.
    onSettled(error, isAway) {
      // This only schedules a render. `applying` keeps its value within this call, so the
      // analytics below still receive the message.
      setApplying(undefined);
      if (error) analytics.sendNotificationInboxPromoCodeAppliedFailedEventEvent(applying);
      else if (!isAway) analytics.sendNotificationInboxPromoCodeAppliedSuccessEvent(applying);
      // Away from the inbox, a snackbar tells the result and the shopper stays where she is.
      // Otherwise the bag opens, with the error text or the success flag as its params.
      if (isAway)
        tellAnywhere(
          error ? failure(error.text) : confirmation(t('shopping_cart.addCouponMessage')),
        );
      else
        navigation.navigate('shoppingCartNavigator', {
          screen: 'shoppingCart',
          params: error ? { promoError: error.text } : { isPromoCodeAdded: true },
        });
    },
  });

  const confirmCopy = () =>
    snackBarProps.show(confirmation(t('notificationInbox.messages.promoCodeCopied')));

  function redeem(item: NotificationInboxItem) {
    if (!item.promoCode) return;
    // With a count of 1 the code is sent to the bag; with 0 it is copied. The message is stored
    // before sending so that it is known while the request runs.
    if (isCartItemsAvailable) {
      setApplying(item);
      analytics.sendNotificationInboxApplyPromoCodeClickEvent(item);
      coupon.send(item.promoCode);
    } else {
      analytics.sendNotificationInboxCopyPromoCodeClickEvent(item);
      // The confirmation appears only once copying has succeeded; a failure is just logged.
      copyToClipboard(item.promoCode).then(confirmCopy, logDebug);
    }
  }

  return {
    redeem,
    isCartItemsAvailable,
    isLoading: coupon.loading,
    currentNotificationId: applying?.id ?? '',
    snackBarProps,
  };
}
