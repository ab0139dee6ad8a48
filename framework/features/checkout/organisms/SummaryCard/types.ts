import type { TotalLineProps } from '@framework/ui/molecules/prices/TotalLine';

export interface VatPolicyData {
  vatInfo?: string;
  onPrivacyPolicyLinkPress?: () => void;
  onTermsAndConditionsLinkPress?: () => void;
  onReturnPolicyLinkPress?: () => void;
}

export interface PaidMethod {
  /** The main method first, then an eGift card or points that paid a share. */
  type: string[];
  icons?: string[];
  maskedCC?: string;
  loyaltyCard?: string | null;
  referenceNumber?: string;
}

export interface SummaryCardProps {
  /** The running totals of a checkout; otherwise those of a placed order. */
  isSecureCheckout?: boolean;
  currency?: string;
  loading?: boolean;
  /** Without it there are no amount rows. */
  subTotalPrice?: number;
  discount?: number;
  voucherDiscount?: number;
  surcharge?: number;
  delivery?: number;
  isClickAndCollectMethod?: boolean;
  vatPolicyData?: VatPolicyData;
  showZeroPaymentSourceAmounts?: boolean;
  paymentSourcesPriceType?: TotalLineProps['typePrice'];
  showPaymentSourcesDivider?: boolean;
  testID?: string;

  // Of a checkout
  ilvoCardTotals?: { ilvoPaymentTotal: number; convertedIlvoPaymentTotal: number };
  eGiftSpending?: number;
  /** Any value, even an empty one, hides the eGift card's row. */
  eGiftSpendingTitle?: string;
  otherSpending?: number;
  otherSpendingTitle?: string;

  // Of an order
  paymentMethod?: PaidMethod;
  ilvoPointsPayment?: number;
  ilvoRedeemedPoints?: number;
  amountPaidByAdditionalMethod?: number;
  mainPaymentPrice?: number;
  showPaymentDetails?: boolean;
  hidePaidInfoHeaderContainer?: boolean;
  totalPaid?: number;
  /** The share of the main method has not been paid yet. */
  isToBePaid?: boolean;
}
