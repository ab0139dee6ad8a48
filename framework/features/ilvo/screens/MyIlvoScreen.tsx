import type { ReactNode } from 'react';

import { useWasSeen } from '@framework/core/navigation/useWasSeen';
import { useHook, useOrganism, useTemplate } from '@framework/core/registry';

export function MyIlvoScreen(): ReactNode {
  const SuspenseView = useOrganism('SuspenseView');
  const Template = useTemplate('MyIlvoTemplate');
  const { loading, errorTexts, onTryAgainPress, ...page } = useHook('useMyIlvo')();
  const { loading: isHoldLoading, ...hold } = useHook('useDelayPointsNotification')();
  const isLoading = loading || isHoldLoading;
  // Once she has joined, her card has yet to come.
  const hasCard = !page.isEnrolled || !!page.ostrelleIdentifier;
  // The bag and the home page read her membership too.
  const wasSeen = useWasSeen(!isLoading && !errorTexts) && hasCard;

  return (
    <SuspenseView
      testID="myIlvoSuspense"
      loading={isLoading && !wasSeen}
      error={wasSeen ? null : errorTexts}
      onTryAgainPress={onTryAgainPress}
    >
      <Template {...page} {...hold} />
    </SuspenseView>
  );
}
