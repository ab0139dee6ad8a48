/*
 * Holds the state and actions of the contact form. On opening it requests the options; a submitted
 * form is checked by the scheme, then by a stricter phone check, and only then sent. A refused
 * send is shown at the field it concerns or, if there is none, as a general error. The inner hook
 * owns the form and the sending, the outer one adds the options, the choices and navigation.
 */
import { isValidPhoneNumber } from 'libphonenumber-js';
import { useLayoutEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { RequestError } from '@framework/core/errors/RequestError';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectCountryNumberCode } from '@framework/core/user/selectors';
import { useLocale } from '@framework/services/hooks';
import { useForm } from '@framework/ui/forms/useForm';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';
import { getFormattedlistOptions } from '@framework/ui/utils/getFormattedlistOptions';
import { confirmation, failure } from '@framework/ui/utils/notices';

import { getFeedbackOptionsRequest, sendContactUsFormRequest } from '../model/actions';
import {
  type ContactFormValues,
  emptyContactForm,
  getReasonOptions,
  prepareContactUsValidationScheme,
  toContactUsBody,
} from '../model/contactForm';
import { selectFeedbackOptions, selectReasonsOptions, selectTypeOptions } from '../model/selectors';

export type ContactUsModel = ReturnType<typeof useContactUs>;

export type ChoiceField = 'feedback' | 'type' | 'reason';

/**
 * Ties the shop's refusals to form fields. A code that is not listed has no field and leads to the
 * general error.
 */
const FIELD_BY_ERROR_CODE: Partial<Record<string, keyof ContactFormValues>> = {
  ERROR_CONTACT_US_INVALID_EMAIL: 'email',
  ERROR_CONTACT_US_EMPTY_EMAIL: 'email',
  ERROR_CONTACT_US_INVALID_MOBILE_NUMBER: 'mobile',
  ERROR_CONTACT_US_EMPTY_FIRST_NAME: 'firstName',
  ERROR_CONTACT_US_EMPTY_LAST_NAME: 'lastName',
};

const getFaultyField = (error: unknown) =>
  error instanceof RequestError ? FIELD_BY_ERROR_CODE[error.error_code ?? ''] : undefined;

/**
 * Once isSuccessSubmitted is true nothing here sets it back, so it lasts until the screen is
 * mounted anew.
 */
function useContactForm(countryCallingCode: string, isMobileNumberRequired: boolean) {
  const { t } = useLocale();
  const [isSuccessSubmitted, setIsSuccessSubmitted] = useState(false);
  const [sendFormError, setSendFormError] = useState<string>();
  const snackbar = useSnackbar();

  // The callbacks use form, which is declared further down; that works because they run only after
  // a send, when form has its value.
  const { send, loading } = useOwnRequest(sendContactUsFormRequest, {
    // When the user has left the screen, the result is told through the app-wide message instead.
    onSettled(error, isAway) {
      if (isAway)
        tellAnywhere(error ? failure(error.text) : confirmation(t('contactUs.successTitle')));
    },
    errorGroup: 'contactUs',
    // Only success empties the form; after a failure the values stay for another attempt.
    onSuccess() {
      form.resetForm();
      setIsSuccessSubmitted(true);
    },
    // The field is marked even if the user has already been told; only the second message is then
    // left out.
    onError: ({ originalError, text }, _id, isTold): void => {
      const field = getFaultyField(originalError);
      if (field) form.setFieldError(field, text);
      if (isTold) return;
      // The field can lie out of view above the button.
      if (field) snackbar.show(failure(text));
      else setSendFormError(text);
    },
  });

  const form = useForm({
    initialValues: emptyContactForm,
    validationSchema: useMemo(
      () => prepareContactUsValidationScheme(countryCallingCode, isMobileNumberRequired),
      [countryCallingCode, isMobileNumberRequired],
    ),
    // The body is built first because the phone check needs the full number with its country code.
    // If that check fails nothing is sent, and an empty mobile number skips it.
    onSubmit: (values, { setFieldError }) => {
      const body = toContactUsBody(values, countryCallingCode);
      // Stricter than the scheme, which finds a number among other characters too.
      if (values.mobile && !isValidPhoneNumber(body.mobile_number_full))
        setFieldError('mobile', 'validation.invalidMobile');
      else send(body);
    },
  });
  useHook('useFieldErrorAnalytics')(form);

  return {
    form,
    snackbar,
    isSuccessSubmitted,
    sendFormError,
    setSendFormError,
    sendFormLoading: loading,
  };
}

export function useContactUs({ isMobileNumberRequired }: { isMobileNumberRequired: boolean }) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const countryCallingCode = useSelector(selectCountryNumberCode);
  const reasonGroups = useSelector(selectReasonsOptions);
  // The setter is taken out here so that it is not passed on to the screen; onTryAgainPress is the
  // way to clear the error.
  const { form, setSendFormError, ...sending } = useContactForm(
    countryCallingCode,
    isMobileNumberRequired,
  );
  const fetchError = useOnRequestError(getFeedbackOptionsRequest, '').errorTexts;

  // The void matters: React would take a returned value for a clean-up function.
  useLayoutEffect(() => void dispatch(getFeedbackOptionsRequest()), [dispatch]);

  return {
    ...sending,
    form,
    countryCallingCode,
    isMobileNumberRequired,
    fetchError,
    fetchLoading: useRequestLoading(getFeedbackOptionsRequest).loading,
    feedbackOptions: getFormattedlistOptions(useSelector(selectFeedbackOptions)),
    typeOptions: getFormattedlistOptions(useSelector(selectTypeOptions)),
    reasons: getReasonOptions(reasonGroups, form.values),
    // The offered reasons are worked out from the values as they will be, not as they are. With
    // the reason "order_status", a change of feedback to a group without it sets the new feedback
    // and empties the reason in one step.
    onChoose: (field: ChoiceField, key: string) => {
      const next = { ...form.values, [field]: key };
      const isReasonOffered = getReasonOptions(reasonGroups, next).some(
        ({ value }) => value === next.reason,
      );
      void form.setValues(isReasonOffered ? next : { ...next, reason: '' });
    },
    // Serves both kinds of failure. It clears a send error without sending again, so the user
    // submits once more, and it requests the options again only if their load had failed.
    onTryAgainPress: () => {
      setSendFormError(undefined);
      if (fetchError) dispatch(getFeedbackOptionsRequest());
    },
    onSuccessButtonPress: useStaticCallback(() =>
      navigation.navigate('home', { screen: 'mainHome' }),
    ),
  };
}
