import { PaymentMethodCode as Code } from '@framework/core/constants/payment';
import type { LastUsedPaymentMethod, SavedPaymentCard } from '@framework/core/user/types';
import type { ContactFields } from '@framework/services/api/checkout.types';
import type { PaymentMethodRequestData, SavedCardSelection } from './types';

export const toSavedCardSelection = (card: SavedPaymentCard): SavedCardSelection => ({
  code: Code.SavedCard,
  token: card.token,
  setAsDefault: card.isDefault,
  expirationDate: card.expirationDate,
  maskedCC: card.maskedCC,
  icon: card.type,
});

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
    const { email = '', mobile = '' } = contact
      ? { email: contact.email, mobile: contact.telephone }
      : (lastUsed?.data ?? {});
    return { code, data: { email, mobile } };
  }
  if (code !== Code.CreditCard) return { code };

  const digits = String(lastUsed?.data?.last_4_numbers).padStart(4, '0');
  const card = lastUsed ? savedCards.find(({ maskedCC }) => maskedCC === digits) : savedCards[0];
  return card ? toSavedCardSelection(card) : null;
}
