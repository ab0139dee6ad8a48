/*
 * Returns the user's details, fetching and storing them first only if the store holds no email,
 * which serves as the sign that they are not loaded yet.
 */
import { call, put, select } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import { fetchUserDetailsSuccess } from '@framework/core/user/actions';
import { selectUserDetails, selectUserEmail } from '@framework/core/user/selectors';
import type { UserDetails } from '@framework/core/user/types';
import { injectNetworkService } from '@framework/services/inject';

export function* fetchUserDetailsIfNeededSaga(): Saga<UserDetails> {
  if (!(yield* select(selectUserEmail)))
    yield* put(fetchUserDetailsSuccess(yield* call(injectNetworkService().getUserDetails)));
  // Selected after the put, so freshly stored details are returned. If the fetch fails, the error
  // reaches the caller and nothing is stored.
  return yield* select(selectUserDetails);
}
