import { useField, useFormikContext } from 'formik';
import type { ReactNode } from 'react';

import { useAtom, useMolecule } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { TextInputProps } from '@framework/ui/atoms/inputs/TextInput';

import type { PasswordTip } from '../model/passwords';
import type { InputPasswordGeneratorProps } from '../molecules/InputPasswordGenerator';
import { useHiddenEntry } from '../molecules/useHiddenEntry';

export interface FieldProps extends Omit<TextInputProps, 'onFocus'> {
  name: string;
  onFocus?: (name: string) => void;
}

export function RequiredField({ name, onFocus, ...input }: FieldProps): ReactNode {
  const TextInput = useAtom('TextInput');
  const WithFormikInput = useAtom('WithFormikInput');
  const { t } = useLocale();

  return (
    <WithFormikInput name={name} onFocus={onFocus}>
      {({ onChange, messageText, select: _select, ...field }) => (
        <TextInput
          {...field}
          labelWithStar
          messageText={messageText && t(messageText)}
          onChangeText={onChange}
          {...input}
        />
      )}
    </WithFormikInput>
  );
}

export function EmailField(props: Partial<FieldProps>): ReactNode {
  const { t } = useLocale();
  const { submitForm } = useFormikContext();

  return (
    <RequiredField
      name="email"
      label={t('input.email')}
      keyboardType="email-address"
      autoComplete="email"
      autoCapitalize="none"
      autoCorrect={false}
      onSubmitEditing={() => void submitForm()}
      {...props}
    />
  );
}

export function PasswordField(props: FieldProps): ReactNode {
  return <RequiredField testID="Password_Input" {...useHiddenEntry()} {...props} />;
}

export interface PasswordRulesProps {
  validatePassword: (password: string) => void;
  passwordTips: PasswordTip[];
}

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
  const message = touched ? error : undefined;

  return (
    <InputPasswordGenerator
      {...input}
      value={value}
      error={!!message}
      messageText={withMessage && message?.trim() ? t(message) : undefined}
      isPasswordTipsActive={touched || value !== ''}
      onChange={(text) => {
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
