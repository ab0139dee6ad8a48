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
}

export const EMAIL_INPUT = {
  keyboardType: 'email-address',
  autoComplete: 'email',
  autoCapitalize: 'none',
  autoCorrect: false,
} as const;

/** A text field of the enclosing form. */
export function FormField({ name, hint, onFocus, onValueChange, ...input }: FieldProps): ReactNode {
  const TextInput = useAtom('TextInput');
  const WithFormikInput = useAtom('WithFormikInput');
  const { t } = useLocale();

  return (
    <WithFormikInput name={name} onFocus={onFocus} onChange={onValueChange}>
      {({ onChange, messageText, select: _select, ...field }) => (
        <TextInput
          {...field}
          messageText={messageText ? t(messageText) : hint}
          onChangeText={onChange}
          {...input}
        />
      )}
    </WithFormikInput>
  );
}
