/*
 * Builds the snackbar that confirms an added benefit and offers a way to the bag.
 */
import { goToBag } from '@framework/features/deep-links/shared/goToBag';
import type { Translate } from '@framework/services/locale/LocaleService';
import type { SnackbarMessage } from '@framework/ui/hooks/useSnackbar';
import { confirmation } from '@framework/ui/utils/notices';

export const benefitAdded = (
  t: Translate,
  description?: string,
  onViewBag?: () => void,
): SnackbarMessage => ({
  ...confirmation(t('benefitDetails.benefitAdded'), { description }),
  actionName: t('benefitDetails.viewBag'),
  onActionPress() {
    // The caller's callback runs before navigation, while the current screen is still in front.
    onViewBag?.();
    goToBag();
  },
});
