import type { PaymentMethodIcon } from '@framework/core/constants/payment';
import type { LastUsedPaymentMethod } from '@framework/core/user/types';
import type { CartItem } from '@framework/features/bag/model/types';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import type { ClickAndCollectItem } from '@framework/features/click-and-collect/model/types';
import type { CartAddress, ShippingMethod } from '@framework/services/api/cart.types';
import type { PlacedOrder } from '@framework/services/api/checkout.types';

import type { ExternalPaymentParams, OrderConfirmationParams } from './routes';

export interface CheckoutContactInformation {
  firstName: string;
  lastName: string;
  email: string;
  mobile: string;
}

/** Its `mobile` lacks the calling code. */
export interface ContactFormValues extends CheckoutContactInformation {
  /** Null when the switch was not shown. */
  communicationConsent: boolean | null;
  isVerified?: boolean;
}

export interface HomeDeliveryChoice {
  method: Pick<ShippingMethod, 'carrier_code' | 'method_code'>;
  addressData: CartAddress;
  saveToAddressBook?: boolean;
  saveAsDefault?: boolean;
}

export type CollectionStore = Pick<
  ClickAndCollectItem,
  'code' | 'name' | 'clickAndCollectShippingType' | 'addressData'
>;

export interface CheckoutTotals {
  currency: string;
  subTotal: number;
  discount: number;
  delivery: number;
  total: number;
  surcharge: number;
  /** What is left to pay after Ilvo points; null while none are applied. */
  payable: number | null;
  voucherDiscount?: number;
}

export interface CheckoutItem extends CartItem {
  promotions?: CartItem['price']['promotions'];
}

export interface CheckoutPaymentMethodOption {
  title: string;
  code: string;
  iconName: PaymentMethodIcon;
}

export interface SelectedCheckoutPaymentMethod extends LastUsedPaymentMethod {
  title: string;
  /** False when an eGift card leaves this method nothing to pay. */
  willBeFullyOrPartiallyPaid: boolean;
  partialAmountToPay: number;
}

export interface OrderRecommendations {
  title?: string;
  items: PlpProduct[];
}

export type PlacementNextStep =
  | { screen: 'orderConfirmation'; params: OrderConfirmationParams }
  | { screen: 'externalPaymentMethods'; params: ExternalPaymentParams };

export interface Placement extends PlacedOrder {
  /** Worked out before the order resets the state that it depends on. */
  nextStep: PlacementNextStep;
}

/** The two ways into the checkout for a shopper who is not signed in. */
export type LogInType = 'signIn' | 'guest';
export type SignInKind = 'signIn' | 'register';
