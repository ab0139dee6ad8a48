/*
 * Builds success and error messages for the snackbar; `more` is spread last, so it can replace any
 * default, even the title.
 */
import type { SnackbarMessage } from '../hooks/useSnackbar';

export const confirmation = (title?: string, more?: SnackbarMessage): SnackbarMessage => ({
  type: 'positive',
  iconName: 'Confirmation',
  title,
  ...more,
});

export const failure = (title?: string, more?: SnackbarMessage): SnackbarMessage => ({
  type: 'negative',
  iconName: 'Error',
  title,
  ...more,
});
