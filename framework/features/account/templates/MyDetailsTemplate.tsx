/*
 * Shows the personal details form within a suspense view that takes the loading flag, the error
 * and the retry handler. Values and validity live in the Formik context, so it has to be rendered
 * under a `FormikProvider`, while request states and handlers come as props. A single button
 * either starts the phone verification or submits the form.
 */
import { useFormikContext } from 'formik';
import { memo, type ReactNode } from 'react';

import { useAtom, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { FormField } from '@framework/ui/forms/FormField';
import { FormPage } from '@framework/ui/forms/FormPage';
import { MobileNumberField } from '@framework/ui/forms/MobileNumberField';

import type { UserDetailsModel } from '../hooks/useUserDetails';

/**
 * `form` is left out because it travels through the Formik context, and the saved date because a
 * flag is enough here.
 */
export interface MyDetailsTemplateProps extends Omit<
  UserDetailsModel,
  'form' | 'savedDateOfBirth'
> {
  /** A saved date of birth cannot be changed. */
  muteDateOfBirth: boolean;
}

/**
 * Memoising covers the props only. The Formik context still renders this again as the form
 * changes, which keeps the button's state current.
 */
export const MyDetailsTemplate = memo(function MyDetailsTemplate(
  props: MyDetailsTemplateProps,
): ReactNode {
  // Picks the button's label and its action together, so the two cannot drift apart: when true,
  // the press sends the code and does not submit the form.
  const { shouldVerifyPhone } = props;
  const SuspenseView = useOrganism('SuspenseView');
  const AdditionalDetailsForm = useOrganism('AdditionalDetailsForm');
  const TextInput = useAtom('TextInput');
  const styles = useTemplateStyles('myDetailsStylesCreator');
  const { t } = useLocale();
  // The button needs both flags, for verifying as well as for saving. Untouched details are not
  // `dirty`, so it starts disabled, and typing the initial values back in disables it again.
  const { isValid, dirty, submitForm } = useFormikContext();

  // A fetch error comes before an update error, which is shown only when the fetch error is null
  // or undefined.
  return (
    <SuspenseView
      testID="suspense_myDetails"
      loading={props.fetchLoading}
      error={props.fetchError ?? props.updateError}
      onTryAgainPress={props.loadMyDetails}
    >
      <FormPage
        styles={styles}
        snackbar={{ ...props.verifiedPhoneSnackbarProps, testID: 'verified-phone-snackbar' }}
        button={{
          testID: 'buttonTestID',
          text: t(shouldVerifyPhone ? 'myDetails.sendOtp' : 'myDetails.button'),
          onPress: shouldVerifyPhone ? props.onVerifyPhone : submitForm,
          disabled: !isValid || !dirty,
          loading: props.updateLoading,
        }}
      >
        <FormField
          name="firstName"
          label={t('contactInformation.firstName')}
          autoComplete="given-name"
        />
        <FormField
          name="lastName"
          label={t('contactInformation.lastName')}
          autoComplete="family-name"
        />
        {props.isMobilePhoneFieldVisible && (
          <MobileNumberField
            name="telephone"
            label={t('myDetails.mobile')}
            countryCallingCode={props.countryCallingCode}
            isVerified={props.phoneVerified}
          />
        )}
        <TextInput readonly label={t('myDetails.email')} value={props.email} />
        <AdditionalDetailsForm
          testID="additionalDetailsForm"
          muteDateOfBirth={props.muteDateOfBirth}
          countryCallingCode={props.countryCallingCode}
          phoneVerified={props.phoneVerified}
        />
      </FormPage>
    </SuspenseView>
  );
});
