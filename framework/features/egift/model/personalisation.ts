/*
 * Prepares the cart line for a bought eGift card and tells whether the chosen personalisation is
 * filled in. The line joins the product and amount with one of two sender and recipient shapes,
 * picked by the option.
 */
import type { GiftCardPersonalisation } from '@framework/core/constants/shopping';
import type { NewGiftCardLine } from '@framework/services/api/cart.types';

import type { EGiftCardStyle, ForMePersonalisation, GiftPersonalisation } from './types';

export function prepareSelectedGiftCardPersonalisationOption(
  option: GiftCardPersonalisation | null,
  forMe: ForMePersonalisation,
  gift: GiftPersonalisation,
) {
  // Without an option the other form is checked, but the result is null either way.
  const isComplete =
    option === 'gift' ? gift.recipientName && gift.recipientEmail : forMe.name && forMe.email;
  return isComplete ? option : null;
}

interface Buyer {
  firstName?: string | null;
  email?: string | null;
}

/**
 * Empty texts fall through as well as missing ones. A guest who leaves "from" empty is named after
 * the recipient, and the sender's email comes from the buyer's account or else the recipient.
 */
const prepareCardAsGift = (
  { from, recipientName, recipientEmail, message }: GiftPersonalisation,
  buyer?: Buyer,
) => ({
  senderName: from || buyer?.firstName || recipientName,
  senderEmail: buyer?.email || recipientEmail,
  recipientName,
  recipientEmail,
  // Having a message is what tells a gift from a card for oneself.
  senderMessage: message || ' ',
});

const prepareCardForMe = ({ name, email }: ForMePersonalisation) => ({
  senderName: name,
  senderEmail: email,
  recipientName: name,
  recipientEmail: email,
  senderMessage: null,
});

interface Purchase {
  cardDetails: Pick<EGiftCardStyle, 'productCode' | 'itemType'>;
  totalAmount: string;
  personalisationOption: GiftCardPersonalisation;
  gift: GiftPersonalisation;
  forMe: ForMePersonalisation;
  /** Absent for a guest. */
  userDetails?: Buyer;
}

/**
 * The total is typed text, "25" becoming 25, so it should be validated before it gets here.
 */
export const prepareGitCardRequestData = (purchase: Purchase): NewGiftCardLine => ({
  productCode: purchase.cardDetails.productCode,
  productType: purchase.cardDetails.itemType,
  amount: Number(purchase.totalAmount),
  ...(purchase.personalisationOption === 'gift'
    ? prepareCardAsGift(purchase.gift, purchase.userDetails)
    : prepareCardForMe(purchase.forMe)),
});
