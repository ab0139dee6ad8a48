/*
 * Shows a failed start on a covering view and lets the user try again. Loading state, error and
 * retry all come from the registered useInitialError hook; the "try again" and "continue" buttons
 * both run the same retry.
 */
import type { ReactNode } from 'react';

import { useHook, useMolecule, useOrganism } from '@framework/core/registry';
import { useTheme } from '@framework/ui/theme/useTheme';

export function InitialErrorScreen(): ReactNode {
  const SuspenseView = useOrganism('SuspenseView');
  const LoadingView = useMolecule('LoadingView');
  const useInitialError = useHook('useInitialError');
  const { loading, error, onTryAgain } = useInitialError();
  const { colors } = useTheme();

  return (
    <SuspenseView
      testID="initial_error_screen"
      cover
      loading={loading}
      error={error}
      onTryAgainPress={onTryAgain}
      onContinuePress={onTryAgain}
      loadingView={<LoadingView style={{ backgroundColor: colors.background.option1 }} />}
    />
  );
}
