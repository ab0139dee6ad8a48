import type { ReactNode } from 'react';

import { useHook, useOrganism } from '@framework/core/registry';

export function DeeplinkErrorScreen(): ReactNode {
  const SuspenseView = useOrganism('SuspenseView');
  const useDeeplinkErrorScreenData = useHook('useDeeplinkErrorScreenData');
  const useDeeplinkErrorNavigationHeader = useHook('useDeeplinkErrorNavigationHeader');
  const { errorText, onTryAgainPress } = useDeeplinkErrorScreenData();
  useDeeplinkErrorNavigationHeader();

  return (
    <SuspenseView
      testID="suspenseView"
      loading={false}
      error={errorText}
      onTryAgainPress={onTryAgainPress}
    />
  );
}
