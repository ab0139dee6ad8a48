/*
 * Builds a negative snackbar message with an error icon from a title.
 */
import type { SnackbarMessage } from '@framework/ui/hooks/useSnackbar';

export const failureMessage = (title: string): SnackbarMessage => ({
  type: 'negative',
  iconName: 'Error',
  title,
});
