import type { Translate } from '@framework/services/locale/LocaleService';
import type { SnackbarMessage } from '@framework/ui/hooks/useSnackbar';

const TIME_TO_DECIDE_MS = 15_000;

/** What she has typed into the form is nowhere else by now, so the offer to send it again stays a while. */
export const offerToSendAgain = (t: Translate, onActionPress: () => void): SnackbarMessage => ({
  actionName: t('error_view.try_again'),
  onActionPress,
  timeoutMs: TIME_TO_DECIDE_MS,
});
