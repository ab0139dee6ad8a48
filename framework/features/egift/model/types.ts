export interface LinkedEGiftCard {
  cardNumber: string;
  balance: number | string;
  /** "DD/MM/YYYY" */
  expire: string;
  image?: string;
  type?: string;
  isNullBalance: boolean;
  isExpired: boolean;
  qrCode: string;
}

export type CheckoutEGiftCardInfo = Pick<LinkedEGiftCard, 'cardNumber' | 'expire' | 'isExpired'>;

export interface EGiftCardDetails {
  cardNumber: string;
  email?: string;
  expiryDate?: string;
  expiryDateTimestamp?: number;
  mdcIdentifier?: string;
  countryCode?: string;
  cardHolderName?: string;
}

/** A card as a means of payment. */
export interface EGiftPaymentModel extends CheckoutEGiftCardInfo {
  balance: number | string;
  amountToPay: string;
  /** What this card pays. */
  willBePaid: number;
  /** What is left for other means. */
  canBePaid: number;
  isNullBalance: boolean;
  isLinked: boolean;
}
