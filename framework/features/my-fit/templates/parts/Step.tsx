/*
 * Lays out one step of a flow: scrolling content, an optional snackbar and an optional bottom bar.
 * The snackbar and the bar stand outside the scroll view, so they stay in place while the content
 * moves.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { ButtonProps } from '@framework/ui/atoms/buttons/Button';
import { KeyboardScrollView } from '@framework/ui/atoms/keyboard/KeyboardScrollView';
import type { SnackbarProps } from '@framework/ui/molecules/messages/Snackbar';
import { composeTestID } from '@framework/ui/utils/composeTestID';

interface StepProps extends PropsWithChildren {
  /** "Next", unless it has a text of its own. */
  button?: ButtonProps;
  snackBarProps?: SnackbarProps;
  testID?: string;
}

export function Step({ button, snackBarProps, testID, children }: StepProps): ReactNode {
  const BottomBar = useMolecule('BottomBar');
  const Snackbar = useMolecule('Snackbar');
  const styles = useTemplateStyles('findMySizeTemplateStylesCreator');
  const { t } = useLocale();

  // The button's props are spread last and win over the default text and testID. A caller that
  // passes `text: undefined` outright would therefore lose the default. With "handled" taps, a
  // control in the content reacts to the first tap while the keyboard is open.
  return (
    <View testID={testID} style={styles.container}>
      <View style={styles.container}>
        <KeyboardScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          {children}
        </KeyboardScrollView>
        {snackBarProps && <Snackbar {...snackBarProps} />}
      </View>
      {button && (
        <BottomBar
          testID="bottomBar"
          safeAreaBottom
          primaryButtonProps={{
            testID: composeTestID(testID, 'button'),
            text: t('findMySize.next'),
            ...button,
          }}
        />
      )}
    </View>
  );
}
