/*
 * Lays out the sign-in entry screen: a web banner behind, a bottom sheet with the sign-in choices,
 * and a snackbar. It uses no form; each choice reports to the caller through its own callback. The
 * parts and styles are looked up by name through registry hooks, which run on every render in a
 * fixed order.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism, useTemplate, useTemplateStyles } from '@framework/core/registry';
import type { SocialProvider } from '@framework/platform/socialSignIn';
import type { ButtonProps } from '@framework/ui/atoms/buttons/Button';
import type { SnackbarProps } from '@framework/ui/molecules/messages/Snackbar';
import type { IconName } from '@framework/ui/theme/iconNames';
import type { AutoHeightWebViewProps } from '@framework/platform/webView/AutoHeightWebView';

export interface SignInTemplateProps {
  isLogInMode?: boolean;
  isBiometricButtonVisible: boolean;
  snackbarProps: SnackbarProps;
  /**
   * `loading`, `error` and `onTryAgainPress` go to the suspense wrapper, and the rest feeds the
   * web view inside it.
   */
  bannerProps: {
    html?: string;
    css?: string;
    loading: boolean;
    error: unknown;
    onTryAgainPress: () => void;
    onWebviewNavigationHandle: AutoHeightWebViewProps['onMessage'];
  };
  /**
   * The order here is the order of the buttons, and a provider listed twice would appear twice.
   */
  socialProviders: SocialProvider[];
  onAppleLogin: () => void;
  onFacebookLogin: () => void;
  onGoogleLogin: () => void;
  onEmailLogin: () => void;
  onBiometricPress: () => void;
}

const LIST_ICONS = ['Gift', 'Points', 'Home Delivery'] as const;

export function SignInTemplate(props: SignInTemplateProps): ReactNode {
  // A missing `html` becomes an empty string. The `!!html` test then yields `false` rather than
  // that string, because React Native does not accept bare text inside a `View`.
  const {
    html = '',
    css,
    onWebviewNavigationHandle,
    loading,
    error,
    onTryAgainPress,
  } = props.bannerProps;
  const Snackbar = useMolecule('Snackbar');
  const SignInBottomSheet = useOrganism('SignInBottomSheet');
  const SuspenseView = useOrganism('SuspenseView');
  const WebViewTemplate = useTemplate('WebViewTemplate');
  const styles = useTemplateStyles('signInTemplateStylesCreator');

  // Builds the props shared by the social and biometric buttons. The name goes into the test ID,
  // so "google" gives "signIn_googleButton".
  const button = (name: string, icon: IconName, onPress: () => void): ButtonProps => ({
    testID: `signIn_${name}Button`,
    type: 'secondary',
    size: 'large',
    containerStyle: styles.socialButton,
    icon,
    onPress,
  });
  // Entries are prepared for all three providers, but only those listed in `socialProviders` are
  // used. The keys must match the `SocialProvider` values, since they are looked up by them.
  const providerButtons = {
    apple: button('apple', 'AppleLogo', props.onAppleLogin),
    facebook: button('facebook', 'Facebook', props.onFacebookLogin),
    google: button('google', 'GoogleColor', props.onGoogleLogin),
  };
  // The biometric button comes last when visible. With providers `['google', 'apple']` and
  // biometrics on, the result is google, apple, biometric; with no providers and biometrics off,
  // it is an empty list.
  const socialButtons = [
    ...props.socialProviders.map((provider) => providerButtons[provider]),
    ...(props.isBiometricButtonVisible
      ? [button('biometric', 'Face ID', props.onBiometricPress)]
      : []),
  ];

  return (
    <View style={styles.container}>
      <View style={styles.banner}>
        <SuspenseView
          cover
          testID="signInBannerSuspense"
          loading={loading}
          error={error}
          onTryAgainPress={onTryAgainPress}
        >
          {!!html && (
            <WebViewTemplate
              source={{ html }}
              customStyle={css}
              webviewContainerStyle={styles.page}
              androidLayerType="hardware"
              automaticallyAdjustContentInsets
              allowsInlineMediaPlayback
              onWebviewNavigationHandle={onWebviewNavigationHandle}
            />
          )}
        </SuspenseView>
      </View>
      <SignInBottomSheet
        listIcons={LIST_ICONS}
        socialButtons={socialButtons}
        isLogInMode={props.isLogInMode}
        onEmailLogin={props.onEmailLogin}
      />
      <Snackbar {...props.snackbarProps} testID="message-snack-bar" />
    </View>
  );
}
