/*
 * Shows the coupon code a shopper got from searching by image, in a modal with one button to copy
 * it and one to close. Visibility and both actions come from the caller, and the component keeps
 * no state.
 */
import type { ReactNode } from 'react';

import { useMolecule, useOrganism } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import type { SearchBottomBarLogic } from '../hooks/bottomBar';

export function CouponModal({
  couponCode,
  showCouponModal,
  closeCouponModal,
  copyCouponCode,
}: Omit<SearchBottomBarLogic, 'onClickCamera'>): ReactNode {
  const Modal = useMolecule('Modal');
  const ContentCard = useOrganism('ContentCard');
  const { t } = useLocale();

  // The hooks above must run on every render, so this return follows them. It also narrows the
  // code to non-null for the copy button.
  if (couponCode === null) return null;
  return (
    <Modal
      visible={showCouponModal}
      onClosePress={closeCouponModal}
      onBackdropPress={closeCouponModal}
    >
      <ContentCard
        testID="contentCard"
        title={t('search_by_image.title')}
        description={t('search_by_image.description', { couponCode })}
        primaryButtonText={t('search_by_image.copy')}
        secondaryButtonText={t('search_by_image.close')}
        onPrimaryButtonPress={() => copyCouponCode(couponCode)}
        onSecondaryButtonPress={closeCouponModal}
      />
    </Modal>
  );
}
