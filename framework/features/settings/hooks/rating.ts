/*
 * Turns rating requests into store actions, leaving the work to the sagas that listen for them.
 */
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';

import { inAppReviewRequest, rateAppNavigationRequest } from '../model/actions';

export function useInAppReview() {
  const dispatch = useDispatch();
  // Keeps its identity between renders, so effects can depend on it without running again.
  const handleInAppReview = useCallback(() => {
    dispatch(inAppReviewRequest());
  }, [dispatch]);
  return { handleInAppReview };
}

export function useRateAppNavigation() {
  const dispatch = useDispatch();
  return {
    onRateAppNavigation: () => {
      dispatch(rateAppNavigationRequest());
    },
  };
}
