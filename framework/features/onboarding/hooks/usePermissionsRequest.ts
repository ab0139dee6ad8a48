import { useDispatch } from 'react-redux';

import { completeOnboarding, setPermissionsSetupIsFinished } from '@framework/core/app/actions';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';

import { askPermission } from './askPermission';

export function usePermissionsRequest() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const analytics = useHook('useAppleOnboardingAnalytics')();

  async function askAndComplete() {
    analytics.sendStartPermissionOnboardingEvent();
    analytics.sendAppleOnboardingViewTrackModalViewEvent();
    if (await askPermission('tracking')) analytics.sendAppleOnboardingAcceptTrackEvent();
    else analytics.sendAppleOnboardingDeclineTrackEvent();

    await askPermission('notifications');
    dispatch(completeOnboarding());
    dispatch(setPermissionsSetupIsFinished());
  }

  return {
    onNextPress: () => void askAndComplete(),
    openPrivacyPolicy: () => navigation.navigate('privacyPolicy'),
  };
}
