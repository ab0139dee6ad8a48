import type { CartToken } from '@framework/services/api/cart.types';

export interface OrderConfirmationParams {
  orderId: string;
  cartToken: CartToken;
}

export interface ExternalPaymentParams {
  redirectUrl: string;
  paymentMethod: string;
  cartToken: CartToken;
}

declare module '@framework/core/navigation/routes' {
  interface Routes {
    orderConfirmation: OrderConfirmationParams;
    externalPaymentMethods: ExternalPaymentParams;
  }
}
