/*
 * Serves two entrances to one registration form: the ordinary route and the completion after an
 * order. Both pass their route parameters to Registration, which feeds useRegister and joins its
 * results with the password tips for the template.
 */
import { FormikProvider } from 'formik';

import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, useOrganism, useTemplate } from '@framework/core/registry';

import type { RegisterOptions } from '../hooks/useRegister';

function Registration(options: RegisterOptions) {
  const Template = useTemplate('RegisterTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const { formState, errorTexts, clearError, ...register } = useHook('useRegister')(options);
  const { validatePassword, passwordTips } = useHook('usePasswordValidation')(
    formState.values.password,
  );
  // Used for its effect alone: it is given the form state and its result is ignored.
  useHook('useFieldErrorAnalytics')(formState);

  // Props written after the spread of `register` win over fields of the same name, which is how
  // the snackbar gets its own testID while keeping its other props.
  return (
    <SuspenseView testID="register-screen-suspense" error={errorTexts} onTryAgainPress={clearError}>
      <FormikProvider value={formState}>
        <Template
          {...register}
          email={options.email}
          isAuth={options.isAuth}
          validatePassword={validatePassword}
          passwordTips={passwordTips}
          muteDateOfBirth={register.isDateOfBirthSaved}
          verifiedPhoneSnackbarProps={{
            ...register.verifiedPhoneSnackbarProps,
            testID: 'verified-phone-snackbar',
          }}
          onFocus={register.onFocusFieldHandle}
          onTermAndConditionsPress={register.onTermsAndConditionsPress}
        />
      </FormikProvider>
    </SuspenseView>
  );
}

export function RegisterScreen() {
  return <Registration {...useRouteParams('register')} />;
}

/**
 * isAuth and context come after the spread, so route parameters cannot override them.
 */
export function CompleteRegistrationScreen() {
  return (
    <Registration
      {...useRouteParams('completeRegistration')}
      isAuth={false}
      context="orderConfirmation"
    />
  );
}
