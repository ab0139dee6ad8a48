/*
 * Provides the form fields shared by the auth templates. The email and password fields add
 * defaults on top of the required field, and the new password field instead connects a registry
 * component directly to Formik. All of them need an enclosing Formik form.
 */
import { useField, useFormikContext } from 'formik';
import type { ReactNode } from 'react';

import { useMolecule } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { EMAIL_INPUT, FormField, type FieldProps } from '@framework/ui/forms/FormField';

import type { PasswordTip } from '../model/passwords';
import type { InputPasswordGeneratorProps } from '../molecules/InputPasswordGenerator';
import { useHiddenEntry } from '../molecules/useHiddenEntry';

/**
 * Defaults come before the spread here and in the fields below, so a caller's prop wins, even when
 * it is explicitly `undefined`.
 */
export function RequiredField(props: FieldProps): ReactNode {
  return <FormField labelWithStar {...props} />;
}

export function EmailField(props: Partial<FieldProps>): ReactNode {
  const { t } = useLocale();
  const { submitForm } = useFormikContext();

  return (
    <RequiredField
      name="email"
      label={t('input.email')}
      {...EMAIL_INPUT}
      onSubmitEditing={() => void submitForm()}
      {...props}
    />
  );
}

/**
 * Suggests a new password unless told otherwise; forms that ask for the existing one pass
 * "current-password".
 */
export function PasswordField(props: FieldProps): ReactNode {
  return (
    <RequiredField
      testID="Password_Input"
      autoComplete="new-password"
      {...useHiddenEntry()}
      {...props}
    />
  );
}

export interface PasswordRulesProps {
  validatePassword: (password: string) => void;
  passwordTips: PasswordTip[];
}

/**
 * `passwordTips` is omitted from the optional part because it is required in `PasswordRulesProps`,
 * and an interface cannot inherit both forms.
 */
interface NewPasswordFieldProps
  extends PasswordRulesProps, Partial<Omit<InputPasswordGeneratorProps, 'passwordTips'>> {
  withMessage?: boolean;
}

/** The form's `password`, above its rules. It is checked at every key, whatever the form does. */
export function NewPasswordField({
  validatePassword,
  withMessage,
  ...input
}: NewPasswordFieldProps): ReactNode {
  const InputPasswordGenerator = useMolecule('InputPasswordGenerator');
  const { t } = useLocale();
  const [{ value }, { touched, error }, { setValue, setTouched }] = useField<string>('password');
  // Holds an error back until the field is touched. A blank error such as " " still marks the
  // field as wrong but gives no text; otherwise the error is used as a translation key.
  const message = touched ? error : undefined;

  return (
    <InputPasswordGenerator
      {...input}
      value={value}
      error={!!message}
      messageText={withMessage && message?.trim() ? t(message) : undefined}
      isPasswordTipsActive={touched || value !== ''}
      onChange={(text) => {
        // The new text is passed on directly because `value` keeps the old text until the next
        // render.
        void setValue(text, true);
        validatePassword(text);
      }}
      onBlur={() => {
        validatePassword(value);
        void setTouched(true);
      }}
    />
  );
}
