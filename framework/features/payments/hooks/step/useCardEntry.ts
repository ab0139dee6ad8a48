/*
 * Supplies the card part of the payment step in two forms. A guest fills in a form on the step,
 * and valid values go straight to saving; a customer is sent to another screen, and the card
 * handed back is turned into a preview. Both hooks are independent of each other and return what
 * the step needs to draw its card section.
 */
import { useCallback, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { selectUserSavedPaymentMethods } from '@framework/core/user/selectors';
import { selectIsEGiftTopUpFlow } from '@framework/features/checkout/model/selectors/eGift';
import { selectSecureCheckoutPaymentMethodData } from '@framework/features/checkout/model/selectors/paymentMethods';

import { GENERIC_CARD, getPaymentProvider, type CardBrand } from '../../model/cardBrand';
import { prepareCardPreview } from '../../model/cardPreview';
import { toNewCardSelection } from '../../model/payloads';
import type { CardSelection } from '../../model/types';
import { useSavePaymentMethod } from '../useSavePaymentMethod';

/** A guest types her card on the payment step itself. */
export function useGuestCard(isCardChosen: boolean) {
  const save = useSavePaymentMethod();
  const [brand, setBrand] = useState<CardBrand>(GENERIC_CARD);

  // The form can be submitted while another method is selected; the check keeps its values from
  // being saved then.
  const form = useHook('useCreditCardValidation')((values) => {
    if (isCardChosen) save(toNewCardSelection(values));
  });
  useHook('useFieldErrorAnalytics')(form.creditCardFormContext);

  // The brand icon follows the typed number and starts as the generic card. The callback has no
  // dependencies, so its identity is stable.
  return {
    ...form,
    creditCardPaymentProviderIcon: brand,
    getPaymentProviderOnChange: useCallback(
      (cardNumber: string) => setBrand(getPaymentProvider(cardNumber)),
      [],
    ),
  };
}

/** A customer picks or types her card on another screen, which hands it back as `picked`. */
export function useCustomerCard(picked: CardSelection | undefined) {
  const navigation = useAppNavigation();
  const onCart = useSelector(selectSecureCheckoutPaymentMethodData);
  const hasSavedCards = useSelector(selectUserSavedPaymentMethods).length > 0;
  const isTopUp = useSelector(selectIsEGiftTopUpFlow);

  const onAddCreditCardPress = useStaticCallback(() => {
    // A top-up goes to the form even when she has saved cards. There the card is not marked for
    // saving and the basic variant is used; otherwise shouldBeSaved starts as true.
    if (hasSavedCards && !isTopUp) return navigation.navigate('secureCheckoutPaymentCards');
    navigation.navigate('secureCheckoutAddPaymentCard', {
      context: 'addingFirstCard',
      formInitialValues: { shouldBeSaved: !isTopUp },
      formVariant: isTopUp ? 'basic' : undefined,
    });
  });

  return {
    onAddCreditCardPress,
    creditCardPreviewData: useMemo(() => prepareCardPreview(picked, onCart), [picked, onCart]),
  };
}
