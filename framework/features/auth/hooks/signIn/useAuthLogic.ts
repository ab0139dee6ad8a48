import { CommonActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

import { hasErrorCode } from '@framework/core/errors/RequestError';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { navigationService } from '@framework/core/navigation/navigationService';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { selectLinkedEGiftCard } from '@framework/features/checkout/model/selectors/eGift';
import { eGiftFetchLinkedRequest } from '@framework/features/egift/model/actions';

import { registerRequest, signInWithEmailRequest } from '../../model/actions';
import { useFreshSensors } from '../biometrics';

/** Takes the sign-in flow out of the root stack in one step, so that no screen shows in between. */
function closeFlow(next?: { name: string; params?: object }, withOpener = false) {
  const state = navigationService.getCurrentStateData();
  const flow = state?.routes.findLastIndex(({ name }) => name === 'startSignIn') ?? -1;
  if (!state || flow < 0) return;
  const routes = [
    ...state.routes.slice(0, Math.max(1, withOpener ? flow - 1 : flow)),
    ...(next ? [next] : []),
  ];
  navigationService.dispatch({
    ...CommonActions.reset({ ...state, routes, index: routes.length - 1 }),
    target: state.key,
  });
}

function showLinkedCard(preloadedCardData: object) {
  const routes = [{ name: 'myAccountHome' }, { name: 'myEGift', params: { preloadedCardData } }];
  navigationService.reset({
    routes: [
      {
        name: 'bottomTab',
        state: { routes: [{ name: 'myAccount', state: { index: 1, routes } }] },
      },
    ],
  });
}

/** Decides where the shopper goes once she is signed in. */
export function useAuthLogic() {
  const navigation = useAppNavigation();
  const entry = useHook('useNavigationParentParams')();
  const { successSigningRouteName: name, shouldReplaceThisScreenOnSuccess = true } = entry;
  const linkedCard = useSelector(selectLinkedEGiftCard);
  const getBiometricSensors = useFreshSensors();
  // The look-up of the linked eGift card can take longer than the sign-in, which does not wait for it.
  const [isAwaitingCard, setIsAwaitingCard] = useState(false);

  useOnRequestError(eGiftFetchLinkedRequest, '', ({ originalError }) => {
    setIsAwaitingCard(false);
    // The covered screens of the flow hear this too.
    if (name !== 'eGift' || !navigation.isFocused()) return;
    if (!hasErrorCode(originalError, 'LINKED_EGIFT_NOT_FOUND_ERROR')) return closeFlow();
    closeFlow({
      name,
      params: {
        screen: 'eGiftAdd',
        initial: false,
        params: { getBalanceSuccessRedirect: 'myEGift' },
      },
    });
  });

  useEffect(() => {
    if (isAwaitingCard && linkedCard && navigation.isFocused()) showLinkedCard(linkedCard);
  }, [isAwaitingCard, linkedCard, navigation]);

  function onAuthorization() {
    if (entry.backToThisScreenOnSuccess) closeFlow();
    else if (!name) navigationService.navigate('myAccount', { screen: 'myAccountHome' });
    else if (name !== 'eGift')
      closeFlow({ name, params: entry.successSignInParams }, shouldReplaceThisScreenOnSuccess);
    else if (linkedCard) showLinkedCard(linkedCard);
    else setIsAwaitingCard(true);
  }

  return { onAuthorization, isAwaitingCard, getBiometricSensors };
}

/** For the screens below the forms: the shopper may have gone back to them before the answer came. */
export function useLateAuthorization(onAuthorization: () => void): void {
  const navigation = useAppNavigation();
  const leave = () => {
    if (navigation.isFocused()) onAuthorization();
  };
  useOnRequestSuccess(signInWithEmailRequest, leave);
  useOnRequestSuccess(registerRequest, leave);
}
