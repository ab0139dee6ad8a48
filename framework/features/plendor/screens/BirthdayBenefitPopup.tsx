/*
 * Shows the birthday benefit in a popup, or nothing while there is none. The benefit is marked as
 * seen through the modal's hide event, not through closing or applying.
 */
import type { ReactNode } from 'react';

import { useHook, useTemplate } from '@framework/core/registry';

export function BirthdayBenefitPopup(): ReactNode {
  const BenefitPopupTemplate = useTemplate('BenefitPopupTemplate');
  const popup = useHook('useBirthdayBenefitPopup')();
  if (!popup.happyBirthdayBenefit) return null;

  return (
    <BenefitPopupTemplate
      data={popup.happyBirthdayBenefit}
      visible={popup.openedBenefitPopup}
      onClose={popup.closeBenefitPopup}
      onApply={popup.applyBenefitPopup}
      onModalHide={popup.seeBenefit}
      errorSnackbarProps={popup.errorSnackbarProps}
    />
  );
}
