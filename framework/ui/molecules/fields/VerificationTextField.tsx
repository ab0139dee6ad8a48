/*
 * Renders a text field for a numeric one-time code on top of the registered TextInput atom. The
 * parent holds the text: it passes `value` in and hears edits through `handleTextChange`.
 */
import type { ReactNode } from 'react';

import { useAtom } from '@framework/core/registry';

import type { TextInputProps } from '../../atoms/inputs/TextInput';
import { composeTestID } from '../../utils/composeTestID';

export interface VerificationTextFieldProps extends Pick<
  TextInputProps,
  'value' | 'messageText' | 'onBlur' | 'onFocus' | 'testID'
> {
  inputLabel?: string;
  isError?: boolean;
  handleTextChange?: (text: string) => void;
}

export function VerificationTextField({
  inputLabel,
  value = '',
  isError = false,
  handleTextChange,
  testID,
  ...field
}: VerificationTextFieldProps): ReactNode {
  const TextInput = useAtom('TextInput');

  // The remaining props are spread first, so the fixed keyboard and autofill settings below would
  // win over a prop of the same name.
  return (
    <TextInput
      {...field}
      testID={composeTestID(testID, 'input')}
      value={value}
      label={inputLabel}
      labelWithStar
      error={isError}
      keyboardType="number-pad"
      returnKeyType="done"
      autoComplete="one-time-code"
      onChangeText={handleTextChange}
    />
  );
}
