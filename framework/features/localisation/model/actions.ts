/*
 * Creates the request, success and failure actions for loading translations.
 */
import { requestActions } from '@framework/core/store/actions';

export const [fetchLocalizationRequest, fetchLocalizationSuccess, fetchLocalizationFailure] =
  requestActions('FETCH_LOCALIZATION');
