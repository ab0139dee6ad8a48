import { RequestError } from '@framework/core/errors/RequestError';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import type { SnackbarMessage } from '@framework/ui/hooks/useSnackbar';

export const confirmation = (title: string, more?: SnackbarMessage): SnackbarMessage => ({
  type: 'positive',
  iconName: 'Confirmation',
  title,
  ...more,
});

export const failure = (title: string, more?: SnackbarMessage): SnackbarMessage => ({
  type: 'negative',
  iconName: 'Error',
  title,
  ...more,
});

/** A lost connection or a server's fault says nothing about what the shopper typed. */
export const isRefusal = ({ originalError: error }: ErrorTexts) =>
  error instanceof RequestError && error.status !== -1 && error.status < 500;
