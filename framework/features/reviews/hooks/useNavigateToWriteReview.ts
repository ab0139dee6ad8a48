/*
 * Opens the write flow for a single product, directly for a signed-in shopper and by way of the
 * sign-in screen for anyone else.
 */
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';

import { toFirstReviewStep, type ProductToReview } from '../model/routes';

export function useNavigateToWriteReview() {
  const navigation = useAppNavigation();
  const isSignedIn = useSelector(selectIsUserAuthorized);

  const navigateToWriteReview = useStaticCallback((product: ProductToReview) => {
    // A list of one, without an order id or number, as this way in does not start from an order.
    const firstStep = toFirstReviewStep({
      productsToReview: [product],
      currentReviewingProductIndex: 0,
    });
    if (isSignedIn) return navigation.navigate('submitReview', firstStep);

    // Carries the prepared first step along as the destination after sign-in, so the chosen
    // product is not lost on the way.
    const signIn = {
      screen: 'signIn',
      params: { isLogInMode: true },
      successSigningRouteName: 'submitReview',
      successSignInParams: firstStep,
      shouldReplaceThisScreenOnSuccess: false,
    } as const;
    navigation.navigate('startSignIn', signIn);
  });

  return { navigateToWriteReview };
}
