/*
 * Gathers the state of the account home into one model and asks for its data when the screen has
 * focus and a token exists. A member waits for the page request and the widget, a guest for the
 * banner, and `useBriefly` turns either wait into the one that feeds `loading`. The request runs
 * again when focus, token or sign-in state changes, so the rest of the model follows from the
 * store and the child hooks.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useBriefly } from '@framework/core/hooks/useBriefly';
import { useWasSeen } from '@framework/core/navigation/useWasSeen';
import { useHook } from '@framework/core/registry';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { logoutRequest } from '@framework/core/user/actions';
import {
  selectIsAuthorized,
  selectIsUserAuthorized,
  selectUserNames,
} from '@framework/core/user/selectors';
import { injectConstantsService } from '@framework/services/inject';
import type { SnackbarMessage } from '@framework/ui/hooks/useSnackbar';

import { fetchMyAccountDataPageRequest } from '../../model/actions';
import { useAccountMenu } from './useAccountMenu';
import { useAccountMessages } from './useAccountMessages';
import { useGuestBanner } from './useGuestBanner';
import { useGuestButtons } from './useGuestButtons';
import { useLoyalty } from './useLoyalty';

export type MyAccountModel = ReturnType<typeof useMyAccount>;

export function useMyAccount(message?: SnackbarMessage) {
  const dispatch = useDispatch();
  const isAuthorized = useSelector(selectIsUserAuthorized);
  const hasToken = useSelector(selectIsAuthorized);
  const isFocused = useIsFocused();
  const isReady = useHook('useScreenIsReady')();
  const isSigningOut = useRequestLoading(logoutRequest).loading;
  const isLoadingData = useRequestLoading(fetchMyAccountDataPageRequest).loading;
  // Starts as true when the first render has no token, so the banner hook is told to wait before
  // any effect has run.
  const [isWaitingForToken, setIsWaitingForToken] = useState(!hasToken);
  const { isBannerAwaited, ...banner } = useGuestBanner(
    !isAuthorized,
    isFocused,
    isLoadingData || isWaitingForToken,
  );
  const { loadIlvoWidgetData, ...ilvoWidgetProps } = useHook('useIlvoWidget')('M');
  useEffect(loadIlvoWidgetData, [loadIlvoWidgetData]);
  // Holds the page back for the widget just while its type is still unknown; a reload of a known
  // type does not count.
  const isIlvoAwaited = ilvoWidgetProps.widgetType === 'unknown' && ilvoWidgetProps.loading;
  // The menu works without a member's loyalty data, and without a guest's banner.
  const isWaiting = useBriefly(isAuthorized ? isLoadingData || isIlvoAwaited : isBannerAwaited);
  // A guest waits at each visit, because a late banner would push the menu down.
  const wasSeen = useWasSeen(!isWaiting) && isAuthorized;
  const loyalty = useLoyalty();

  // The url goes along for members too, but the saga reads it only on the guest's branch.
  const loadData = useCallback(() => {
    const url = injectConstantsService().simplePageUrls.myAccountUnregister;
    dispatch(fetchMyAccountDataPageRequest({ url }));
  }, [dispatch]);

  // After a sign-out, the guest's page has to wait for the guest's token.
  useEffect(() => {
    // Once the guest's token arrives, the same run clears this flag and dispatches the request.
    setIsWaitingForToken(!hasToken);
    // `isAuthorized` is a dependency although the effect does not read it: the saga picks its
    // branch by that state, so a change needs a new load.
    if (isFocused && hasToken) loadData();
  }, [isFocused, hasToken, isAuthorized, loadData]);

  // Later spreads win over earlier ones with the same key. For `loading`, a member with `wasSeen`
  // true sees no loader for a new wait, yet a sign-out still shows it; a running loyalty refresh
  // turns the flag off in every case.
  return {
    ilvoWidgetProps,
    ...banner,
    ...useAccountMenu(isAuthorized),
    ...useSelector(selectUserNames),
    ...loyalty,
    isAuthorized,
    snackbarProps: useAccountMessages(message),
    guestUserBlockButtonsSetProps: useGuestButtons(),
    loading:
      ((isWaiting && !wasSeen) || isSigningOut || !isReady) && !loyalty.myAccountDataRefreshing,
  };
}
