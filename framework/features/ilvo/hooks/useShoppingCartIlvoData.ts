/*
 * Supplies the cart's loyalty block: the points to be earned, the link status, the next tier and
 * the presses for joining and linking. Signed-in shoppers are described by their account, guests
 * by the member record that was looked up. Apart from that look-up, loading is left to the screen,
 * which calls the three get functions when it needs them.
 */
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useBriefly } from '@framework/core/hooks/useBriefly';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectIsUserAuthorized, selectUserEmail } from '@framework/core/user/selectors';
import { useLocale } from '@framework/services/hooks';

import * as actions from '../model/actions';
import { linkOf } from '../model/membership';
import {
  selectEarnIlvoPoints,
  selectIlvoWidgetData,
  selectIsNewIlvoAccount,
  selectOstrelleInfo,
  selectTransformedIlvoNextTierInfo,
} from '../model/selectors';
import { localiseTierName } from '../model/tiers';
import { useGuestMemberLookUp, useLinkingByCode } from './membership';

export function useShoppingCartIlvoData() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const isUserAuthorized = useSelector(selectIsUserAuthorized);
  const customerEmail = useSelector(selectUserEmail);
  const member = useSelector(selectOstrelleInfo);
  const { ostrelleLink } = useSelector(selectIlvoWidgetData);
  const nextTier = useSelector(selectTransformedIlvoNextTierInfo);
  const { needsCode, askForCode } = useLinkingByCode(true);
  useGuestMemberLookUp();

  // The join press names 'shoppingCart' as its origin, one of the routes to which the join form
  // goes back after enrolling. The e-mail of a guest without a member record is an empty string,
  // not undefined.
  return {
    isUserAuthorized,
    isNewIlvoAccount: useSelector(selectIsNewIlvoAccount),
    ilvoPoints: useSelector(selectEarnIlvoPoints),
    isIlvoPointsLoading: useBriefly(useRequestLoading(actions.fetchIlvoPointsInfoRequest).loading),
    // An order drops a guest's card. Her next one earns points only once she has signed in again.
    ilvoOstrelleLinkStatus: isUserAuthorized || member ? ostrelleLink : linkOf(null),
    email: isUserAuthorized ? customerEmail : (member?.email ?? ''),
    nextTierPoints: nextTier.points,
    nextTierName: localiseTierName(nextTier.tierInfoName, useLocale()),
    onPressJoinIlvoSignIn: useStaticCallback(() =>
      navigation.navigate('joinIlvo', {
        fromRouteName: 'shoppingCart',
        navigateBackOnSuccess: true,
      }),
    ),
    onPressLinkIlvoAccount: useStaticCallback(() => {
      // A code can be asked for only when there is a member to confirm. Without one, the shopper
      // goes to the 'joinIlvo' route with linkAccount set and finds her card there.
      if (needsCode && member) askForCode();
      else navigation.navigate('joinIlvo', { linkAccount: true, navigateBackOnSuccess: true });
    }),
    onPressIlvoOffers: useStaticCallback(() => navigation.navigate('myIlvo')),
    getEarnIlvoPointsInfo: useStaticCallback(
      (inputPoints: number | undefined, currencyCode: string) => {
        // Skips zero as well as undefined, so a cart without a total sends no request.
        if (inputPoints)
          dispatch(actions.fetchIlvoPointsInfoRequest({ inputPoints, currencyCode }));
      },
    ),
    getIlvoWidgetInfo: useCallback(() => {
      // Unlike its static neighbours, this callback changes when she signs in, so an effect that
      // depends on it loads the widget info at that moment.
      if (isUserAuthorized) dispatch(actions.fetchIlvoWidgetInfoRequest());
    }, [dispatch, isUserAuthorized]),
    getIlvoNextTierInfo: useStaticCallback(() => {
      dispatch(actions.fetchIlvoNextTierInfoRequest());
    }),
  };
}
