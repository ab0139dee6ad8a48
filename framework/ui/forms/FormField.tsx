import type { ReactNode } from 'react';

import { useAtom } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import type { TextInputProps } from '../atoms/inputs/TextInput';

export interface FieldProps extends Omit<TextInputProps, 'onFocus'> {
  name: string;
  /** Shown while the field has no error. */
  hint?: string;
  onFocus?: (name: string) => void;
  onValueChange?: (value: string) => void;
  /** Turns a typed, pasted or filled-in text into the one that the form holds. */
  normalize?: (text: string) => string;
}

export const EMAIL_INPUT = {
  keyboardType: 'email-address',
  autoComplete: 'email',
  autoCapitalize: 'none',
  autoCorrect: false,
  normalize: (text: string) => text.trim(),
} as const;

/** A text field of the enclosing form. */
export function FormField({
  name,
  hint,
  onFocus,
  onValueChange,
  normalize = (text) => text,
  ...input
}: FieldProps): ReactNode {
  const TextInput = useAtom('TextInput');
  const WithFormikInput = useAtom('WithFormikInput');
  const { t } = useLocale();
  const isPassword = input.autoComplete?.endsWith('password');

  return (
    <WithFormikInput name={name} onFocus={onFocus} onChange={onValueChange}>
      {({ onChange, messageText, select: _select, ...field }) => (
        <TextInput
          {...field}
          messageText={messageText ? t(messageText) : hint}
          onChangeText={(text) => onChange(normalize(text))}
          onBlur={() => {
            field.onBlur();
            // A word that the keyboard suggests brings a space along.
            if (!isPassword && /^\s|\s$/.test(field.value)) onChange(field.value.trim());
          }}
          {...input}
        />
      )}
    </WithFormikInput>
  );
}
