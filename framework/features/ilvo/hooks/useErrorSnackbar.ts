/*
 * Pairs a snackbar with a shortcut that shows a title as a negative message.
 */
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';

export function useErrorSnackbar() {
  const snackbarProps = useSnackbar();
  const showError = (title?: string) =>
    snackbarProps.show({ type: 'negative', iconName: 'Error', title });
  return { snackbarProps, showError };
}
