import { all, call, put, select } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { fetchSimplePageRequest } from '@framework/features/content/model/actions';

import * as actions from '../model/actions';

export function* fetchMyAccountDataPageSaga({
  payload: { url },
}: ReturnType<typeof actions.fetchMyAccountDataPageRequest>): Saga {
  try {
    const sagas = injectSagas();
    if (yield* select(selectIsUserAuthorized))
      yield* all([
        call(sagas.fetchBenefitsSaga),
        call(sagas.getPlendorInfoSaga),
        call(sagas.getPlendorProgressSaga),
      ]);
    else yield* call(sagas.fetchSimplePageSaga, fetchSimplePageRequest({ url }));
    yield* put(actions.fetchMyAccountDataPageSuccess());
  } catch (error) {
    yield* put(actions.fetchMyAccountDataPageFailure(error));
  }
}
