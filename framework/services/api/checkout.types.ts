/*
 * Types for the checkout: an address with a chosen shipping method, a billing address with contact
 * fields, an order with its cart tokens, and the result of placing it. They hold at compile time
 * only, so nothing here checks an answer at run time.
 */
import type { CartAddress, CartData, CartTokens } from './cart.types';

export type AggregatedCheckoutInformation = CartData;

export type ContactFields = Pick<CartAddress, 'email' | 'first_name' | 'last_name' | 'telephone'>;

export interface ShippingInformation {
  shipping_address: CartAddress & { reuse_for_billing?: boolean };
  shipping_carrier_code: string;
  shipping_method_code: string;
  extension_attributes?: { click_and_collect_type?: string; store_code?: string };
}

export interface BillingInformation {
  addressData?: CartAddress | null;
  contactInformation?: ContactFields | null;
}

export interface OrderPlacement extends CartTokens {
  /** The attribution service's device identifiers. */
  adjustQuery?: object;
}

export interface PlacedOrder {
  /**
   * May be absent, so check it before reading the id.
   */
  order?: { id: string };
  /** Present when the payment goes on at the provider's page. */
  verification_action?: { redirect_url?: string } | null;
}
