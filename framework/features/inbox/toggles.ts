/*
 * Ties the inbox's sagas and hooks to a feature flag and names the values that stand in for the
 * hooks' results. These defaults mirror the fields that the screen reads, so a field added to a
 * hook's result needs a default here as well.
 */
import type { Flag } from '@framework/core/toggles/flags';
import { noop } from '@framework/core/toggles/idle';
import type { ToggleConfig } from '@framework/core/toggles/types';
import { idleSnackbar } from '@framework/ui/hooks/idle';

/**
 * One shared array, so the entries below cannot drift apart in their flags.
 */
const flags: Flag[] = ['notificationInbox'];

/**
 * The sagas for sign-out and for the push permission are not listed, and neither is
 * `useNotificationSettings`. Among the defaults, `isAuthorized: false` leads the screen to its
 * guest branch, and the empty `notificationData` lets it read `length`.
 */
export const notificationInboxFeatureToggleConfig: ToggleConfig = {
  sagas: {
    fetchNotificationInboxSaga: { flags },
    syncNotificationInboxSaga: { flags },
    updateNotificationAsReadSaga: { flags },
  },
  hooks: {
    useNotificationGuestConfig: {
      flags,
      defaultReturnValue: { isAuthorized: false, onSignInPress: noop, onRegisterPress: noop },
    },
    useNotificationInbox: {
      flags,
      defaultReturnValue: {
        notificationData: [],
        currentNotificationId: '',
        pushNotificationsEnabled: false,
        isCartItemsAvailable: false,
        isLoading: false,
        isRefreshing: false,
        errorTexts: null,
        snackBarProps: idleSnackbar,
        fetchNotificationInbox: noop,
        handleNotificationEnabler: noop,
        onContinueShoppingPress: noop,
        onNotificationCardPress: noop,
        onPressPromoCode: noop,
        onPushNotificationStatusChanged: noop,
        onTryAgainPress: noop,
      },
    },
    useNotificationInboxAnalytics: {
      flags,
      defaultReturnValue: {
        sendNotificationInboxApplyPromoCodeClickEvent: noop,
        sendNotificationInboxBellTapEvent: noop,
        sendNotificationInboxCopyPromoCodeClickEvent: noop,
        sendNotificationInboxEnabaleClickEvent: noop,
        sendNotificationInboxListClickEvent: noop,
        sendNotificationInboxPromoCodeAppliedFailedEventEvent: noop,
        sendNotificationInboxPromoCodeAppliedSuccessEvent: noop,
        sendNotificationInboxRegisterClickEvent: noop,
        sendNotificationInboxSignInClickEvent: noop,
      },
    },
  },
};
