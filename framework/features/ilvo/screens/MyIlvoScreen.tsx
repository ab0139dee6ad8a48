import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';

export function MyIlvoScreen(): ReactNode {
  const SuspenseView = useOrganism('SuspenseView');
  const Template = useTemplate('MyIlvoTemplate');
  const { loading, errorTexts, onTryAgainPress, ...page } = useHook('useMyIlvo')();
  const { loading: isHoldLoading, ...hold } = useHook('useDelayPointsNotification')();

  return (
    <SuspenseView
      testID="myIlvoSuspense"
      loading={loading || isHoldLoading}
      error={errorTexts}
      onTryAgainPress={onTryAgainPress}
    >
      <Template {...page} {...hold} />
    </SuspenseView>
  );
}
