/*
 * Shows the customer's linked eGift card with its actions. Several hooks share one bottom menu and
 * one snackbar, which the template receives along with the card, the empty state and the props of
 * the unlink dialog.
 */
import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';
import { useBottomMenu } from '@framework/ui/hooks/useBottomMenu';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';

export function MyEGiftCardScreen(): ReactNode {
  const Template = useTemplate('LinkedEGiftCardDetailsTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  // Created once here and passed on: a hook that made its own menu or snackbar would drive one
  // that the template does not get.
  const controllers = { menuProps: useBottomMenu(), snackBarProps: useSnackbar() };
  useHook('useMyEGiftCardScreenHeader')(controllers.menuProps);
  const emptyState = useHook('useEmptyEGiftCardLogic')();
  const { linkedEGiftCard, loading, errorTexts, onTryAgainPress, ...details } = useHook(
    'useLinkedEGiftCardDetailsLogic',
  )(controllers);
  const { onUnlinkCardActionPress, ...unlinkModalProps } =
    useHook('useEGiftCardUnlinkLogic')(controllers);

  return (
    <SuspenseView
      testID="suspense_myEGiftCard"
      loading={loading}
      error={errorTexts}
      onTryAgainPress={onTryAgainPress}
    >
      <Template
        {...controllers}
        {...emptyState}
        {...details}
        card={linkedEGiftCard}
        unlinkModalProps={unlinkModalProps}
        onUnlinkCardActionPress={onUnlinkCardActionPress}
      />
    </SuspenseView>
  );
}
