/*
 * Asks for tracking and then for notifications, and completes the onboarding when both questions
 * are answered and the market has loaded. The two conditions can come true in either order, so an
 * effect waits for them instead of the press handler.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { completeOnboarding, setPermissionsSetupIsFinished } from '@framework/core/app/actions';
import { selectIsInitialSetupCompleted } from '@framework/core/app/selectors';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';

import { askPermission } from './askPermission';

export function usePermissionsRequest() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const analytics = useHook('useAppleOnboardingAnalytics')();
  const isMarketLoaded = useSelector(selectIsInitialSetupCompleted);
  const [isAnswered, setIsAnswered] = useState(false);

  async function askAndComplete() {
    analytics.sendStartPermissionOnboardingEvent();
    analytics.sendAppleOnboardingViewTrackModalViewEvent();
    // Each prompt is awaited before the next one starts. A tracking prompt that fails also
    // resolves to false and is reported as declined.
    if (await askPermission('tracking')) analytics.sendAppleOnboardingAcceptTrackEvent();
    else analytics.sendAppleOnboardingDeclineTrackEvent();

    await askPermission('notifications');
    setIsAnswered(true);
  }

  // The market's data tell whether the welcome pages come next.
  useEffect(() => {
    if (!isAnswered || !isMarketLoaded) return;
    dispatch(completeOnboarding());
    dispatch(setPermissionsSetupIsFinished());
  }, [dispatch, isAnswered, isMarketLoaded]);

  // Turns true only after the last answer, to cover the wait for the market.
  return {
    isLoading: isAnswered,
    onNextPress: () => void askAndComplete(),
    openPrivacyPolicy: () => navigation.navigate('privacyPolicy'),
  };
}
