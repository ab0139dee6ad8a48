import { call } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';

import {
  prepareUpdateMyDetailsPlendorData,
  type MemberDetails,
  type MemberUpdate,
} from '../model/profile';

/** A saga, so that the programme's toggle can leave these fields out of a profile update. */
export function* prepareUpdateMyDetailsPlendorDataSaga(details: MemberDetails): Saga<MemberUpdate> {
  return yield* call(prepareUpdateMyDetailsPlendorData, details);
}
