/*
 * Assembles what the gift card product page shows: the card styles, the amount form, the
 * personalisation row and the state of its purchase buttons. On mount it requests the bag and the
 * card details. The details' answer fills the form, the form's values select the style and the
 * total, and both go to useGiftCardPurchase, which does the buying. Unmounting clears the
 * personalisation, so it doesn't carry over to a later visit.
 */
import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useBriefly } from '@framework/core/hooks/useBriefly';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectUserCurrency } from '@framework/core/user/selectors';
import { fetchShoppingCartRequest } from '@framework/features/bag/model/actions';
import { share } from '@framework/platform/share';
import { useLocale } from '@framework/services/hooks';
import type { ButtonProps } from '@framework/ui/atoms/buttons/Button';

import { clearGiftCardPDPPersonalisation, eGiftDetailsRequest } from '../../model/actions';
import { extractEGiftCardDetailsAmount, startValuesOf } from '../../model/products';
import {
  selectCurrentEGiftPersonalisationOption,
  selectEGiftDetails,
  selectEGiftPersonalisationForMe,
  selectEGiftPersonalisationOther,
} from '../../model/selectors';
import { useGiftCardPurchase } from './useGiftCardPurchase';

/**
 * Describes the stored choice of recipient. Both texts are built on each render and the option
 * picks one, so without an option there is neither a title nor a description. Only a gift has a
 * title, as the text for oneself is a full phrase.
 */
function usePersonalisationRow() {
  const { t, joinList } = useLocale();
  const option = useSelector(selectCurrentEGiftPersonalisationOption);
  const { recipientName, recipientEmail } = useSelector(selectEGiftPersonalisationOther);
  const { email } = useSelector(selectEGiftPersonalisationForMe);
  const descriptions = {
    gift: joinList([recipientName, recipientEmail]),
    forMe: t('eGiftCard.forMe', { email }),
  };
  return {
    personalisationTitle: option === 'gift' ? t('eGiftCard.giftFor') : undefined,
    personalisationDescription: option && descriptions[option],
  };
}

/** Changes nothing: a brand overrides it to change the add button. */
export function useGiftCardDetailsButtonProps(props: ButtonProps): ButtonProps {
  return props;
}

export function useGiftCardDetailsData() {
  const { t } = useLocale();
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  // The details are missing until the request has answered. The empty list then leaves style
  // undefined, which disables both purchase buttons through isInvalid.
  const cardDetails = useSelector(selectEGiftDetails) ?? [];
  const { amountForm, confirmAmount, onBlurCustomGiftCardValue } = useHook(
    'useGiftCardVariantLogic',
  )({ cardsAmountLimits: cardDetails });
  // The form's styleIndex is a position in cardDetails, and the amount limits use the same order,
  // so the list must not be sorted or filtered for one of them alone.
  const style = cardDetails[amountForm.values.styleIndex];
  const totalAmount = extractEGiftCardDetailsAmount(amountForm.values, cardDetails);
  // runningPurchase and onAdd are kept back because the page receives them as ready button props;
  // the rest is passed on as it is.
  const { runningPurchase, onAdd, ...purchase } = useGiftCardPurchase({
    cardDetails: style,
    totalAmount,
    confirmAmount,
  });
  const isInvalid = !amountForm.isValid || !style || style.disabled;

  const isBagLoading = useBriefly(useRequestLoading(fetchShoppingCartRequest).loading);
  const list = useRequestLoading(eGiftDetailsRequest);
  // The form exists before the amounts are known, so its start values are set when they arrive. A
  // successful retry sets them again, and an empty answer leaves the form alone.
  useOnRequestSuccess(eGiftDetailsRequest, ([first]) => {
    if (first) void amountForm.setValues(startValuesOf(first.amount));
  });
  useLayoutEffect(() => {
    // The bag tells whether benefits stand in the way of a purchase.
    dispatch(fetchShoppingCartRequest());
    dispatch(eGiftDetailsRequest());
    // Screens opened on top don't unmount this page, so the personalisation survives the trip to
    // its forms and is cleared when the page itself goes.
    return () => void dispatch(clearGiftCardPDPPersonalisation());
  }, [dispatch]);

  // While one purchase runs, its own button shows the loading state and the other is disabled, so
  // the two can't be started side by side.
  return {
    ...purchase,
    ...usePersonalisationRow(),
    amountForm,
    onBlurCustomGiftCardValue,
    cardDetails,
    totalAmount,
    cardCurrency: useSelector(selectUserCurrency),
    loading: isBagLoading || list.loading,
    errorTexts: useOnRequestError(eGiftDetailsRequest, '').errorTexts,
    // Repeats the details request alone, since errorTexts reports that request and not the bag's.
    fetchGiftCardData: () => void dispatch(eGiftDetailsRequest()),
    isCheckoutDisabled: isInvalid || runningPurchase === 'addToCart',
    isCheckoutLoading: runningPurchase === 'checkout',
    secondaryButtonProps: useHook('useGiftCardDetailsButtonProps')({
      testID: 'addbottomBarButton',
      text: t('common.add'),
      icon: 'Bag',
      type: 'secondary',
      disabled: isInvalid || runningPurchase === 'checkout',
      loading: runningPurchase === 'addToCart',
      onPress: onAdd,
    }),
    onPersonalisationPress: () => navigation.navigate('giftCardPersonalisationOptions'),
    onShare: () => {
      // The link belongs to the chosen style, so there is nothing to share until one is loaded.
      if (style) void share({ title: t('eGiftCard.title'), url: style.product_page_url });
    },
  };
}
