/*
 * Draws the entry of a verification code and, below it, the ways to have the code sent again. The
 * parent holds the code and does the sending; this form passes typed text up through
 * handleTextChange and the chosen channel through onResendPress. The countdown belongs to the
 * lower part, and while it runs each resend link is disabled.
 */
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { secondToMMSS } from '@framework/core/utils/text';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { useCountdown } from '@framework/ui/hooks/useCountdown';
import type { VerificationTextFieldProps } from '@framework/ui/molecules/fields/VerificationTextField';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { ResendLine } from './ResendLine';

/**
 * The object gives the values and the type of the same name their union, so a channel added here
 * extends both.
 */
const SendOtpChannel = { Sms: 'SMS', Whatsapp: 'WHATSAPP' } as const;
type SendOtpChannel = (typeof SendOtpChannel)[keyof typeof SendOtpChannel];

interface CaptureProps {
  onResendPress: (channel: SendOtpChannel) => void;
  secondsToResend: number;
  resendMessage?: string;
  resendText?: string;
  isCodeViaSMS?: boolean;
  isCodeViaWhatsapp?: boolean;
  testID?: string;
}

export interface CodeVerificationFormProps
  extends CaptureProps, Omit<VerificationTextFieldProps, 'testID'> {
  /**
   * Anything but "cells", undefined included, gives the single text field.
   */
  inputType?: 'singleFiled' | 'cells';
  /**
   * Counts the cells, with 1 as the default; the single text field does not use it.
   */
  codeLength?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Each prop names the flag in CaptureProps that shows the link. The literal types from "as const"
 * are what let props[prop] compile.
 */
const CHANNELS = [
  {
    prop: 'isCodeViaSMS',
    channel: SendOtpChannel.Sms,
    icon: 'Refresh',
    text: 'phoneVerification.resendSMS',
    testID: 'resendLinkSMS',
  },
  {
    prop: 'isCodeViaWhatsapp',
    channel: SendOtpChannel.Whatsapp,
    icon: 'Chat',
    text: 'phoneVerification.resendWhatsapp',
    testID: 'resendLinkWhatsapp',
  },
] as const;

/** Owns the countdown, so that the field above is not drawn again every second. */
function CodeVerificationFormCapture(props: CaptureProps): ReactNode {
  const Icon = useAtom('Icon');
  const Hyperlink = useAtom('Hyperlink');
  const styles = useOrganismStyles('codeVerificationFormStylesCreator');
  const { t } = useLocale();
  const { countDown, restart } = useCountdown(props.secondsToResend);
  // All links share this one countdown, so a resend by SMS holds back the WhatsApp link too.
  const isResendDisabled = countDown > 0;
  const testID = composeTestID(props.testID, 'timer');

  // Restarts the wait before telling the parent, whatever the outcome of the sending.
  function resend(channel: SendOtpChannel) {
    restart();
    props.onResendPress(channel);
  }

  // The link in the line of text resends by SMS, while the links under it use their own channel.
  // They appear only for flags that are set, so with neither flag the block stays empty but keeps
  // its height.
  return (
    <View style={styles.resendRow}>
      <View style={styles.capture}>
        <ResendLine
          {...props}
          testID={testID}
          styles={styles}
          disabled={isResendDisabled}
          onPress={() => resend(SendOtpChannel.Sms)}
        />
        <View style={styles.channels}>
          {CHANNELS.filter(({ prop }) => props[prop]).map(({ channel, icon, text, ...link }) => (
            <View key={channel} style={styles.channel}>
              <Icon name={icon} size={18} />
              <Hyperlink
                testID={composeTestID(testID, link.testID)}
                size="S"
                text={t(text)}
                disabled={isResendDisabled}
                onPress={() => resend(channel)}
              />
            </View>
          ))}
        </View>
      </View>
      <Text testID={composeTestID(testID, 'countDown')} style={styles.countDown}>
        {secondToMMSS(countDown)}
      </Text>
    </View>
  );
}

/**
 * With memo the form is drawn again only when a prop changes by identity, so a parent that creates
 * its handlers or containerStyle anew on each render loses that gain.
 */
export const CodeVerificationForm = memo(function CodeVerificationForm(
  props: CodeVerificationFormProps,
): ReactNode {
  const {
    testID,
    inputType,
    codeLength = 1,
    value = '',
    messageText,
    isError,
    handleTextChange,
  } = props;
  const VerificationCode = useMolecule('VerificationCode');
  const VerificationTextField = useMolecule('VerificationTextField');
  const styles = useOrganismStyles('codeVerificationFormStylesCreator');
  const { t } = useLocale();

  // The message is a translation key; an empty or missing one is passed on untranslated.
  return (
    <View testID={testID} style={[styles.content, props.containerStyle]}>
      {inputType === 'cells' ? (
        <View style={styles.cells}>
          <VerificationCode
            inputCount={codeLength}
            isError={isError}
            handleTextChange={handleTextChange}
          />
        </View>
      ) : (
        <VerificationTextField
          testID={composeTestID(testID, 'input')}
          value={value}
          inputLabel={props.inputLabel}
          isError={isError}
          messageText={messageText && t(messageText)}
          handleTextChange={handleTextChange}
          onBlur={props.onBlur}
          onFocus={props.onFocus}
        />
      )}
      <CodeVerificationFormCapture {...props} />
    </View>
  );
});
