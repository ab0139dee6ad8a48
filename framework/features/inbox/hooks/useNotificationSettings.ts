import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

import { links } from '@framework/platform/links';
import { permissions } from '@framework/platform/permissions';
import { logDebug } from '@framework/services/logDebug';
import { useAppState } from '@framework/ui/hooks/useAppState';

import { selectNotificationPermissionStatus } from '../model/selectors';

const openSystemSettings = (): void => void links.openNotificationSettings().catch(logDebug);

/** Only the system's settings can change the permission, so it is read on each return to the app. */
export function useNotificationSettings() {
  const appState = useAppState();
  // Until the system answers, the last answer holds: a banner that comes and goes moves the page.
  const lastKnown = useSelector(selectNotificationPermissionStatus);
  const [pushNotificationsEnabled, setIsEnabled] = useState(lastKnown);

  useEffect(() => {
    if (appState !== 'active') return;
    permissions
      .check('notifications')
      .then((status) => setIsEnabled(status === 'granted'), logDebug);
  }, [appState]);

  return { pushNotificationsEnabled, onPushNotificationStatusChanged: openSystemSettings };
}
