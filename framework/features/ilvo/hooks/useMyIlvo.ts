/*
 * Feeds the loyalty page and the notice about points on hold. For a signed-in shopper the widget
 * info tells how she is enrolled, and that in turn decides whether card info is asked for; guests
 * are left to useGuestMemberLookUp. Errors reach the page only where there is nothing better to
 * show.
 */
import { useCallback, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useBriefly } from '@framework/core/hooks/useBriefly';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { useConstantsService, useLocale } from '@framework/services/hooks';
import { tryOpenURL } from '@framework/ui/utils/tryOpenURL';

import {
  fetchIlvoCardInfoRequest,
  fetchIlvoCartPointsRequest,
  fetchIlvoWidgetInfoRequest,
} from '../model/actions';
import type { MyIlvoData } from '../model/membership';
import {
  selectIlvoHoldOnInfo,
  selectIlvoOstrelleIdentifier,
  selectKnownCardNumber,
  selectMyIlvoData,
} from '../model/selectors';
import { useGuestMemberLookUp } from './membership';

/**
 * A match by e-mail is tested first, so it wins even if the shopper also counts as not enrolled.
 */
function getNavigationTitleKey({ isEmailMatch, isNotEnrolled }: MyIlvoData) {
  if (isEmailMatch) return 'myIlvo.linkIlvo';
  return isNotEnrolled ? 'myIlvo.getStarted' : 'myIlvo.useDifferentAccount';
}

export function useMyIlvo() {
  const { t } = useLocale();
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { simplePageUrls, ilvoAppUrl } = useConstantsService();
  const isSignedIn = useSelector(selectIsUserAuthorized);
  const data = useSelector(selectMyIlvoData);
  const { isEnrolled, isEmailMatch, isUnknown } = data;
  const hasCard = !!data.ostrelleIdentifier;

  // Usually runs twice. With the status unknown it asks for the widget info alone; when the answer
  // sets isEnrolled or isEmailMatch, the callback changes, the layout effect runs again and the
  // card info is asked for as well. The second widget answer leaves the flags as they are, so the
  // callback stays the same and the loop ends.
  const load = useCallback(() => {
    if (!isSignedIn) return;
    if (isEnrolled || isEmailMatch) dispatch(fetchIlvoCardInfoRequest());
    dispatch(fetchIlvoWidgetInfoRequest());
  }, [dispatch, isSignedIn, isEnrolled, isEmailMatch]);
  useLayoutEffect(load, [load]);
  useGuestMemberLookUp();

  const card = useRequestLoading(fetchIlvoCardInfoRequest);
  const widget = useRequestLoading(fetchIlvoWidgetInfoRequest);
  // Used once the status is known, when the page already has something to show; an unknown status
  // waits on the widget request itself.
  const isRefreshing = useBriefly(widget.loading);
  const cardError = useOnRequestError(fetchIlvoCardInfoRequest, '').errorTexts;
  const widgetError = useOnRequestError(fetchIlvoWidgetInfoRequest, '').errorTexts;

  // A card error is dropped if a card is already at hand, and a widget error counts only while the
  // status is unknown. When both remain, the card error is the one shown.
  return {
    ...data,
    loading: card.loading || (isUnknown ? widget.loading : isRefreshing),
    errorTexts: (hasCard ? null : cardError) ?? (isUnknown ? widgetError : null),
    onTryAgainPress: load,
    navigationTitle: t(getNavigationTitleKey(data)),
    ilvoInfoProps: useHook('useSimplePageData')({ pageUrl: simplePageUrls.ilvoInfo }),
    // Linking is offered only on an e-mail match; otherwise the same route opens for joining or
    // for another account.
    onNavigationPress: () =>
      navigation.navigate('joinIlvo', { linkAccount: isEmailMatch, navigateBackOnSuccess: true }),
    openAppUrl: () => void tryOpenURL(ilvoAppUrl),
  };
}

export function useDelayPointsNotification() {
  const dispatch = useDispatch();
  const cardNumber = useSelector(selectKnownCardNumber);
  // Goes with an order, which changes her points.
  const cardInUse = useSelector(selectIlvoOstrelleIdentifier);
  // The effect does not read cardInUse. It is in the list so that a change in it asks for the
  // points again even though cardNumber is the same. Without a known card nothing is requested.
  useLayoutEffect(() => {
    if (cardNumber) dispatch(fetchIlvoCartPointsRequest(cardNumber));
  }, [dispatch, cardNumber, cardInUse]);

  return {
    ...useSelector(selectIlvoHoldOnInfo),
    loading: useBriefly(useRequestLoading(fetchIlvoCartPointsRequest).loading),
  };
}
