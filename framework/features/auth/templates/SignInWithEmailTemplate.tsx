/*
 * Lays out the password step of an email sign-in. The email is only displayed and comes from the
 * caller, while the password is held by the enclosing Formik form. The keyboard's submit key and
 * the page button both require a non-empty password, and the forgotten password link leaves
 * through a callback.
 */
import { useFormikContext } from 'formik';
import type { ReactNode } from 'react';

import { useAtom, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import type { SnackbarProps } from '@framework/ui/molecules/messages/Snackbar';
import { Trans } from '@framework/ui/molecules/text/Trans';

import { PasswordField } from './fields';
import { FormPage } from '@framework/ui/forms/FormPage';

export interface SignInWithEmailTemplateProps {
  email: string;
  loading: boolean;
  snackbarProps: SnackbarProps;
  onFocus: () => void;
  onForgotPasswordPress: () => void;
}

export function SignInWithEmailTemplate({
  email,
  loading,
  snackbarProps,
  onFocus,
  onForgotPasswordPress,
}: SignInWithEmailTemplateProps): ReactNode {
  const Hyperlink = useAtom('Hyperlink');
  const styles = useTemplateStyles('signInWithEmailTemplateStylesCreator');
  const { t } = useLocale();
  // The button looks at the password itself and not at `isValid`, so a recorded error does not
  // disable it. The keyboard path repeats the non-empty test because it bypasses the button;
  // `submitForm` then runs Formik's validation before the submit handler.
  const { values, submitForm } = useFormikContext<{ password: string }>();

  // The test ID and the 5000 ms timeout follow the spread, so they override the same settings in
  // `snackbarProps`.
  return (
    <FormPage
      styles={styles}
      snackbar={{ ...snackbarProps, testID: 'singInEmail_snackbar', timeoutMs: 5000 }}
      button={{
        testID: 'signInWithEmailButton',
        text: t('signInWithEmail.buttonTitle'),
        loading,
        disabled: !values.password,
      }}
    >
      <Text style={styles.title}>
        <Trans
          i18nKey="signInWithEmail.title"
          values={{ email }}
          components={{ Bold: <Text style={styles.bold} /> }}
        />
      </Text>
      <PasswordField
        name="password"
        label={t('signInWithEmail.inputLabel')}
        autoComplete="current-password"
        onFocus={onFocus}
        onSubmitEditing={() => values.password && void submitForm()}
      />
      <Hyperlink
        size="S"
        style={styles.link}
        text={t('signInWithEmail.forgotPassword')}
        onPress={onForgotPasswordPress}
      />
    </FormPage>
  );
}
