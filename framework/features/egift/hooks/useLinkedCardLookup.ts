/*
 * Loads the linked gift card and reports its progress and errors, with "not found" turned into
 * null because having no linked card is an ordinary state and not a failure.
 */
import { useDispatch } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';

import { eGiftFetchLinkedRequest } from '../model/actions';
import { isLinkedEGiftNotFoundError } from '../model/cards';

export function useLinkedCardLookup() {
  const dispatch = useDispatch();
  const { errorTexts } = useOnRequestError(eGiftFetchLinkedRequest, '');
  // Other errors pass through unchanged, so a caller can show them and offer load as the retry.
  return {
    load: useStaticCallback(() => void dispatch(eGiftFetchLinkedRequest())),
    loading: useRequestLoading(eGiftFetchLinkedRequest).loading,
    errorTexts: isLinkedEGiftNotFoundError(errorTexts) ? null : errorTexts,
  };
}
