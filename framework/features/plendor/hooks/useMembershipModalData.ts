/*
 * Drives the new member modal from the store. One effect fetches the member info, whose answer can
 * set the acceptance flag in the reducer; a second effect turns that flag into a raised modal. The
 * returned handlers lower the modal again, and most of them then navigate away.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { useTimeout } from '@framework/ui/hooks/useTimeout';
import { MODAL_FADE_MS } from '@framework/ui/molecules/sheets/Modal';

import {
  disableIsMembershipInAcceptance,
  fetchPlendorInfoRequest,
  setShowNewMemberModal,
} from '../model/actions';
import { selectIsMembershipInAcceptance, selectShowNewMemberModal } from '../model/selectors';

/** Several screens host the modal; it stands over the one in front. */
export function useMembershipModalData() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const timeout = useTimeout();
  const { sendMyAccountMenuClickEvent } = useHook('useMyAccountPlendorAnalytics')();
  const isSignedIn = useSelector(selectIsUserAuthorized);
  const isInAcceptance = useSelector(selectIsMembershipInAcceptance);

  useEffect(() => {
    // The focus is read once, when the effect runs, and is not a dependency. Signing in on the
    // screen in front therefore fetches, while merely returning to that screen does not.
    if (isSignedIn && navigation.isFocused()) dispatch(fetchPlendorInfoRequest());
  }, [dispatch, navigation, isSignedIn]);

  useEffect(() => {
    if (isInAcceptance && isFocused) dispatch(setShowNewMemberModal(true));
  }, [dispatch, isInAcceptance, isFocused]);

  // The flag is lowered first and leave runs MODAL_FADE_MS later, so the fade gets its time before
  // the next screen opens.
  function hideThen(leave: () => void) {
    dispatch(setShowNewMemberModal(false));
    timeout.start(leave, MODAL_FADE_MS);
  }

  return {
    showMemberModal: useSelector(selectShowNewMemberModal) && isFocused,
    onJoinUsPress: useStaticCallback(() => {
      // Hiding alone would not last: with the acceptance still set, the effect above raises the
      // modal again at the next focus. That is what happens after the handlers that go through
      // hideThen, so the modal returns when the customer comes back.
      dispatch(disableIsMembershipInAcceptance());
      dispatch(setShowNewMemberModal(false));
    }),
    onAboutOurMembershipPress: useStaticCallback(() =>
      hideThen(() => {
        sendMyAccountMenuClickEvent('e_pdr_myaccount_aboutmembership', 'aboutmembership');
        navigation.navigate('memberShipInfo');
      }),
    ),
    onTermsAndConditionsPress: () => hideThen(() => navigation.navigate('termsAndConditions')),
    onPrivacyPolicyPress: () => hideThen(() => navigation.navigate('privacyPolicy')),
    onContactUs: () => hideThen(() => navigation.navigate('contactUs')),
  };
}
