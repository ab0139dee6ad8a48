/*
 * Feeds two rows of the checkout page, contact details and billing address, with their text, their
 * visibility and a press handler. Both hooks read the store and change nothing in it. In each, the
 * tap event depends on whether the row already has content, so a first visit to an empty row is
 * not counted as a tap on filled-in data.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import {
  selectAggregatedContactInformation,
  selectContactInformationStringDetails,
  selectIsContactInformationFulfilled,
} from '../../model/selectors/contact';
import {
  selectBillingAddressFormValues,
  selectBillingAddressTitleString,
} from '../../model/selectors/delivery';
import {
  selectIsBillingAddressSectionVisible,
  selectIsContactInformationSectionVisible,
} from '../../model/selectors/sections';

export function useContactInformation() {
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const analytics = useHook('useSecureCheckoutAnalytics')();
  const contact = useSelector(selectAggregatedContactInformation);
  const details = useSelector(selectContactInformationStringDetails);
  // The prompt stands in when details is null or undefined. The memo keeps the same object between
  // renders until the details or the translation function change.
  const contactInformation: { title: string; subtitle?: string; distance?: string } = useMemo(
    () => details ?? { title: t('secureCheckout.tellUsSomeDetailsToContactYou') },
    [details, t],
  );

  return {
    contactInformation,
    isContactInformationFulfilled: useSelector(selectIsContactInformationFulfilled),
    isContactInformationSectionVisible: useSelector(selectIsContactInformationSectionVisible),
    onNavigateContactInformation: useStaticCallback(() => {
      // One filled field is enough: a contact with an empty name and a mobile number sends the
      // event, while one with all fields empty does not.
      if (Object.values(contact).some(Boolean)) analytics.sendSecureCheckoutContactInfoTapEvent();
      navigation.navigate('contactInformation');
    }),
  };
}

export function useBillingAddressData() {
  const navigation = useAppNavigation();
  const analytics = useHook('useSecureCheckoutAnalytics')();
  const billingAddressTitleString = useSelector(selectBillingAddressTitleString);
  const deliveryAddressFormValues = useSelector(selectBillingAddressFormValues);

  return {
    billingAddressTitleString,
    isBillingAddressSectionVisible: useSelector(selectIsBillingAddressSectionVisible),
    onSelectBillingAddressPress: useStaticCallback(() => {
      if (billingAddressTitleString) analytics.sendSecureCheckoutBillingAddressTapEvent();
      // The billing screen takes its starting values from here, so it is not opened without them.
      if (deliveryAddressFormValues)
        navigation.navigate('billingAddress', { deliveryAddressFormValues });
    }),
  };
}
