/*
 * Connects a themed text input to a form field by name. The form supplies value, error and
 * handlers, and the input reports back through them.
 */
import type { ReactNode } from 'react';

import { useAtom } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { TextInputProps } from '@framework/ui/atoms/inputs/TextInput';
import { WithFormikInput } from '@framework/ui/forms/WithFormikInput';

interface FormFieldProps extends TextInputProps {
  name: string;
  onFieldFocus?: (name: string) => void;
  onValueChange?: (value: string) => void;
}

export function FormField({
  name,
  onFieldFocus,
  onValueChange,
  ...input
}: FormFieldProps): ReactNode {
  const { t } = useLocale();
  const TextInput = useAtom('TextInput');

  // The form's props come after the caller's, so a `value` or `onBlur` passed in has no effect.
  // The message is a translation key, and an empty one skips the translation.
  return (
    <WithFormikInput name={name} onFocus={onFieldFocus} onChange={onValueChange}>
      {({ value, error, messageText, onChange, onFocus, onBlur }) => (
        <TextInput
          {...input}
          {...{ value, error, onFocus, onBlur }}
          onChangeText={onChange}
          messageText={messageText && t(messageText)}
        />
      )}
    </WithFormikInput>
  );
}
