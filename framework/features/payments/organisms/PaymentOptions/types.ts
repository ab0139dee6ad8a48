/*
 * Describes what the payment list needs from its caller. The props fall into groups: the list and
 * its choice, the card, the Fawry contacts and the provider widgets. Since the whole set is passed
 * on to the inputs of the chosen method, the groups are required even when their method is not in
 * the list.
 */
import type { FormikContextType } from 'formik';
import type { ReactNode } from 'react';

import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import type { CheckoutPaymentMethodOption } from '@framework/features/checkout/model/types';
import type { FawryContact } from '@framework/services/api/payments.types';
import type { IconName } from '@framework/ui/theme/iconNames';

import type { CardPreview } from '../../model/cardPreview';
import type { CardFormValues } from '../../model/types';
import type { PostpayOffer, TabbyOffer, TamaraOffer } from '../../model/widgets';

export interface PaymentOptionsProps {
  paymentMethods: CheckoutPaymentMethodOption[];
  /**
   * Compared with the `code` of each option; null leaves every row closed.
   */
  selectedMethodCode: string | null;
  onPaymentMethodSelection: (option: CheckoutPaymentMethodOption) => void;
  onFormFieldFocus: (name: string) => void;
  isUserRegistered: boolean;
  isSAMarket: boolean;
  currency: string;
  /**
   * A plain number; PaymentOptions formats it and shows it with cash on delivery.
   */
  surchargeAmount: number;
  /** Shown beside the chosen method. */
  amountToPay?: number;

  /**
   * Null makes the card row an invitation to add a card. Guests do not see this row.
   */
  creditCardPreviewData: CardPreview | null;
  onAddCreditCardPress: () => void;
  /** Shown below the card, because the shopper can pay with another one than those that could not be read. */
  savedCardsError: ErrorTexts | null;
  /**
   * Runs when the shopper presses to try again after `savedCardsError`.
   */
  loadSavedCards: () => void;
  /**
   * Used for guests; a registered user's card row does not touch this form.
   */
  creditCardFormContext: FormikContextType<CardFormValues>;
  /**
   * Replaces the icon of the card method for guests.
   */
  creditCardPaymentProviderIcon: IconName;
  getPaymentProviderOnChange: (cardNumber: string) => void;

  paymentContactsFormContext: FormikContextType<FawryContact>;
  /**
   * Kept apart from the form context because it configures the mobile field and is no form value.
   */
  paymentContactsFormProps: { countryCallingCode: string };
  onFawryCashPointsLinkPress: () => void;

  tabbyWidgetProps: TabbyOffer;
  postpayWidgetProps: PostpayOffer;
  tamaraWidgetProps: TamaraOffer;

  /** Drawn below the methods. */
  children?: ReactNode;
  testID?: string;
}
