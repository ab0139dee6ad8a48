/*
 * Holds the membership hooks that the checkout and the order confirmation build on. Two of them
 * dispatch a request when a card number becomes known and again when it changes. The others read
 * the store, to start linking by a one-time code or to recognise a fully enrolled customer. Loaded
 * data is not returned by the requesting hooks but read elsewhere through selectors.
 */
import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { selectFeatureToggles } from '@framework/core/app/selectors';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';

import {
  fetchIlvoCartPointsRequest,
  fetchIlvoCustomerByOstrelleIdentifierRequest,
} from '../model/actions';
import { getVerificationTarget } from '../model/membership';
import {
  selectIlvoOstrelleIdentifier,
  selectKnownCardNumber,
  selectOstrelleInfo,
} from '../model/selectors';

/** A signed-in customer's membership comes with her account instead. */
export function useGuestMemberLookUp(): void {
  const dispatch = useDispatch();
  const isSignedIn = useSelector(selectIsUserAuthorized);
  const cardNumber = useSelector(selectKnownCardNumber);
  // Signing in or out runs this again, so a known card is looked up as soon as the customer
  // becomes a guest.
  useLayoutEffect(() => {
    if (cardNumber && !isSignedIn)
      dispatch(fetchIlvoCustomerByOstrelleIdentifierRequest(cardNumber));
  }, [dispatch, cardNumber, isSignedIn]);
}

/**
 * A caller that must wait passes false; the request goes out when the value turns true.
 */
export function useBalanceLoad(isWanted = true): void {
  const dispatch = useDispatch();
  const cardNumber = useSelector(selectIlvoOstrelleIdentifier);
  useLayoutEffect(() => {
    if (isWanted && cardNumber) dispatch(fetchIlvoCartPointsRequest(cardNumber));
  }, [dispatch, isWanted, cardNumber]);
}

/** Links the card that has the customer's e-mail, where that takes a one-time code. */
export function useLinkingByCode(navigateBackOnSuccess?: boolean) {
  const navigation = useAppNavigation();
  const member = useSelector(selectOstrelleInfo);

  return {
    needsCode: !!useSelector(selectFeatureToggles)?.isFeatureIlvoLinkOtpEnabled,
    askForCode: () => {
      // The verification target is built from the member record, so without one there is nowhere
      // to send her.
      if (!member) return;
      navigation.navigate('phoneVerification', {
        ...getVerificationTarget(member),
        fromRouteName: 'bottomTab',
        navigateBackOnSuccess,
      });
    },
  };
}

/**
 * The link state is compared as the string '2', and each of the four conditions must hold. While
 * the toggles or the member are not loaded, the answer is false.
 */
export function useIlvoPromoOffers() {
  const isIlvoEnabled = useSelector(selectFeatureToggles)?.isFeatureIlvoEnabled;
  const isSignedIn = useSelector(selectIsUserAuthorized);
  const member = useSelector(selectOstrelleInfo);
  return {
    isFullyEnrolledIlvoUser: !!(
      isIlvoEnabled &&
      isSignedIn &&
      member?.ostrelle_link === '2' &&
      member.is_fully_enrolled
    ),
  };
}
