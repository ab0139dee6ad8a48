/*
 * Gives the checkout steps their analytics senders, one hook for sign-in, contact information,
 * shipping methods and billing address. Calling a sender passes an event name, with a field name
 * where needed, to the shared send function. The returned objects and functions are rebuilt on
 * each render, so listing them as effect dependencies would rerun the effect each time.
 */
import { useSelector } from 'react-redux';

import { ShippingMethodsCodes } from '@framework/core/constants/delivery';
import { selectAddressFormFields } from '@framework/features/addresses/model/selectors';
import { getTranslationForEnglish } from '@framework/features/analytics/model/englishNames';
import type { PlainEventName } from '@framework/features/analytics/model/events';
import { transformCustomErrorMessage } from '@framework/features/analytics/model/payloads/errors';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import type { ShippingMethod } from '@framework/services/api/cart.types';
import { useLocale } from '@framework/services/hooks';

/**
 * Partial, so that looking up a method code outside this table is typed as possibly undefined and
 * the caller has to handle it.
 */
const SHIPPING_METHOD_EVENTS: Partial<Record<string, PlainEventName>> = {
  [ShippingMethodsCodes.standard]: 'e_c_homedelivery_tap_standard',
  [ShippingMethodsCodes.someDay]: 'e_c_homedelivery_tap_sameday',
  [ShippingMethodsCodes.express]: 'e_c_homedelivery_tap_express',
};

export function useSecureCheckoutSignInAnalytics() {
  const send = useSendAnalyticsEvent();

  return {
    sendOnboardingTapGuestCheckoutEvent: () => send({ name: 'e_c_onboarding_tap_guestcheckout' }),
    sendOnboardingTapSignInOrRegisterEvent: () =>
      send({ name: 'e_c_onboarding_tap_signin_register' }),
    sendOnboardingFieldEntryPrecontinueEvent: () =>
      send({ name: 'e_c_onboarding_field_entry_precontinue', data: { field_name: 'Email' } }),
    sendOnboardingContinueAsGuestEvent: () => send({ name: 'e_c_onboarding_continue_as_guest' }),
    sendOnboardingTapRegisterEvent: () => send({ name: 'e_c_onboarding_tap_register' }),
    sendOnboardingTapSignInEvent: () => send({ name: 'e_c_onboarding_tap_signin' }),
  };
}

export function useContactInformationAnalytics() {
  const send = useSendAnalyticsEvent();

  return {
    // Sends the English name of the field, whatever language the shopper uses, so that reports do
    // not split by language. For 'email' the key looked up is contactInformation.email; if that
    // gives null or undefined, the raw field name is sent.
    sendContactInformationFieldEntryPresaveEvent: (field: string) =>
      send({
        name: 'e_c_contactinformation_field_entry',
        data: { field_name: getTranslationForEnglish(`contactInformation.${field}`) ?? field },
      }),
    sendContactInformationSaveEvent: () => send({ name: 'e_c_contactinformation_save' }),
  };
}

export function useShippingMethodsAnalytics() {
  const send = useSendAnalyticsEvent();

  return {
    sendHomeDeliveryTapShippingMethodEvent: (method: ShippingMethod) => {
      // A method code found in the table has an event of its own and needs no data. Any other code
      // is reported as 'other', with the carrier title telling the methods apart.
      const name = SHIPPING_METHOD_EVENTS[method.method_code];
      if (name) send({ name });
      else send({ name: 'e_c_homedelivery_tap_other', data: { field_name: method.carrier_title } });
    },
    sendHomeDeliveryDeliveryOptionSaveEvent: () =>
      send({ name: 'e_c_homedelivery_deliveryoption_save' }),
  };
}

export function useBillingAddressAnalytics() {
  const send = useSendAnalyticsEvent();
  const { t } = useLocale();
  const fields = useSelector(selectAddressFormFields);

  return {
    // The field name goes out exactly as given, so unlike in the contact information step, the
    // caller decides its wording.
    sendBillingAddressFieldEntryEvent: (field_name: string) =>
      send({ name: 'e_c_billingaddress_field_entry_presave', data: { field_name } }),
    sendBillingAddressSaveEvent: () => send({ name: 'e_c_billingaddress_save' }),
    // Sends nothing: it returns the message built from the address form fields and the translator
    // of the current render.
    extractCustomErrorMessage: (fieldName: string, messageKey: string) =>
      transformCustomErrorMessage(fieldName, messageKey, fields, t),
  };
}
