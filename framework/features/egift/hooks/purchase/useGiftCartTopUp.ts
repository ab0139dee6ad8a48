/*
 * Runs a gift card's top-up from its bottom sheet: it loads the amounts on offer, holds the amount
 * form, sends the chosen amount and leads on to the checkout. The offer reaches the page through
 * the store, while a success listener puts its start values into the form. A successful top-up
 * answers with cart tokens, which are stored before the checkout opens. Errors of both requests
 * share one field and one retry handler.
 */
import { useEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { setShoppingCartToken } from '@framework/features/bag/model/actions';
import { useBottomMenu } from '@framework/ui/hooks/useBottomMenu';

import { addGiftCardTopUpRequest, getGiftCardTopUpDataRequest } from '../../model/actions';
import { extractEGiftCardDetailsAmount, sortAmounts, startValuesOf } from '../../model/products';
import { selectTopUpEGiftCardDetails } from '../../model/selectors';

/**
 * The offer loads without a cardNumber too, but submitting then sends nothing.
 */
export function useGiftCartTopUp(cardNumber?: string) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const cardMenu = useBottomMenu();
  const offer = useSelector(selectTopUpEGiftCardDetails);
  const topUpValues = useMemo(() => sortAmounts(offer?.amount ?? []), [offer]);
  const [topUpError, setTopUpError] = useState<ErrorTexts>();
  const offerError = useOnRequestError(getGiftCardTopUpDataRequest, '').errorTexts;

  const topUp = useOwnRequest(addGiftCardTopUpRequest, {
    onError: setTopUpError,
    onSuccess({ cart_token: token, guest_cart_token: guestToken }) {
      // The shopper may have closed the sheet or left the page, and then expects no checkout to open.
      if (!cardMenu.isOpen || !navigation.isFocused()) return;
      cardMenu.close();
      // The checkout works on the cart that the top-up has created, so its tokens must be in the
      // store before the navigation below.
      dispatch(setShoppingCartToken({ token, guestToken }));
      navigation.navigate('secureCheckoutDeliveryMethod', { isFromEgiftTopup: true });
    },
  });

  // A top-up has a single offer in place of card styles, so the limits are a list of one, or empty
  // until the offer has loaded.
  const { amountForm, onBlurCustomGiftCardValue } = useHook('useGiftCardVariantLogic')({
    cardsAmountLimits: offer ? [offer] : [],
    onSubmit(values) {
      // The amount is looked up in the sorted list that the page shows. Using offer.amount here
      // could pick another amount whenever sorting had changed the order.
      const amount = Number(extractEGiftCardDetailsAmount(values, [{ amount: topUpValues }]));
      if (cardNumber) topUp.send({ amount, card_number: cardNumber });
    },
  });

  useOnRequestSuccess(
    getGiftCardTopUpDataRequest,
    ({ amount }) => void amountForm.setValues(startValuesOf(amount)),
  );
  const loadOffer = useStaticCallback(() => void dispatch(getGiftCardTopUpDataRequest()));
  // Loads the offer on mount. This relies on loadOffer keeping its identity, as a new function on
  // each render would send the request again and again.
  useEffect(loadOffer, [loadOffer]);

  return {
    topUpValues,
    amountForm,
    onBlurCustomGiftCardValue,
    cardMenu,
    isTopUpValuesLoading: useRequestLoading(getGiftCardTopUpDataRequest).loading,
    isTopUpRequestLoading: topUp.loading,
    errorTextsCardTopUp: topUpError ?? offerError,
    // After a failed top-up this just clears the error, which brings the form back for another
    // press. Otherwise the offer itself failed and is requested again. A top-up error comes first
    // in both places, as it hides offerError.
    onTryAgainPress: () => (topUpError ? setTopUpError(undefined) : loadOffer()),
  };
}

export type TopUp = ReturnType<typeof useGiftCartTopUp>;
