import type { ReactNode } from 'react';

import { useOpeningError } from '@framework/core/hooks/useOpeningError';
import { useHook, useOrganism, useTemplate } from '@framework/core/registry';

export function SecureCheckoutPaymentMethodScreen(): ReactNode {
  const Template = useTemplate('SecureCheckoutPaymentMethodTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const { isLoading, errorTexts, onTryAgainPress, ...methods } = useHook(
    'usePaymentMethodScreenLogic',
  )();
  const {
    linkedEGiftCardError,
    eGiftCardInfoError,
    fetchLinkedEGiftCard,
    fetchCheckoutEGiftCardInfo,
    ...eGift
  } = useHook('useEGiftPaymentMethodLogic')(methods.snackBarProps);

  const error = useOpeningError(
    errorTexts || linkedEGiftCardError || eGiftCardInfoError,
    isLoading || eGift.isEGiftCardUpdating,
  );

  function reloadWhatFailed() {
    if (linkedEGiftCardError) fetchLinkedEGiftCard();
    else if (eGiftCardInfoError) fetchCheckoutEGiftCardInfo();
    else onTryAgainPress();
  }

  return (
    <SuspenseView
      testID="suspenseView"
      loading={isLoading}
      error={error}
      onTryAgainPress={reloadWhatFailed}
    >
      <Template {...methods} {...eGift} />
    </SuspenseView>
  );
}
