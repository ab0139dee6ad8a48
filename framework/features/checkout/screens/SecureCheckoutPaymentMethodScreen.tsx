import type { ReactNode } from 'react';

import { useOpeningError } from '@framework/core/hooks/useOpeningError';
import { useHook, useOrganism, useTemplate } from '@framework/core/registry';

export function SecureCheckoutPaymentMethodScreen(): ReactNode {
  const Template = useTemplate('SecureCheckoutPaymentMethodTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const { isLoading, errorTexts, onTryAgainPress, ...methods } = useHook(
    'usePaymentMethodScreenLogic',
  )();
  const eGift = useHook('useEGiftPaymentMethodLogic')(methods.snackBarProps);

  return (
    <SuspenseView
      testID="suspenseView"
      loading={isLoading}
      error={useOpeningError(errorTexts, isLoading)}
      onTryAgainPress={onTryAgainPress}
    >
      <Template {...methods} {...eGift} />
    </SuspenseView>
  );
}
