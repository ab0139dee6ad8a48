/*
 * Drives the notification inbox by joining permission settings, promo code handling and inbox data
 * into one result for the screen. Loading, errors and retry follow a single awaited request: the
 * user's details while no e-mail is known, the inbox itself afterwards. Card and promo presses
 * mark the message as read before they do anything further with it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { fetchUserDetailsRequest } from '@framework/core/user/actions';
import { selectIsUserAuthorized, selectUserEmail } from '@framework/core/user/selectors';
import { injectLinkingService } from '@framework/services/inject';

import {
  fetchNotificationInboxRequest,
  updateNotificationAsReadRequest,
  updateNotificationPermissionStatusRequest,
} from '../model/actions';
import { selectNotificationInboxData } from '../model/selectors';
import type { NotificationInboxItem } from '../model/types';
import { usePromoCode } from './usePromoCode';

export function useNotificationInbox() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const analytics = useHook('useNotificationInboxAnalytics')();
  const settings = useHook('useNotificationSettings')();
  // `redeem` is held back from the result, so the screen reaches it only through
  // `onPressPromoCode`, which also marks the message as read. The `isLoading` left in `promo`
  // concerns the coupon, while `isRefreshing` concerns the awaited request.
  const { redeem, ...promo } = usePromoCode();
  const isAuthorized = useSelector(selectIsUserAuthorized);
  const email = useSelector(selectUserEmail);
  // `useIsFocused()` has to stay the first operand. Behind an `&&` it would be skipped on some
  // renders, which breaks React's rule that hooks run in the same order.
  const canFetch = useIsFocused() && isAuthorized && !!email;
  // Right after a sign-in, the customer's e-mail has yet to arrive with her profile.
  const awaited = email ? fetchNotificationInboxRequest : fetchUserDetailsRequest;

  const { pushNotificationsEnabled } = settings;
  // Copies the permission into the store on mount and after each change. `useNotificationSettings`
  // starts from that stored value on its next mount.
  useEffect(() => {
    dispatch(
      updateNotificationPermissionStatusRequest({
        pushNotificationPermissionStatus: pushNotificationsEnabled,
      }),
    );
  }, [dispatch, pushNotificationsEnabled]);

  function markAsRead({ id, type, isRead }: NotificationInboxItem) {
    // A message already read sends no second request.
    if (!isRead) dispatch(updateNotificationAsReadRequest({ id, type }));
  }

  return {
    ...settings,
    ...promo,
    notificationData: useSelector(selectNotificationInboxData),
    isRefreshing: useRequestLoading(awaited).loading,
    errorTexts: useOnRequestError(awaited, '').errorTexts,
    onTryAgainPress() {
      // Retries whichever request is awaited now, so without an e-mail it asks for the user's
      // details again.
      dispatch(awaited());
    },
    /** Changes with the focus, so an effect on it reloads the inbox at each visit. */
    fetchNotificationInbox: useCallback(() => {
      if (canFetch) dispatch(fetchNotificationInboxRequest());
    }, [dispatch, canFetch]),
    onNotificationCardPress: useStaticCallback((item: NotificationInboxItem) => {
      analytics.sendNotificationInboxListClickEvent(item);
      markAsRead(item);
      if (item.url) void injectLinkingService().handleUrl({ url: item.url });
    }),
    onPressPromoCode: useStaticCallback((item: NotificationInboxItem) => {
      // Runs first, so a message without a promo code is still marked as read although `redeem`
      // then returns at once.
      markAsRead(item);
      redeem(item);
    }),
    handleNotificationEnabler: useStaticCallback(() => {
      analytics.sendNotificationInboxEnabaleClickEvent();
      settings.onPushNotificationStatusChanged();
    }),
    onContinueShoppingPress: useStaticCallback(() =>
      navigation.navigate('home', { screen: 'mainHome' }),
    ),
  };
}
