/*
 * Lays out a one-field form that takes an email address for password recovery. The enclosing
 * Formik form decides whether the button is enabled and which icon the field shows, and the
 * template writes back to that form when the icon is pressed to clear the field.
 */
import { useFormikContext } from 'formik';
import type { ReactNode } from 'react';

import { useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import type { EmailFormValues } from '@framework/ui/forms/useEmailValidation';
import type { SnackbarProps } from '@framework/ui/molecules/messages/Snackbar';

import { EmailField } from './fields';
import { FormPage } from '@framework/ui/forms/FormPage';

export interface ForgotPasswordTemplateProps {
  isLoading: boolean;
  snackbarProps: SnackbarProps;
  onFocus: () => void;
}

export function ForgotPasswordTemplate({
  isLoading,
  snackbarProps,
  onFocus,
}: ForgotPasswordTemplateProps): ReactNode {
  const styles = useTemplateStyles('forgotPasswordTemplateStylesCreator');
  const { t } = useLocale();
  const { touched, isValid, setFieldValue } = useFormikContext<EmailFormValues>();
  // Computed even before the field is touched, but shown only afterwards. An untouched field has
  // no icon, a touched valid one gets the checkmark with no press handler, and a touched invalid
  // one gets a cross that empties `email`.
  const verdict = isValid ? 'Checkmark' : 'Cross';

  return (
    <FormPage
      styles={styles}
      snackbar={{ ...snackbarProps, testID: 'forgot_password_snackbar', isOnTop: true }}
      button={{
        testID: 'Button_Submit',
        text: t('forgotPassword.button'),
        loading: isLoading,
        disabled: !isValid,
      }}
    >
      <Text style={styles.title}>{t('forgotPassword.description')}</Text>
      <EmailField
        onFocus={onFocus}
        iconRight={touched.email ? verdict : undefined}
        onRightIconPress={isValid ? undefined : () => void setFieldValue('email', '')}
      />
    </FormPage>
  );
}
