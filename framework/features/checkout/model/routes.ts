/*
 * Declares the checkout's screens and the parameters that each takes, by adding them to the app's
 * shared Routes interface. It holds types alone and has no effect at run time.
 */
import type { PickedOption } from '@framework/features/addresses/model/routes';
import type {
  AddressFormValues,
  DeliveryAddressChoice,
} from '@framework/features/addresses/model/types';
import type { PaymentMethodRequestData } from '@framework/features/payments/model/types';
import type { CartToken, ShippingMethod } from '@framework/services/api/cart.types';

export interface OrderConfirmationParams {
  orderId: string;
  cartToken: CartToken;
}

export interface ExternalPaymentParams {
  redirectUrl: string;
  paymentMethod: string;
  cartToken: CartToken;
}

/**
 * TypeScript merges this interface with the one in the named module, so the path must be that
 * module's and a key must not clash with another feature's.
 */
declare module '@framework/core/navigation/routes' {
  interface Routes {
    secureCheckout: undefined;
    deliveryOptions: undefined;
    /** The checkout page. Returning to it adds to its parameters. */
    secureCheckoutDeliveryMethod:
      | { guestEmail?: string; isFromEgiftTopup?: boolean; externalPaymentError?: string }
      | undefined;
    /**
     * The choice of address is required, the method optional. Its code is enough, so callers need
     * not hold a full shipping method.
     */
    shippingMethod: DeliveryAddressChoice & {
      shippingMethod?: Pick<ShippingMethod, 'method_code'>;
    };
    contactInformation: undefined;
    billingAddress: PickedOption & { deliveryAddressFormValues: AddressFormValues };
    /**
     * The payment selection is optional, so the screen must also cope with being opened without
     * one.
     */
    checkoutOtpVerification: { paymentMethodData: PaymentMethodRequestData } | undefined;
    orderConfirmationCartDetails: { orderNumber: string };
    orderConfirmation: OrderConfirmationParams;
    externalPaymentMethods: ExternalPaymentParams;
  }
}
