import type { ReactNode } from 'react';

import { useWasSeen } from '@framework/core/navigation/useWasSeen';
import { useHook, useOrganism, useTemplate } from '@framework/core/registry';

export function MyIlvoScreen(): ReactNode {
  const SuspenseView = useOrganism('SuspenseView');
  const Template = useTemplate('MyIlvoTemplate');
  const { loading, errorTexts, onTryAgainPress, ...page } = useHook('useMyIlvo')();
  const { loading: isHoldLoading, ...hold } = useHook('useDelayPointsNotification')();
  const isLoading = loading || isHoldLoading;
  // Right after the shopper has joined, her card has yet to arrive.
  const hasCard = !page.isEnrolled || !!page.ostrelleIdentifier;
  // The bag and the home page reload the membership too, which must not hide a page that is already in view.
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
