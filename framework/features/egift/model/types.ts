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
  expiryDateTimestamp?: string | number;
  mdcIdentifier?: string;
  countryCode?: string;
  cardHolderName?: string;
}

export interface EGiftPaymentMethodModel extends CheckoutEGiftCardInfo {
  balance: number | string;
  amountToPay: string;
  /** What this card pays. */
  willBePaid: number;
  /** What is left for other means. */
  canBePaid: number;
  isNullBalance: boolean;
  isLinked: boolean;
}

/** A card whose code was accepted, as the eGift pages hand it to each other. */
export interface EGiftCardBalance {
  cardNumber: string;
  amount: number | string;
  /** "DD/MM/YYYY", or empty while it is not known. */
  expire: string;
  email?: string;
}

export interface EGiftAmountOption {
  type: 'text';
  value: string;
  attribute_title: string;
  attribute_name: string;
  disabled: boolean;
  /** The last option of every list: the shopper types the amount. */
  isOther?: boolean;
}

/** The limits of a typed amount. One that the product lacks is NaN, which limits nothing. */
export interface AmountLimits {
  minAmount: number;
  maxAmount: number;
}

/** A card on sale, shaped as an option of the attribute selector. */
export interface EGiftCardStyle extends AmountLimits {
  type: 'image';
  /** The address of its picture. */
  value: string;
  attribute_title: string;
  attribute_name: string;
  disabled: boolean;
  isSquare: true;
  itemType: string;
  itemName: string;
  amount: EGiftAmountOption[];
  product_page_url?: string;
  productCode: string;
}

export interface GiftCardVariantValues {
  styleIndex: number;
  amountIndex: number;
  customAmount: string;
  /** The position of the "Other" option. */
  amountLength: number;
}

export interface GiftPersonalisation {
  from: string;
  recipientName: string;
  recipientEmail: string;
  message: string;
}

export interface ForMePersonalisation {
  name: string;
  email: string;
}

export interface EGiftPayment {
  cardNumber: string;
  amount: number | string;
  shouldLinkCard: boolean;
}
