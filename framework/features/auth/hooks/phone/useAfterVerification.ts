import { useDispatch } from 'react-redux';

import { LoyaltyPrograms } from '@framework/core/constants/loyalty';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { setCurrentLoggedInLoyaltyProgram } from '@framework/features/checkout/model/actions';

import { verifyPhoneWithCodeRequest } from '../../model/actions';

/** What follows a right code depends on the screen that asked for it. */
export function useAfterVerification(onVerified: () => void): void {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { fromRouteName, navigateBackOnSuccess } = useRouteParams('phoneVerification');

  function signInWithIlvo() {
    dispatch(setCurrentLoggedInLoyaltyProgram(LoyaltyPrograms.Ilvo));
    if (navigateBackOnSuccess) navigation.pop(2);
    else navigation.navigate('myAccount');
  }

  function linkIlvoAccount() {
    dispatch(setCurrentLoggedInLoyaltyProgram(LoyaltyPrograms.Ilvo));
  }

  function onSuccess() {
    onVerified();
    if (fromRouteName === 'signInWithIlvo') signInWithIlvo();
    else if (fromRouteName === 'bottomTab') linkIlvoAccount();
    // The joining screen hears the same success, enrols her and leaves by itself.
    else if (fromRouteName !== 'joinIlvo') navigation.goBack();
  }

  useOnRequestSuccess(verifyPhoneWithCodeRequest, onSuccess, false);
}
