/*
 * Keeps push listeners, the permission status and the inbox in step with the app's progress. Three
 * effects each wait for their own conditions, drawn from the notification service and the store.
 */
import { useEffect, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import { refreshNotificationsPermissionStatus } from '@framework/core/app/actions';
import {
  selectOnboardingCompleted,
  selectPermissionsSetupIsFinished,
} from '@framework/core/app/selectors';
import { syncNotificationInboxRequest } from '@framework/features/inbox/model/actions';
import { injectNotificationsService } from '@framework/services/inject';

export function useNotificationSetup(enabled = true): void {
  const dispatch = useDispatch();
  const notifications = injectNotificationsService();
  // The configured flag lives outside React, so this subscribes to it and renders again when it
  // changes.
  const isConfigured = useSyncExternalStore(
    notifications.onConfigured,
    () => notifications.isExponeaConfigured,
  );
  const isOnboarded = useSelector(selectOnboardingCompleted);
  const arePermissionsSetUp = useSelector(selectPermissionsSetupIsFinished);

  useEffect(() => {
    if (!isConfigured) return;
    if (enabled && isOnboarded) notifications.setupPushListeners();
    // Runs before each rerun and on unmount, so old listeners are stopped before new ones are set
    // up. It also runs when the conditions for setup were not met.
    return () => notifications.stopPushListeners();
  }, [enabled, isOnboarded, isConfigured, notifications]);

  useEffect(() => {
    if (!arePermissionsSetUp || !isOnboarded || !isConfigured) return;
    dispatch(refreshNotificationsPermissionStatus());
    dispatch(syncNotificationInboxRequest());
  }, [arePermissionsSetUp, isOnboarded, isConfigured, dispatch]);

  useEffect(() => {
    if (!arePermissionsSetUp) return;
    // The permission can be changed in the system settings while the app is away, so it is read
    // again on return.
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') dispatch(refreshNotificationsPermissionStatus());
    });
    return () => subscription.remove();
  }, [arePermissionsSetUp, dispatch]);
}
