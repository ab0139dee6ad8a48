import { useFormikContext } from 'formik';
import type { PropsWithChildren, ReactNode, Ref } from 'react';
import {
  Keyboard,
  View,
  type ScrollViewInstance,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useMolecule } from '@framework/core/registry';
import type { ButtonProps } from '../atoms/buttons/Button';
import { KeyboardScrollView } from '../atoms/keyboard/KeyboardScrollView';
import type { SnackbarProps } from '../molecules/messages/Snackbar';

import type { FormPageStyles } from './FormPage.styles';

interface FormPageProps extends PropsWithChildren {
  styles: FormPageStyles;
  /** Submits the enclosing form unless it has a handler of its own. */
  button: Partial<ButtonProps>;
  aboveButton?: ReactNode;
  snackbar?: SnackbarProps;
  containerStyle?: StyleProp<ViewStyle>;
  scrollRef?: Ref<ScrollViewInstance>;
  testID?: string;
}

/** A press on the disabled button leaves the focused field, so that it is checked and the button enabled. */
const LEAVES_FIELD = {
  onStartShouldSetResponder: () => true,
  onResponderRelease: () => Keyboard.dismiss(),
};

/** Scrolling fields above a bar with the form's one button. */
export function FormPage({
  styles,
  button,
  aboveButton,
  snackbar,
  containerStyle,
  scrollRef,
  testID,
  children,
}: FormPageProps): ReactNode {
  const BottomBar = useMolecule('BottomBar');
  const Snackbar = useMolecule('Snackbar');
  const { submitForm } = useFormikContext();

  return (
    <View testID={testID} style={[styles.container, containerStyle]}>
      <View style={styles.page}>
        <KeyboardScrollView
          ref={scrollRef}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          {children}
        </KeyboardScrollView>
        {snackbar && <Snackbar {...snackbar} />}
      </View>
      <View {...LEAVES_FIELD}>
        <BottomBar
          safeAreaBottom
          renderAdditionalTopContent={() => aboveButton}
          primaryButtonProps={{ ...button, onPress: button.onPress ?? submitForm }}
        />
      </View>
    </View>
  );
}
