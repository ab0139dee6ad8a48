/*
 * Shows the sign-in options at the start of the checkout in a keyboard-aware scroll view. It holds
 * no state: the active row and the email check come in as props, and each press or focus goes back
 * to the hook's handlers.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useOrganism, useTemplateStyles } from '@framework/core/registry';
import { KeyboardScrollView } from '@framework/ui/atoms/keyboard/KeyboardScrollView';

import { useSecureCheckoutData } from '../hooks/steps/useSecureCheckoutData';

interface SecureCheckoutTemplateProps extends Omit<
  ReturnType<typeof useSecureCheckoutData>,
  'form' | 'snackbarProps'
> {
  onLayout: () => void;
}

/**
 * The memo compares the props one by one, so it saves a render just when the handlers keep their
 * identity too.
 */
export const SecureCheckoutTemplate = memo(function SecureCheckoutTemplate(
  props: SecureCheckoutTemplateProps,
): ReactNode {
  const AuthOptions = useOrganism('AuthOptions');
  const styles = useTemplateStyles('secureCheckoutTemplateStylesCreator');

  return (
    <View style={styles.container} onLayout={props.onLayout}>
      <KeyboardScrollView keyboardShouldPersistTaps="handled">
        <AuthOptions
          activeRowType={props.activeLogInType}
          isCheckingEmail={props.isCheckingEmail}
          onRowPress={props.onLogInTypePress}
          onSignInRegisterPress={props.navigateToSignIn}
          onEmailFieldFocus={props.onEmailFieldFocus}
        />
      </KeyboardScrollView>
    </View>
  );
});
