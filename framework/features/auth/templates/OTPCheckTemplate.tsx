/*
 * Lays out a one-time code form with a resend row below the input. The code lives in the enclosing
 * Formik form, while the countdown belongs to the separate timer component. Typed text is reduced
 * to digits before it reaches the form, and pressing resend restarts the countdown and then tells
 * the caller.
 */
import { useFormikContext } from 'formik';
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { SECONDS_TO_RESEND } from '@framework/core/constants/account';
import { useTemplateStyles } from '@framework/core/registry';
import { secondToMMSS } from '@framework/core/utils/text';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { useCountdown } from '@framework/ui/hooks/useCountdown';
import type { SnackbarProps } from '@framework/ui/molecules/messages/Snackbar';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { ResendLine } from '../organisms/ResendLine';
import { RequiredField } from './fields';
import { FormPage } from '@framework/ui/forms/FormPage';

interface TimerProps {
  onResendPress: () => void;
  /**
   * `SECONDS_TO_RESEND` applies when this is left undefined.
   */
  secondsToResend?: number;
  resendMessage?: string;
  resendText?: string;
  testID?: string;
}

export interface OTPCheckTemplateProps extends TimerProps {
  title?: string;
  inputLabel?: string;
  buttonText?: string;
  isLoading?: boolean;
  onFieldFocus?: () => void;
  snackbarProps?: SnackbarProps;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Holds the countdown hook apart from the template, so that a tick re-renders this row and not the
 * whole form. The resend action stays disabled while `countDown` is above zero. An empty
 * `resendText` falls back to the translated default, just as a missing one does.
 */
function OTPCheckTimer({
  onResendPress,
  secondsToResend = SECONDS_TO_RESEND,
  resendMessage,
  resendText,
  testID,
}: TimerProps): ReactNode {
  const styles = useTemplateStyles('otpCheckTemplateStylesCreator');
  const { t } = useLocale();
  const { countDown, restart } = useCountdown(secondsToResend);

  return (
    <View testID={testID} style={styles.resendRow}>
      <ResendLine
        testID={testID}
        styles={styles}
        resendMessage={resendMessage}
        resendText={resendText || t('eGift.resend')}
        disabled={countDown > 0}
        onPress={() => {
          // The wait starts again at once and does not depend on how the resend turns out, since
          // the result of `onResendPress` is not used.
          restart();
          onResendPress();
        }}
      />
      <Text testID={composeTestID(testID, 'countDown')} style={styles.countDown}>
        {secondToMMSS(countDown)}
      </Text>
    </View>
  );
}

/** Every screen that asks for a one-time code. It edits the field `otp` of the enclosing form. */
export const OTPCheckTemplate = memo(function OTPCheckTemplate(
  props: OTPCheckTemplateProps,
): ReactNode {
  // The default is not written back into `props`, so the timer, which receives all of `props`,
  // needs its composed `testID` placed after the spread. In the snackbar the order is reversed: a
  // `testID` inside `snackbarProps` replaces the composed one.
  const { testID = 'phoneOtpCheck', snackbarProps } = props;
  const styles = useTemplateStyles('otpCheckTemplateStylesCreator');
  // Formik can report an unedited form as valid because no error has been recorded yet. The button
  // therefore also requires `dirty`, meaning that the values differ from the initial ones.
  const { isValid, dirty, setErrors, setFieldValue } = useFormikContext();

  return (
    <FormPage
      testID={testID}
      styles={styles}
      containerStyle={props.containerStyle}
      snackbar={snackbarProps && { testID: composeTestID(testID, 'snackbar'), ...snackbarProps }}
      button={{
        testID: composeTestID(testID, 'button'),
        text: props.buttonText,
        loading: props.isLoading,
        disabled: !isValid || !dirty,
      }}
    >
      <Text testID={composeTestID(testID, 'title')} style={styles.title}>
        {props.title}
      </Text>
      <RequiredField
        name="otp"
        testID={composeTestID(testID, 'input')}
        label={props.inputLabel}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        returnKeyType="done"
        onFocus={props.onFieldFocus}
        onChangeText={(code) => {
          // Drops the old error as soon as the user edits the code, before the new value is
          // stored. Typing "12-3" then stores "123", so the form's rules see digits only.
          if (!isValid) setErrors({});
          // Messages write a code in groups, such as "123 456".
          void setFieldValue('otp', code.replace(/\D/g, ''));
        }}
      />
      <OTPCheckTimer {...props} testID={composeTestID(testID, 'timer')} />
    </FormPage>
  );
});
