/*
 * Builds the snackbar messages of the benefit screens as plain objects, which the caller has to
 * show. The message for an added benefit extends the positive one with a button that opens the
 * bag.
 */
import { navigationService } from '@framework/core/navigation/navigationService';
import type { Translate } from '@framework/services/locale/LocaleService';
import type { SnackbarMessage } from '@framework/ui/hooks/useSnackbar';

export const confirmation = (title: string, description?: string): SnackbarMessage => ({
  type: 'positive',
  iconName: 'Confirmation',
  title,
  description,
});

export const refusal = (title: string): SnackbarMessage => ({
  type: 'negative',
  iconName: 'Error',
  title,
});

export const benefitAdded = (
  t: Translate,
  description?: string,
  onViewBag?: () => void,
): SnackbarMessage => ({
  ...confirmation(t('benefitDetails.benefitAdded'), description),
  actionName: t('benefitDetails.viewBag'),
  // The optional callback runs before the screen changes.
  onActionPress() {
    onViewBag?.();
    navigationService.navigate('shoppingCart', {});
  },
});
