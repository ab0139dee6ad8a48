/*
 * Builds the Formik form for the Fawry email and mobile number, fills it from the store and
 * decides how a valid submission is saved. If the verification hook already reports the method as
 * verified, the data goes straight to `useSavePaymentMethod`. Otherwise the same data is handed to
 * the verification hook, which takes over the save.
 */
import type { FormikContextType } from 'formik';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { object, string } from 'yup';

import { PaymentMethodCode } from '@framework/core/constants/payment';
import { useHook } from '@framework/core/registry';
import { selectCountryNumberCode } from '@framework/core/user/selectors';
import { selectAggregatedContactInformationWithoutCountryCode } from '@framework/features/checkout/model/selectors/contact';
import { selectPaymentContacts } from '@framework/features/checkout/model/selectors/paymentMethods';
import type { FawryContact } from '@framework/services/api/payments.types';
import { EMAIL_VALIDATE_REGEX, NUMBER_WITHOUT_DOT } from '@framework/ui/forms/patterns';
import { useForm } from '@framework/ui/forms/useForm';

import { useSavePaymentMethod } from '../useSavePaymentMethod';

const validationSchema = object({
  email: string()
    .matches(EMAIL_VALIDATE_REGEX, 'validation.invalidEmail')
    .required('validation.emptyEmail'),
  mobile: string()
    .matches(NUMBER_WITHOUT_DOT, 'validation.invalidMobile')
    .required('validation.contactMobileNumber'),
});

export function usePaymentContactFormLogic() {
  const save = useSavePaymentMethod();
  const verification = useHook('useFawryVerificationOnSaveLogic')();
  const countryCallingCode = useSelector(selectCountryNumberCode);
  const contact = useSelector(selectAggregatedContactInformationWithoutCountryCode);
  // The fallback works on the whole object: once payment contacts exist, both fields come from
  // them, even if one is blank.
  const { email, mobile } = useSelector(selectPaymentContacts) ?? contact;

  // With calling code 971, `+971501234567` is shown as `501234567`, and a number without that
  // prefix stays as it is. Because of `enableReinitialize`, a change in the stored contact or the
  // calling code resets the form and drops what was typed.
  const form: FormikContextType<FawryContact> = useForm({
    // A number that the checkout filled in by itself is remembered with its calling code.
    initialValues: { email, mobile: mobile.replace(`+${countryCallingCode}`, '') },
    enableReinitialize: true,
    validationSchema,
    onSubmit(data) {
      if (verification.isFawryPaymentMethodVerified) save({ code: PaymentMethodCode.Fawry, data });
      else verification.verifyAndSaveFawryPaymentMethod({ data });
    },
  });
  useHook('useFieldErrorAnalytics')(form);

  return {
    paymentContactsFormContext: form,
    paymentContactFormProps: useMemo(() => ({ countryCallingCode }), [countryCallingCode]),
  };
}
