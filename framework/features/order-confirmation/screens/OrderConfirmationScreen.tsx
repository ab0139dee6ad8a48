/*
 * Lays out the confirmation from what useOrderConfirmationData returns. The template sits inside
 * SuspenseView, while both snackbars sit beside it and so do not depend on the order having
 * loaded. The provider around them hands the product list handlers down to the recommendations.
 */
import { useEffect, type ReactNode } from 'react';

import { useHook, useMolecule, useOrganism, useTemplate } from '@framework/core/registry';
import { AnalyticsProvider } from '@framework/features/analytics/shared/AnalyticsContext';
import { useLocale } from '@framework/services/hooks';

export function OrderConfirmationScreen(): ReactNode {
  const Template = useTemplate('OrderConfirmationTemplate');
  const Snackbar = useMolecule('Snackbar');
  const ErrorView = useOrganism('ErrorView');
  const SuspenseView = useOrganism('SuspenseView');
  const { t } = useLocale();
  // The fields named here serve the screen itself, and the rest goes to the template as props, so
  // a new key in the hook's result reaches the template unless it is taken out here.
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

  // Passed as the effect itself, so it runs after mounting and again whenever its identity
  // changes.
  useEffect(handleInAppReview, [handleInAppReview]);

  return (
    <AnalyticsProvider {...productListAnalyticsHandlers}>
      <SuspenseView
        loading={loading}
        error={errorTexts}
        // The shopper has paid, and a plain error would make her order again.
        errorView={
          <ErrorView
            iconName="ZUR Success"
            title={t('flow_summary.thank_for_order')}
            text={t('flow_summary.details_missing')}
            buttonText={t('error_view.try_again')}
            onPress={onTryAgainPress}
          />
        }
      >
        <Template {...order} />
      </SuspenseView>
      <Snackbar testID="favoritesSnackbar" {...favoritesSnackBarProps} />
      <Snackbar testID="cartSnackbar" {...cartSnackBarProps} />
    </AnalyticsProvider>
  );
}
