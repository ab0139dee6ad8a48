import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useLocale } from '@framework/services/hooks';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { failure } from '@framework/ui/utils/notices';

/** Returns the function that offers to try again, with whatever is on screen by then. */
export function useRetryMessage({ show }: SnackbarController, retry: () => void) {
  const { t } = useLocale();
  const onActionPress = useStaticCallback(() => retry());
  return (): void =>
    show(
      failure(t('error_view.other_errors_title'), {
        description: t('error_view.other_errors_text'),
        actionName: t('error_view.try_again'),
        onActionPress,
      }),
    );
}
