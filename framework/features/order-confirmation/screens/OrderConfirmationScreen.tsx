import { useEffect, type ReactNode } from 'react';

import { useHook, useMolecule, useOrganism, useTemplate } from '@framework/core/registry';
import { AnalyticsProvider } from '@framework/features/analytics/shared/AnalyticsContext';

export function OrderConfirmationScreen(): ReactNode {
  const Template = useTemplate('OrderConfirmationTemplate');
  const Snackbar = useMolecule('Snackbar');
  const SuspenseView = useOrganism('SuspenseView');
  const {
    loading,
    errorTexts,
    onTryAgainPress,
    productListAnalyticsHandlers,
    cartSnackBarProps,
    favoritesSnackBarProps,
    ...order
  } = useHook('useOrderConfirmationData')();
  const { handleInAppReview } = useHook('useInAppReview')();

  useEffect(handleInAppReview, [handleInAppReview]);

  return (
    <AnalyticsProvider {...productListAnalyticsHandlers}>
      <SuspenseView loading={loading} error={errorTexts} onTryAgainPress={onTryAgainPress}>
        <Template {...order} />
      </SuspenseView>
      <Snackbar testID="favoritesSnackbar" {...favoritesSnackBarProps} />
      <Snackbar testID="cartSnackbar" {...cartSnackBarProps} />
    </AnalyticsProvider>
  );
}
