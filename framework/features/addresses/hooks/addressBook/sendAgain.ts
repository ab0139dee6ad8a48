import type { Translate } from '@framework/services/locale/LocaleService';
import type { SnackbarMessage } from '@framework/ui/hooks/useSnackbar';

const TIME_TO_DECIDE_MS = 15_000;

/** The form has closed, and only this message still holds what the shopper typed, so it stays a while. */
export const offerToSendAgain = (t: Translate, onActionPress: () => void): SnackbarMessage => ({
  actionName: t('error_view.try_again'),
  onActionPress,
  timeoutMs: TIME_TO_DECIDE_MS,
});
