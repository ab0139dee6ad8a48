/*
 * Builds the switch groups for push notifications, communication consents and biometrics. Each
 * section turns its props into row objects and hands them to the SwitchSection organism from the
 * registry, which does the drawing. No state is held here: a row's value comes from the caller,
 * and a change goes back to the caller through a callback.
 */
import { useOrganism } from '@framework/core/registry';
import { isIOS } from '@framework/platform/os';
import type { PermissionStatus } from '@framework/platform/permissions';
import { useLocale } from '@framework/services/hooks';

export interface PushSettings {
  pushNotificationsEnabled: boolean;
  /**
   * Gets no new value, so the handler must work out the next state itself.
   */
  onPushNotificationStatusChanged: () => void;
}

export function PushSection({
  pushNotificationsEnabled,
  onPushNotificationStatusChanged,
}: PushSettings) {
  const SwitchSection = useOrganism('SwitchSection');
  const { t } = useLocale();
  const row = {
    id: '1',
    title: t('settings.push_notifications.description'),
    switchTestID: 'pushNotifications_switch',
    value: pushNotificationsEnabled,
    // The wrapper drops any arguments the switch passes, which keeps to the callback's signature
    // without parameters.
    onValueChanged: () => onPushNotificationStatusChanged(),
  };

  return (
    <SwitchSection
      testID="pushNotificationsSwicthSection"
      title={t('settings.push_notifications.title')}
      switchData={[row]}
    />
  );
}

/**
 * These handlers are given to their rows unwrapped, so the argument passed by the switch reaches
 * them as isGiven.
 */
type OnConsentChange = (isGiven: boolean) => void;

export interface ConsentSettings {
  isEmailConsentGiven: boolean;
  isMobileConsentGiven: boolean;
  isWhatsAppConsentGiven: boolean;
  onEmailConsentValueChange: OnConsentChange;
  onMobileConsentValueChange: OnConsentChange;
  onWhatsAppConsentValueChange: OnConsentChange;
  /**
   * Covers SMS and WhatsApp together. When false, the list holds the email row alone, whatever the
   * other two consent values are.
   */
  shouldDisplayPhoneNumberConsentSwitches: boolean;
  isLoadingConsents: boolean;
  isUpdatingConsents: boolean;
}

export function CommunicationSection(props: ConsentSettings) {
  const SwitchSection = useOrganism('SwitchSection');
  const { t } = useLocale();

  // The three rows share one list, so each has its own id; the sections with a single row can use
  // '1'.
  const email = {
    id: 'email',
    switchTestID: 'emailSwitch',
    title: t('settings.communication.emailSwitchTitle'),
    value: props.isEmailConsentGiven,
    onValueChanged: props.onEmailConsentValueChange,
  };
  const sms = {
    id: 'mobile',
    switchTestID: 'smsConsentSwitch',
    title: t('settings.communication.smsSwitchTitle'),
    value: props.isMobileConsentGiven,
    onValueChanged: props.onMobileConsentValueChange,
  };
  const whatsApp = {
    id: 'whatsapp',
    switchTestID: 'whatsappConsentSwitch',
    title: t('settings.communication.whatsappSwitchTitle'),
    value: props.isWhatsAppConsentGiven,
    onValueChanged: props.onWhatsAppConsentValueChange,
  };

  return (
    <SwitchSection
      testID="communicationSwicthSection"
      title={t('settings.communication.title')}
      switchData={props.shouldDisplayPhoneNumberConsentSwitches ? [email, sms, whatsApp] : [email]}
      isLoading={props.isLoadingConsents}
      isUpdatingValue={props.isUpdatingConsents}
    />
  );
}

export interface BiometricSettings {
  isBiometricEnabled: boolean;
  onToggleBiometric: () => void;
  biometricType?: string | null;
  faceIdStatus?: PermissionStatus | null;
}

/**
 * Picks the translation key, not the text. Outside iOS the generic key is used and both biometric
 * props are ignored.
 */
function getBiometricTitleKey({ biometricType, faceIdStatus }: BiometricSettings) {
  if (!isIOS) return 'settings.enableBiometrics';
  // Either sign is enough. On iOS, a type other than 'FaceID' with the status 'unavailable' gives
  // the Touch ID key, while 'FaceID' with that same status gives the Face ID key. A null or
  // undefined status is not 'unavailable', so it also leads to Face ID.
  const hasFaceId = biometricType === 'FaceID' || faceIdStatus !== 'unavailable';
  return hasFaceId ? 'settings.enableFaceId' : 'settings.enableTouchId';
}

export function BiometricSection(props: BiometricSettings) {
  const SwitchSection = useOrganism('SwitchSection');
  const { t } = useLocale();
  const row = {
    id: '1',
    title: t(getBiometricTitleKey(props)),
    switchTestID: 'biometric_switch',
    value: props.isBiometricEnabled,
    onValueChanged: () => props.onToggleBiometric(),
  };

  return (
    <SwitchSection
      testID="biometriSwicthSection"
      title={t('settings.biometricOptions')}
      switchData={[row]}
    />
  );
}
