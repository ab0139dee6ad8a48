/*
 * Fetches the points info for the product details and answers with success or failure. The
 * request's meta goes back unchanged either way, so an answer can be tied to its request.
 */
import { call, put } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import {
  fetchPlendorPointsInfoFailure,
  fetchPlendorPointsInfoSuccess,
  type fetchPlendorPointsInfoRequest,
} from '@framework/features/product-details/model/actions';
import { injectNetworkService } from '@framework/services/inject';

export function* fetchPlendorPointsInfoSaga({
  meta,
}: ReturnType<typeof fetchPlendorPointsInfoRequest>): Saga {
  try {
    const info = yield* call(injectNetworkService().getPlendorPointsInfo);
    yield* put(fetchPlendorPointsInfoSuccess(info, meta));
  } catch (error) {
    yield* put(fetchPlendorPointsInfoFailure(error, meta));
  }
}
