/*
 * Draws the input for a new password, with its strength and tips handed to the input as its
 * capture. The parent owns the text, the strength and the tips; only the shown or hidden state
 * lives here, in useHiddenEntry.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { TextInputProps } from '@framework/ui/atoms/inputs/TextInput';

import type { PasswordInputCaptureProps } from './PasswordInputCapture';
import { useHiddenEntry } from './useHiddenEntry';

export interface InputPasswordGeneratorProps
  extends
    PasswordInputCaptureProps,
    Pick<
      TextInputProps,
      | 'label'
      | 'value'
      | 'error'
      | 'messageText'
      | 'onBlur'
      | 'focusNextFieldOnSubmit'
      | 'returnKeyType'
      | 'testID'
    > {
  /**
   * Receives the bare text, not an event.
   */
  onChange: (text: string) => void;
  onFocus?: () => void;
}

/** The tips are part of the input, which keeps them above the keyboard with it. */
export function InputPasswordGenerator({
  testID = 'inputPasswordGenerator',
  label,
  onChange,
  onFocus,
  passwordStrength,
  passwordTips,
  isPasswordTipsActive,
  ...input
}: InputPasswordGeneratorProps): ReactNode {
  const TextInput = useAtom('TextInput');
  const PasswordInputCapture = useMolecule('PasswordInputCapture');
  const { t } = useLocale();

  // The order of the props matters: what follows the two spreads overrides them. The testID of the
  // caller goes to the wrapping view, while the input keeps its own fixed one. The error and
  // messageText of the caller reach the input through the first spread.
  return (
    <View testID={testID}>
      <TextInput
        {...input}
        {...useHiddenEntry()}
        testID="Password_Input"
        label={label ?? t('register.passwordInputLabel')}
        labelWithStar
        autoComplete="new-password"
        onChangeText={(text) => onChange(text)}
        onFocus={() => onFocus?.()}
        renderCapture={
          <PasswordInputCapture
            passwordStrength={passwordStrength}
            passwordTips={passwordTips}
            isPasswordTipsActive={isPasswordTipsActive}
          />
        }
      />
    </View>
  );
}
