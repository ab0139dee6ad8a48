import type { AddressFields } from './addresses.types';
import type { CartData, CartTokens } from './cart.types';

export type AggregatedCheckoutInformation = CartData;

export interface ContactFields {
  email?: string;
  first_name?: string;
  last_name?: string;
  telephone?: string;
}

export interface ShippingInformation {
  shipping_address: AddressFields & ContactFields & { reuse_for_billing?: boolean };
  shipping_carrier_code: string;
  shipping_method_code: string;
  extension_attributes?: { click_and_collect_type?: string; store_code?: string };
}

export interface BillingInformation {
  addressData?: AddressFields | null;
  contactInformation?: ContactFields | null;
}

export interface OrderPlacement extends CartTokens {
  /** The attribution service's device identifiers. */
  adjustQuery?: object;
}

export interface PlacedOrder {
  order?: { id: string };
  /** Present when the payment goes on at the provider's page. */
  verification_action?: { redirect_url: string };
}
