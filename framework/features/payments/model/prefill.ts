/*
 * Picks the payment method that is selected before the shopper chooses one. The last used method
 * leads, with a credit card assumed when there is none, and it must be among the applicable ones.
 * A card is then looked up among the saved cards, Fawry gets its contact data, and other methods
 * need just their code.
 */
import { PaymentMethodCode as Code } from '@framework/core/constants/payment';
import type { LastUsedPaymentMethod, SavedPaymentCard } from '@framework/core/user/types';
import type { ContactFields } from '@framework/services/api/checkout.types';
import { lastFourDigits } from './cardPreview';
import type { PaymentMethodRequestData, SavedCardSelection } from './types';

export const toSavedCardSelection = (card: SavedPaymentCard): SavedCardSelection => ({
  code: Code.SavedCard,
  token: card.token,
  setAsDefault: card.isDefault,
  expirationDate: card.expirationDate,
  maskedCC: card.maskedCC,
  icon: card.type,
});

/**
 * Compares the last four digits alone, so of two cards that share them the first is found. The
 * check is for undefined because 0 is a real value, standing for "0000".
 */
export function findLastUsedCard(
  cards: SavedPaymentCard[],
  lastUsed: LastUsedPaymentMethod | null,
) {
  const digits = lastUsed?.code === Code.CreditCard ? lastUsed.data?.last_4_numbers : undefined;
  if (digits === undefined) return undefined;
  return cards.find(({ maskedCC }) => maskedCC === lastFourDigits(digits));
}

/** The method that the checkout fills in by itself. `savedCards` has the default card first. */
export function prepareSavePaymentMethodRequestData(
  lastUsed: LastUsedPaymentMethod | null,
  savedCards: SavedPaymentCard[],
  applicableMethods: { code: string }[],
  contact: ContactFields | null,
): PaymentMethodRequestData | null {
  const code = lastUsed?.code ?? Code.CreditCard;
  if (!applicableMethods.some((method) => method.code === code)) return null;

  if (code === Code.Fawry) {
    // The contact of the checkout comes before the remembered one.
    const { email = '', mobile = '' } = contact
      ? { email: contact.email, mobile: contact.telephone }
      : (lastUsed?.data ?? {});
    return { code, data: { email, mobile } };
  }
  if (code !== Code.CreditCard) return { code };

  const activeCards = savedCards.filter(({ isActive }) => isActive);
  // A last used card that is gone or inactive yields null, with no fallback to another card.
  const card = lastUsed ? findLastUsedCard(activeCards, lastUsed) : activeCards[0];
  return card ? toSavedCardSelection(card) : null;
}
