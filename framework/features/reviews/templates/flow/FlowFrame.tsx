/*
 * Provides the common layout of the review flow: content that fills the screen, an optional
 * snackbar and a bottom bar with one or two buttons. FlowFrame is the base and takes its buttons
 * as Action objects. StepFrame builds on it for the question steps, adding a scrollable question
 * card and turning the next and skip callbacks into such actions. The styles come from the calling
 * template.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

import { useMolecule } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { ButtonProps } from '@framework/ui/atoms/buttons/Button';
import { KeyboardScrollView } from '@framework/ui/atoms/keyboard/KeyboardScrollView';
import type { SnackbarMessage } from '@framework/ui/hooks/useSnackbar';

/**
 * A label is the last part of a translation key, so adding one here also needs a text under
 * productReview.submitReview.
 */
type Action = Pick<ButtonProps, 'onPress' | 'disabled' | 'loading'> & {
  label: 'next' | 'skip' | 'submitReview' | 'retry' | 'cancel' | 'proceed';
};

interface FlowFrameProps extends PropsWithChildren {
  styles: { container: ViewStyle };
  primary: Action;
  secondary?: Action;
  snackbar?: SnackbarMessage;
}

export function FlowFrame({
  styles,
  primary,
  secondary,
  snackbar,
  children,
}: FlowFrameProps): ReactNode {
  const { t } = useLocale();
  const BottomBar = useMolecule('BottomBar');
  const Snackbar = useMolecule('Snackbar');

  // Takes label out so that it does not reach the button as a prop; 'skip' becomes the text of
  // productReview.submitReview.skip.
  const toButton = ({ label, ...button }: Action, testID: string) => ({
    ...button,
    testID,
    text: t(`productReview.submitReview.${label}`),
  });

  // The snackbar lies inside the container, so it belongs to the area above the bottom bar.
  // Without a secondary action the variant is undefined and only the primary button is described.
  return (
    <>
      <View style={styles.container}>
        {children}
        {snackbar && <Snackbar {...snackbar} />}
      </View>
      <BottomBar
        testID="bottomBar"
        safeAreaBottom
        primaryButtonProps={toButton(primary, 'bottomBarButton_primary')}
        secondaryItemVariant={
          secondary && {
            type: 'button',
            props: { ...toButton(secondary, 'bottomBarButton_secondary'), type: 'secondary' },
          }
        }
      />
    </>
  );
}

interface StepFrameProps extends PropsWithChildren {
  styles: Record<'container' | 'answers', ViewStyle>;
  title: string;
  productImageUrl: string;
  onNextButtonPress: () => void;
  /**
   * Leaving this callback out also leaves out the skip button.
   */
  onSkipButtonPress?: () => void;
  isNextButtonDisabled?: boolean;
  /**
   * Replaces single parts of the default next action, such as its label or loading state.
   */
  nextButton?: Partial<Action>;
  snackbar?: SnackbarMessage;
}

export function StepFrame({
  styles,
  onSkipButtonPress,
  children,
  ...props
}: StepFrameProps): ReactNode {
  const QuestionCard = useMolecule('QuestionCard');

  // nextButton is spread last, so { label: 'submitReview', loading: true } changes the label and
  // adds the loading state but keeps the default onPress and disabled. A key that is present with
  // the value undefined would still override its default.
  return (
    <FlowFrame
      styles={styles}
      primary={{
        label: 'next',
        disabled: props.isNextButtonDisabled,
        onPress: props.onNextButtonPress,
        ...props.nextButton,
      }}
      secondary={onSkipButtonPress && { label: 'skip', onPress: onSkipButtonPress }}
      snackbar={props.snackbar}
    >
      <KeyboardScrollView bounces={false}>
        <QuestionCard testID="questionCard" imageUrl={props.productImageUrl} title={props.title} />
        <View style={styles.answers}>{children}</View>
      </KeyboardScrollView>
    </FlowFrame>
  );
}
