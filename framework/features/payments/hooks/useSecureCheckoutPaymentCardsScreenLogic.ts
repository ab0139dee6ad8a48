/*
 * Lets the shopper pick a saved card and passes it to the payment step as a route parameter; the
 * save itself happens there. The selection is worked out again on each render from the pressed
 * card, the last used one and the list.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { selectUserPaymentData } from '@framework/core/user/selectors';
import type { SavedPaymentCard } from '@framework/core/user/types';

import { findLastUsedCard, toSavedCardSelection } from '../model/prefill';
import { useSavedCards } from './useSavedCards';

export function useSecureCheckoutPaymentCardsScreenLogic() {
  const navigation = useAppNavigation();
  const { cards, ...load } = useSavedCards();
  const lastUsed = useSelector(selectUserPaymentData);
  const [pressedCard, onCardPress] = useState<SavedPaymentCard>();

  // The payment step may read the cards again after a press, so the pressed one is found by its token.
  const activeCards = cards.filter(({ isActive }) => isActive);
  // If the pressed card has gone from the list or is inactive, the last used card takes its place,
  // then the first active one. With no active card the result is undefined, which disables the
  // save button.
  const selectedCard =
    activeCards.find(({ token }) => token === pressedCard?.token) ??
    findLastUsedCard(activeCards, lastUsed) ??
    activeCards[0];

  return {
    ...load,
    cardsList: cards,
    selectedCard,
    onCardPress,
    isSaveButtonDisabled: !selectedCard,
    onManagePaymentMethodsPress: () => navigation.navigate('paymentMethods'),
    onAddCreditCardPress: () =>
      navigation.navigate('secureCheckoutAddPaymentCard', {
        shouldReturnToCheckout: true,
        formVariant: 'withSave',
        formInitialValues: { shouldBeSaved: true },
      }),
    onSavePress: useStaticCallback(() => {
      if (!selectedCard) return;
      // `setAsDefault` follows the spread, so it overrides any value from the helper and paying
      // with a card doesn't make it the default.
      navigation.navigate('secureCheckoutPaymentMethod', {
        creditCardRequestData: { ...toSavedCardSelection(selectedCard), setAsDefault: false },
      });
    }),
  };
}
