/*
 * Decides where the shopper goes once a checkout step is done. The next step is worked out from
 * the store and put directly above the delivery method page; the one-tap hook and the delivery
 * address hook both reuse that navigation. Saving an address moves on when it succeeds and falls
 * back to the shipping method page when it fails.
 */
import { CommonActions } from '@react-navigation/native';
import { useSelector, useStore } from 'react-redux';

import { selectIsAppSecureCheckoutAlternativeFlow } from '@framework/core/app/selectors';
import { DeliveryMethodsCodes } from '@framework/core/constants/delivery';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook, type RootState } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

import { saveDeliveryAddressRequest } from '../model/actions';
import { selectHomeDeliveryAddressData } from '../model/selectors/delivery';
import { selectCanWalkThroughSteps, selectMissingStep } from '../model/selectors/nextStep';

export function useSecureCheckoutAlternativeFlow() {
  const navigation = useAppNavigation();
  const store = useStore<RootState>();

  // The store is read when this is called, not during render, so a call made on a request's
  // success works from the state of that moment.
  const navigateToNextStep = useStaticCallback(() => {
    const step = selectMissingStep(store.getState());
    if (!step) return navigation.navigate('secureCheckoutDeliveryMethod');

    // The kept routes keep their keys, so the checkout page stays mounted under the step.
    navigation.dispatch((state) => {
      // The new top sits one above the delivery method page: with routes [home,
      // secureCheckoutDeliveryMethod, contact] index is 2, and contact gives way to the step. If
      // the page is not in the stack, -1 + 1 gives 0, no route is kept and the step becomes the
      // only one.
      const index =
        state.routes.findIndex(({ name }) => name === 'secureCheckoutDeliveryMethod') + 1;
      return CommonActions.reset({
        ...state,
        index,
        routes: [...state.routes.slice(0, index), step],
      });
    });
  });

  return {
    isAppSecureCheckoutAlternativeFlow: useSelector(selectIsAppSecureCheckoutAlternativeFlow),
    navigateToNextStep,
  };
}

export function useSecureCheckoutOneTapNavigation() {
  return {
    navigateToNextStep: useHook('useSecureCheckoutAlternativeFlow')().navigateToNextStep,
    oneTapCheckoutIsEnabled: useSelector(selectCanWalkThroughSteps),
  };
}

export function useSecureCheckoutDefaultShippingMethod(): DeliveryMethodsCodes | null {
  const isSignedIn = useSelector(selectIsUserAuthorized);
  const address = useSelector(selectHomeDeliveryAddressData);
  return isSignedIn && address ? DeliveryMethodsCodes.homeDelivery : null;
}

export function useDeliveryAddressOneTapCheckoutLogic() {
  const navigation = useAppNavigation();
  const { navigateToNextStep } = useHook('useSecureCheckoutAlternativeFlow')();
  const { send, loading } = useOwnRequest(saveDeliveryAddressRequest, {
    onSuccess: navigateToNextStep,
    // Once she is away, a navigation would pull her off the page she is on, so the error is only
    // told there. Otherwise the choice she sent becomes the route's parameters, from which the
    // shipping method page reads the address.
    onSettled(error, isAway, choice) {
      if (error && isAway) tellAnywhere(failure(error.text));
      // No method could be chosen for the shopper, so she chooses one herself.
      else if (error) navigation.navigate('shippingMethod', choice);
    },
  });

  return {
    oneTapDeliveryIsEnabled: useSelector(selectIsUserAuthorized),
    isSavingAddress: loading,
    saveAddress: send,
  };
}
