/*
 * Loads the customer's profile when a signed-in screen mounts, or when its customer signs in, and
 * tells the screen whether to show a loader or an error. Stored details soften both: they limit
 * the wait and suppress the error. Guests trigger no request here and get neither flag.
 */
import { useCallback, useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useBriefly } from '@framework/core/hooks/useBriefly';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { fetchUserDetailsRequest } from '@framework/core/user/actions';
import { selectIsUserAuthorized, selectUserEmail } from '@framework/core/user/selectors';

export function useUserDetailsRefreshLogic() {
  const dispatch = useDispatch();
  const isAuthorized = useSelector(selectIsUserAuthorized);
  const { loading } = useRequestLoading(fetchUserDetailsRequest);
  const { errorTexts } = useOnRequestError(fetchUserDetailsRequest, '');
  const isWaiting = useBriefly(loading);
  const hasDetails = !!useSelector(selectUserEmail);
  // Another screen may load the profile again, which must not bring this screen's loader back.
  const [isRead, setIsRead] = useState(false);
  useOnRequestSuccess(fetchUserDetailsRequest, () => setIsRead(true));
  const refreshUserDetailsData = useCallback(
    () => void dispatch(fetchUserDetailsRequest()),
    [dispatch],
  );

  // A layout effect dispatches before the browser or device paints, so the loader need not appear
  // one frame late.
  useLayoutEffect(() => {
    if (isAuthorized) refreshUserDetailsData();
  }, [isAuthorized, refreshUserDetailsData]);

  // Without a stored email the loader lasts as long as the request; with one it lasts as long as
  // `isWaiting`. After the first success `isRead` ends both for this mount, even if another
  // request starts.
  return {
    // If fresh details take too long, the stored ones will do.
    isLoadingUserDetails: isAuthorized && !isRead && (hasDetails ? isWaiting : loading),
    userDetailsError: isAuthorized && !hasDetails ? errorTexts : null,
    refreshUserDetailsData,
  };
}
