import type { CardFormValues, CardFormVariant, CardSelection } from './types';

export interface AddPaymentCardParams {
  /** Saves the card on the cart at once, instead of handing it to the payment step. */
  shouldReturnToCheckout?: boolean;
  formVariant?: CardFormVariant;
  formInitialValues?: Partial<CardFormValues>;
  context?: 'addingFirstCard';
}

declare module '@framework/core/navigation/routes' {
  interface Routes {
    /** The parameter's name keeps it out of storage and reports: see `withoutSecrets`. */
    secureCheckoutPaymentMethod: { creditCardRequestData?: CardSelection } | undefined;
    secureCheckoutAddPaymentCard: AddPaymentCardParams;
  }
}
