/*
 * Gives the delivery map screen a named sender for each of its analytics events, and a function
 * that turns a field's error key into the message to report. Address book and home delivery events
 * have separate names, and the caller decides which of them applies.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import { transformCustomErrorMessage } from '@framework/features/analytics/model/payloads/errors';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import { useLocale } from '@framework/services/hooks';

import { selectAddressFormFields } from '../../model/selectors';

export function useMapDeliveryAnalytics() {
  const send = useSendAnalyticsEvent();
  const { t } = useLocale();
  const fields = useSelector(selectAddressFormFields);

  // Keeps the object's identity between renders, so callers can list it as a dependency.
  return useMemo(
    () => ({
      sendHomeDeliveryFieldEntryEvent: (field_name: string) =>
        send({ name: 'e_c_homedelivery_field_entry', data: { field_name } }),
      sendHomeDeliveryConfirmLocationPinEvent: () =>
        send({ name: 'e_c_homedelivery_confirm_location_pin' }),
      sendHomeDeliverDeliveryAddressSaveEvent: () =>
        send({ name: 'e_c_homedelivery_deliveryaddress_save' }),
      sendAddressBookFieldEntryEvent: (field_name: string) =>
        send({ name: 'e_c_addaddress_field_entry_presave', data: { field_name } }),
      sendAddressBookAsDefaultEvent: () => send({ name: 'e_c_addaddress_saveasdefault' }),
      sendAddressBookSaveEvent: () => send({ name: 'e_c_addaddress_save' }),
      // Reads the current fields and translations, which is why both are dependencies: without
      // them, errors would still be described with the fields from before the definition was
      // loaded.
      extractCustomErrorMessage: (fieldName: string, messageKey: string) =>
        transformCustomErrorMessage(fieldName, messageKey, fields, t),
    }),
    [send, fields, t],
  );
}
