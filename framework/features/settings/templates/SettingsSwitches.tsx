import { useOrganism } from '@framework/core/registry';
import { isIOS } from '@framework/platform/os';
import type { PermissionStatus } from '@framework/platform/permissions';
import { useLocale } from '@framework/services/hooks';

export interface PushSettings {
  pushNotificationsEnabled?: boolean;
  onPushNotificationStatusChanged?: () => void;
}

export function PushSection({
  pushNotificationsEnabled = false,
  onPushNotificationStatusChanged,
}: PushSettings) {
  const SwitchSection = useOrganism('SwitchSection');
  const { t } = useLocale();
  const row = {
    id: '1',
    title: t('settings.push_notifications.description'),
    switchTestID: 'pushNotifications_switch',
    value: pushNotificationsEnabled,
    onValueChanged: () => onPushNotificationStatusChanged?.(),
  };

  return (
    <SwitchSection
      testID="pushNotificationsSwicthSection"
      title={t('settings.push_notifications.title')}
      switchData={[row]}
    />
  );
}

type OnConsentChange = (isGiven: boolean) => void;

export interface ConsentSettings {
  isEmailConsentGiven?: boolean;
  isMobileConsentGiven?: boolean;
  isWhatsAppConsentGiven?: boolean;
  onEmailConsentValueChange?: OnConsentChange;
  onMobileConsentValueChange?: OnConsentChange;
  onWhatsAppConsentValueChange?: OnConsentChange;
  shouldDisplayPhoneNumberConsentSwitches?: boolean;
  isLoadingConsents?: boolean;
  isUpdatingConsents?: boolean;
}

export function CommunicationSection(props: ConsentSettings) {
  const SwitchSection = useOrganism('SwitchSection');
  const { t } = useLocale();

  const row = (
    id: string,
    switchTestID: string,
    titleKey: string,
    isGiven?: boolean,
    onChange?: OnConsentChange,
  ) => ({
    id,
    switchTestID,
    title: t(`settings.communication.${titleKey}`),
    value: !!isGiven,
    onValueChanged: (value: boolean) => onChange?.(value),
  });
  const email = row(
    'email',
    'emailSwitch',
    'emailSwitchTitle',
    props.isEmailConsentGiven,
    props.onEmailConsentValueChange,
  );
  const sms = row(
    'mobile',
    'smsConsentSwitch',
    'smsSwitchTitle',
    props.isMobileConsentGiven,
    props.onMobileConsentValueChange,
  );
  const whatsApp = row(
    'whatsapp',
    'whatsappConsentSwitch',
    'whatsappSwitchTitle',
    props.isWhatsAppConsentGiven,
    props.onWhatsAppConsentValueChange,
  );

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
  isBiometricEnabled?: boolean;
  onToggleBiometric?: () => void;
  biometricType?: string | null;
  faceIdStatus?: PermissionStatus | null;
}

function getBiometricTitleKey({ biometricType, faceIdStatus }: BiometricSettings) {
  if (!isIOS) return 'settings.enableBiometrics';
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
    value: !!props.isBiometricEnabled,
    onValueChanged: () => props.onToggleBiometric?.(),
  };

  return (
    <SwitchSection
      testID="biometriSwicthSection"
      title={t('settings.biometricOptions')}
      switchData={[row]}
    />
  );
}
