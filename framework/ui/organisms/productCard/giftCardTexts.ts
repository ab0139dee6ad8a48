/*
 * Turns the gift card data of a product line into the texts shown on the card, with an empty
 * string meaning that there is no line to draw.
 */
import { GIFT_CARD_PERSONALISATION_VALUES } from '@framework/core/constants/shopping';
import type { Translate } from '@framework/services/locale/LocaleService';

export interface GiftCardLineData {
  personalisationOption?: string | null;
  name?: string | null;
  email?: string | null;
  cardNumber?: string | null;
}

export function convertGiftCardPersonalisationText(
  t: Translate,
  cardData?: GiftCardLineData | null,
): string {
  if (!cardData?.personalisationOption || !cardData.email) return '';
  const { personalisationOption, name, email } = cardData;
  // A gift without a name falls back to the "for me" text, which needs just the email.
  const isGift = personalisationOption === GIFT_CARD_PERSONALISATION_VALUES.gift && name;
  return isGift ? `${t('eGiftCard.giftFor')} ${name} ${email}` : t('eGiftCard.forMe', { email });
}

export function convertGiftCardNumberText(
  t: Translate,
  cardData?: GiftCardLineData | null,
): string {
  if (!cardData?.cardNumber) return '';
  // Puts a space after each full group of four: "12345678" becomes "1234 5678 ", and `trimEnd`
  // removes the last space. "1234567890" becomes "1234 5678 90".
  return `${t('eGift.cardNo')} ${cardData.cardNumber.replace(/.{4}/g, '$& ').trimEnd()}`;
}
