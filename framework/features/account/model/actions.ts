import { requestActions } from '@framework/core/store/actions';

/** `url` names the page that guests see. */
export const [
  fetchMyAccountDataPageRequest,
  fetchMyAccountDataPageSuccess,
  fetchMyAccountDataPageFailure,
] = requestActions<{ url: string }>('FETCH_MY_ACCOUNT_DATA_PAGE');
