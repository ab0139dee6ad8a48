/*
 * Takes a gift card from a press on add or checkout into the bag. A press first checks the bag's
 * benefits and the amount, then sends the request if a personalisation is stored, and otherwise
 * opens the personalisation screens. A checkout is remembered during that detour and resumed when
 * the page regains focus, whereas a plain add has to be pressed again. On success, the purchase
 * that was started decides between opening the checkout and showing a notice.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useUnsentInput } from '@framework/core/navigation/unsentInput';
import { useHook, type RootState } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { selectIsGuest, selectUserDetails } from '@framework/core/user/selectors';
import { selectIsBenefitsInShoppingCartApplied } from '@framework/features/bag/model/selectors';
import { useOpenBagCheckout } from '@framework/features/checkout/shared/useOpenBagCheckout';
import { goToBag } from '@framework/features/deep-links/shared/goToBag';
import { useLocale } from '@framework/services/hooks';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';
import { confirmation, failure } from '@framework/ui/utils/notices';

import { addGiftCardToShoppingCartRequest } from '../../model/actions';
import { prepareGitCardRequestData } from '../../model/personalisation';
import {
  selectCurrentEGiftPersonalisationOption,
  selectEGiftPersonalisationForMe,
  selectEGiftPersonalisationOther,
} from '../../model/selectors';
import type { EGiftCardStyle } from '../../model/types';

type PurchaseProcessOptions = 'addToCart' | 'checkout';

interface Choice {
  /**
   * Undefined until a style is loaded; add then sends nothing and returns false.
   */
  cardDetails?: EGiftCardStyle;
  totalAmount: string;
  /**
   * Returns false if it had to correct a typed amount. The purchase stops there, so that the
   * shopper sees the new amount before she buys.
   */
  confirmAmount: () => boolean;
}

/** Puts the chosen card into the bag, after asking whom it is for. */
export function useGiftCardPurchase({ cardDetails, totalAmount, confirmAmount }: Choice) {
  const { t } = useLocale();
  const navigation = useAppNavigation();
  const openCheckout = useOpenBagCheckout();
  const store = useStore<RootState>();
  const { sendEGiftPDPCheckoutEvent } = useHook('useGiftCardDetailsAnalytics')();
  const snackbarProps = useSnackbar();
  const [startedPurchase, setStartedPurchase] = useState<PurchaseProcessOptions>();
  useUnsentInput(!!useSelector(selectCurrentEGiftPersonalisationOption));
  // A ref, because the flag changes nothing on screen and the focus effect must read its current
  // value without being created anew.
  const isCheckoutPending = useRef(false);

  const addition = useOwnRequest(addGiftCardToShoppingCartRequest, {
    errorGroup: 'products.addToShoppingCart',
    // A shopper who has left the page must hear that the card is in the bag, or she would add another.
    onSettled: tellIfAway(t('eGiftCard.cardAddedTitle')),
    // isTold means that onSettled has already given the news, so a second notice is left out.
    onError({ text }, _id, isTold) {
      if (!isTold) snackbarProps.show(failure(text));
    },
    onSuccess(_data, _id, isTold) {
      // This also keeps the checkout from opening over whatever page the shopper has moved on to.
      if (isTold) return;
      if (startedPurchase === 'checkout') return openCheckout();
      snackbarProps.show(
        confirmation(t('eGiftCard.cardAddedTitle'), {
          actionName: t('products.viewBag'),
          onActionPress: goToBag,
        }),
      );
    },
  });

  /** False while the card has no personalisation. */
  const add = useStaticCallback((purchase: PurchaseProcessOptions) => {
    // Reads the store at the moment of the call. The focus effect can run right after a form has
    // stored its values, when values from the last render could be out of date.
    const state = store.getState();
    const personalisationOption = selectCurrentEGiftPersonalisationOption(state);
    if (!personalisationOption || !cardDetails) return false;
    // Remembers which button was pressed, both for its loading state and for the step after
    // success.
    setStartedPurchase(purchase);
    // A guest's userDetails are left undefined; for other shoppers they come from the store.
    addition.send({
      requestData: prepareGitCardRequestData({
        cardDetails,
        totalAmount,
        personalisationOption,
        gift: selectEGiftPersonalisationOther(state),
        forMe: selectEGiftPersonalisationForMe(state),
        userDetails: selectIsGuest(state) ? undefined : selectUserDetails(state),
      }),
    });
    return true;
  });

  useFocusEffect(
    useCallback(() => {
      if (isCheckoutPending.current) add('checkout');
      // The flag lasts for one return. If the shopper comes back without having chosen an option,
      // add returns false and the checkout is dropped, not started at some later focus.
      isCheckoutPending.current = false;
    }, [add]),
  );

  function start(purchase: PurchaseProcessOptions) {
    if (selectIsBenefitsInShoppingCartApplied(store.getState()))
      return snackbarProps.show(
        failure(t('eGiftCard.messages.benefitsInCart'), { iconName: 'Warning' }),
      );
    // A checkout resumed on focus calls add directly, so it doesn't send this event a second time.
    if (purchase === 'checkout') sendEGiftPDPCheckoutEvent();
    // The amount is checked before anything is sent. If 5 is typed and the lower limit is 10, the
    // field becomes 10 and the press ends here; the next press passes and reaches add. A true
    // result from add means the request is on its way, so just a missing personalisation or style
    // leads further.
    if (!confirmAmount() || add(purchase)) return;
    // A press on add sets the flag to false, which also cancels an earlier checkout still waiting.
    isCheckoutPending.current = purchase === 'checkout';
    navigation.navigate('giftCardPersonalisationOptions');
  }

  // startedPurchase keeps its value after the request has ended, so it counts as running only
  // while the request loads.
  return {
    snackbarProps,
    runningPurchase: addition.loading ? startedPurchase : undefined,
    onAdd: useStaticCallback(() => start('addToCart')),
    onCheckout: useStaticCallback(() => start('checkout')),
  };
}
