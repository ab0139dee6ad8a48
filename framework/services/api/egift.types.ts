/*
 * Types for gift cards: the products on offer, what is known of a card, and the values for codes,
 * spending and top-ups. Balances and redeemed sums may arrive as numbers or as text, so convert
 * them before calculating.
 */
import type { CartToken } from './cart.types';

export interface EGiftProduct {
  product_code: string;
  name?: string;
  item_type: string;
  product_page_url?: string;
  tervalo_stock_status?: string;
  /** The fixed amounts. */
  values?: (string | number)[];
  custom_attributes?: { attribute_code: string; value: string | string[] }[];
}

export interface EGiftCodeReceipt {
  /** Where the code went. */
  email?: string;
}

export interface EGiftCardRecord {
  /**
   * Compare two cards only after turning both numbers into text, since 123 and '123' are not equal
   * under `===`.
   */
  card_number: string | number;
  email?: string;
  card_holder_name?: string;
  current_balance?: number | string;
  /** A date in text, or milliseconds since 1970. */
  expiry_date?: string | number;
  expiry_date_timestamp?: string | number;
  mdc_identifier?: string;
  country_code?: string;
  image?: string;
  type?: string;
  track_value?: string;
}

export interface EGiftCardCode {
  cardNumber: string;
  otp: string;
}

export interface EGiftSpending {
  cardNumber: string;
  amount: number;
  cartToken?: CartToken;
}

export interface EGiftRedemption {
  /** 0 when the card covers the order. */
  balance_payable?: number | string;
  /**
   * As text it would be joined rather than added: '5' + 1 gives '51'.
   */
  redeemed_amount?: number | string;
  current_balance?: number | string;
}

export interface EGiftTopUp {
  amount: number;
  card_number: string;
  email?: string;
}

export interface TopUpCart {
  cart_token: string;
  guest_cart_token?: string;
}
