/*
 * Lets the shopper pick a saved card during checkout. The loading, error and retry values go to
 * the suspense view, and the rest of the hook's result goes to the selection template.
 */
import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';

export function SecureCheckoutPaymentCardsScreen(): ReactNode {
  const PaymentCardSelectionTemplate = useTemplate('PaymentCardSelectionTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const { isLoading, errorTexts, refreshData, ...logic } = useHook(
    'useSecureCheckoutPaymentCardsScreenLogic',
  )();

  return (
    <SuspenseView
      testID="payment_cards_suspense"
      loading={isLoading}
      error={errorTexts}
      onTryAgainPress={refreshData}
    >
      <PaymentCardSelectionTemplate {...logic} />
    </SuspenseView>
  );
}
