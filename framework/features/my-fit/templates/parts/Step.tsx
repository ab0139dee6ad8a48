import { useEffect, useState, type PropsWithChildren, type ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { ButtonProps } from '@framework/ui/atoms/buttons/Button';
import { QUIET_PERIOD_MS } from '@framework/ui/atoms/buttons/useGuardedPress';
import { KeyboardScrollView } from '@framework/ui/atoms/keyboard/KeyboardScrollView';
import { useTimeout } from '@framework/ui/hooks/useTimeout';
import type { SnackbarProps } from '@framework/ui/molecules/messages/Snackbar';
import { composeTestID } from '@framework/ui/utils/composeTestID';

interface StepProps extends PropsWithChildren {
  /** "Next", unless it has a text of its own. */
  button?: ButtonProps;
  snackBarProps?: SnackbarProps;
  testID?: string;
}

/** The steps' buttons lie in one place, so a double press on one would answer the next step too. */
function useTakesPresses(): boolean {
  const [takesPresses, setTakesPresses] = useState(false);
  const timeout = useTimeout();
  useEffect(() => timeout.start(() => setTakesPresses(true), QUIET_PERIOD_MS), [timeout]);
  return takesPresses;
}

/** A scrolling page above a bar with the button that leads on. */
export function Step({ button, snackBarProps, testID, children }: StepProps): ReactNode {
  const BottomBar = useMolecule('BottomBar');
  const Snackbar = useMolecule('Snackbar');
  const styles = useTemplateStyles('findMySizeTemplateStylesCreator');
  const { t } = useLocale();
  const takesPresses = useTakesPresses();

  return (
    <View testID={testID} style={[styles.container, !takesPresses && styles.resting]}>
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
