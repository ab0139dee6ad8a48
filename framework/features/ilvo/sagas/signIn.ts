import { put, select } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import { isSameEmail } from '@framework/core/utils/text';

import {
  fetchOstrelleInfoRequest,
  setIlvoUsedLoginEmail,
  setShowIlvoLoyaltyScreen,
} from '../model/actions';
import { selectIlvoUsedLoginEmail, selectOstrelleInfo } from '../model/selectors';

/** Invites a shopper to join, unless she was also the last one to sign in on this phone. */
export function* setShowIlvoLoyaltyScreenSaga(email?: string): Saga {
  if (!email) return;
  const lastEmail = yield* select(selectIlvoUsedLoginEmail);
  yield* put(setShowIlvoLoyaltyScreen(!isSameEmail(email, lastEmail)));
  yield* put(setIlvoUsedLoginEmail(email));
}

export function* fetchEmailOstrelleInfoSaga(email: string): Saga {
  if (yield* select(selectOstrelleInfo)) return;
  yield* put(fetchOstrelleInfoRequest({ searchType: 'email', searchText: email }));
}
