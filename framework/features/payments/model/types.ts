import type { PaymentMethodCode } from '@framework/core/constants/payment';
import type { FawryContact } from '@framework/services/api/payments.types';

export interface CardFormValues {
  /** May hold blanks. */
  cardNumber: string;
  /** "MM/YY" */
  expiryDate: string;
  cvv: string;
  shouldBeSaved?: boolean;
  shouldSetAsDefault?: boolean;
}

/** "withSave" adds the switch that saves the card, and "withDefault" the one that prefers it. */
export type CardFormVariant = 'basic' | 'withSave' | 'withDefault';

interface PlainSelection {
  code: string;
  icon?: string;
}

export interface NewCardSelection extends PlainSelection {
  code: typeof PaymentMethodCode.CreditCard;
  data: CardFormValues;
}

export interface SavedCardSelection extends PlainSelection {
  code: typeof PaymentMethodCode.SavedCard;
  token: string;
  setAsDefault: boolean;
  /** "MM/YY" */
  expirationDate: string;
  maskedCC: string;
}

export type CardSelection = NewCardSelection | SavedCardSelection;

export interface FawrySelection extends PlainSelection {
  code: typeof PaymentMethodCode.Fawry;
  data: FawryContact;
}

/** A chosen method, before it is saved on the cart. */
export type PaymentMethodRequestData =
  NewCardSelection | SavedCardSelection | FawrySelection | PlainSelection;

/** Feeds the card gateway only. */
export interface CardRequest {
  payment_method: { code: string };
  payload: {
    number: string;
    cvv: string;
    expiration_month: number;
    expiration_year: number;
    should_save?: boolean;
    should_set_as_default?: boolean;
  };
}
