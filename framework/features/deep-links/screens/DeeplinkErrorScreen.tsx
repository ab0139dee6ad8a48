/*
 * Shows a failed link's error with a retry, taking both the data and the header set-up from hooks
 * looked up in the registry.
 */
import type { ReactNode } from 'react';

import { useHook, useOrganism } from '@framework/core/registry';

export function DeeplinkErrorScreen(): ReactNode {
  const SuspenseView = useOrganism('SuspenseView');
  const useDeeplinkErrorScreenData = useHook('useDeeplinkErrorScreenData');
  const useDeeplinkErrorNavigationHeader = useHook('useDeeplinkErrorNavigationHeader');
  const { isOpening, errorText, onTryAgainPress } = useDeeplinkErrorScreenData();
  useDeeplinkErrorNavigationHeader();

  // The old error is withheld during a retry, so the view gets loading or an error, not both.
  return (
    <SuspenseView
      testID="suspenseView"
      loading={isOpening}
      error={isOpening ? null : errorText}
      onTryAgainPress={onTryAgainPress}
    />
  );
}
