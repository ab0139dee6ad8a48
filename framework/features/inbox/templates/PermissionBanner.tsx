/*
 * Shows a neutral notice that push messages are off, with an action to open the settings; what the
 * action does is up to the parent's `onPress`. Both inbox templates use it.
 */
import type { ReactNode } from 'react';

import { useMolecule } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

export function PermissionBanner({
  onPress,
  testID,
}: {
  onPress: () => void;
  testID: string;
}): ReactNode {
  const Notification = useMolecule('Notification');
  const { t } = useLocale();

  return (
    <Notification
      testID={testID}
      type="neutral"
      iconName="Notification Info"
      alignItems="flex-start"
      message={t('notificationInbox.enableNotification')}
      actionName={t('notificationInbox.openSetting')}
      onActionPress={onPress}
    />
  );
}
