/*
 * Connects a themed text input to a Formik field by name. WithFormikInput supplies the value and
 * the error, and this adds the checkout's defaults and translates the error.
 */
import type { ReactNode } from 'react';

import { useAtom } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { TextInputProps } from '@framework/ui/atoms/inputs/TextInput';

/**
 * onFocus is redefined because it reports the field's name instead of a native event.
 */
interface FormFieldProps extends Omit<TextInputProps, 'onFocus'> {
  name: string;
  /** Shown while the field has no error. */
  hint?: string;
  onFocus?: (name: string) => void;
}

/** A required text field of the enclosing form. */
export function FormField({ name, hint, onFocus, ...input }: FormFieldProps): ReactNode {
  const TextInput = useAtom('TextInput');
  const WithFormikInput = useAtom('WithFormikInput');
  const { t } = useLocale();

  // Order matters: form values come first, then defaults, then the caller's props. A caller can
  // thus replace the test ID or the star, but passing its own onChangeText would cut the field off
  // from the form.
  return (
    <WithFormikInput name={name} onFocus={onFocus}>
      {({ onChange, messageText, select: _select, ...field }) => (
        <TextInput
          {...field}
          testID={name}
          labelWithStar
          autoCorrect={false}
          messageText={messageText ? t(messageText) : hint}
          onChangeText={onChange}
          {...input}
        />
      )}
    </WithFormikInput>
  );
}

/**
 * Meant to be spread into a field; capitals are off because a keyboard would otherwise start the
 * address with one.
 */
export const EMAIL_FIELD = {
  name: 'email',
  keyboardType: 'email-address',
  autoComplete: 'email',
  autoCapitalize: 'none',
} as const;
