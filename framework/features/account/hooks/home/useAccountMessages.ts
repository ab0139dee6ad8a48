import { useLayoutEffect } from 'react';

import { hasErrorCode, isRefusal } from '@framework/core/errors/RequestError';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { logoutRequest } from '@framework/core/user/actions';
import { updateIlvoLinkingStatusRequest } from '@framework/features/ilvo/model/actions';
import { useLocale } from '@framework/services/hooks';
import type { SnackbarMessage } from '@framework/ui/hooks/useSnackbar';
import { useSnackbarQueue } from '@framework/ui/hooks/useSnackbarQueue';
import { failure } from '@framework/ui/utils/notices';

import { fetchMyAccountDataPageRequest } from '../../model/actions';

/** The account home's snackbar. Failures go here too, as the menu works without their requests. */
export function useAccountMessages(message?: SnackbarMessage) {
  const navigation = useAppNavigation<'myAccountHome'>();
  const { t } = useLocale();
  const snackbar = useSnackbarQueue();
  const { show } = snackbar;

  useLayoutEffect(() => {
    if (!message) return;
    show(message);
    navigation.setParams({ message: undefined });
  }, [message, show, navigation]);

  const showError = ({ text }: ErrorTexts) => show(failure(text));
  useOnRequestError(logoutRequest, '', showError);
  useOnRequestError(fetchMyAccountDataPageRequest, '', (texts) => {
    const { originalError: error } = texts;
    // A customer who is no member has no profile to read.
    const hasNoProfile = isRefusal(error) || hasErrorCode(error, 'ERROR_UNEXPECTED_ANSWER');
    if (!hasNoProfile) showError(texts);
  });
  useOnRequestSuccess(updateIlvoLinkingStatusRequest, () => {
    // After a one-time code, the verification screen comes back here with the same message.
    if (navigation.isFocused()) show({ type: 'positive', title: t('joinIlvo.linked') });
  });

  return snackbar;
}
