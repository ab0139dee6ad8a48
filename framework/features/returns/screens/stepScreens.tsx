import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';

export function ReturnItemsScreen(): ReactNode {
  const ReturnItemsTemplate = useTemplate('ReturnItemsTemplate');
  const data = useHook('useReturnItemsScreenData')();
  const terms = useHook('useReturnItemsOrderData')();
  return <ReturnItemsTemplate {...data} {...terms} />;
}

export function ReturnItemsSpecificationsScreen(): ReactNode {
  const ReturnItemsSpecificationsTemplate = useTemplate('ReturnItemsSpecificationsTemplate');
  const data = useHook('useReturnItemsSpecificationsScreenData')();
  return <ReturnItemsSpecificationsTemplate {...data} />;
}

export function ReturnItemsSummaryScreen(): ReactNode {
  const SuspenseView = useOrganism('SuspenseView');
  const ReturnItemsSummaryTemplate = useTemplate('ReturnItemsSummaryTemplate');
  const { error, clearError, ...data } = useHook('useReturnItemsSummaryScreenData')();
  return (
    <SuspenseView testID="return_items_summary_suspense" error={error} onTryAgainPress={clearError}>
      <ReturnItemsSummaryTemplate {...data} />
    </SuspenseView>
  );
}

export function ReturnItemsConfirmationScreen(): ReactNode {
  const ReturnItemsConfirmationTemplate = useTemplate('ReturnItemsConfirmationTemplate');
  const data = useHook('useReturnItemsConfirmationScreenData')();
  const help = useHook('useHelpAndSupportLogic')();
  return <ReturnItemsConfirmationTemplate {...data} {...help} />;
}
