/*
 * Handles what concerns the whole photo account: its customer id, its categories and reports about
 * a photo. Sagas that need the id take it from the store, or fetch and store it first, so they
 * don't depend on an earlier load. The helpers throw, and the sagas that answer an action turn
 * such errors into its failure action.
 */
import { call, put, select } from 'typed-redux-saga';

import { RequestError } from '@framework/core/errors/RequestError';
import type { Saga } from '@framework/core/sagas/types';
import type { OlapicAnswer } from '@framework/services/api/outside/olapic.types';
import { injectOlapicService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { selectInstagramFeedCustomerId } from '../model/selectors';

/** The service also sends its own errors as successful answers, which then have no content. */
export function refuseErrors<Answer extends OlapicAnswer<unknown>>(answer: Answer): Answer {
  const { metadata, data } = answer;
  // Content outweighs the code: a 500 with `_embedded` passes, a 400 without it throws, and a 201
  // passes either way.
  if (metadata.code >= 400 && !data?._embedded) throw new RequestError({ status: metadata.code });
  return answer;
}

function* fetchCustomerId(): Saga<string> {
  const { data } = yield* call(injectOlapicService().getCustomerData);
  const id = data?._embedded?.customer?.id;
  // An error answer without content ends here too, since it holds no id. Throwing keeps a missing
  // id out of the store and out of later requests.
  if (!id) throw new Error('The photo host names no customer');
  yield* put(actions.fetchInstagramFeedCustomerDataSuccess(id));
  return id;
}

export function* fetchCustomerIdIfNeeded(): Saga<string> {
  // `||` also treats an empty id as missing and fetches it again.
  return (yield* select(selectInstagramFeedCustomerId)) || (yield* fetchCustomerId());
}

export function* fetchOlapicCustomerDataSaga(): Saga {
  try {
    yield* fetchCustomerId();
  } catch (error) {
    yield* put(actions.fetchInstagramFeedCustomerDataFailure(error));
  }
}

export function* fetchOlapicCategoriesSaga(): Saga {
  try {
    const customerId = yield* fetchCustomerIdIfNeeded();
    const { data } = refuseErrors(yield* call(injectOlapicService().getCategories, customerId));
    yield* put(actions.fetchInstagramFeedCategoriesSuccess(data?._embedded?.category ?? []));
  } catch (error) {
    yield* put(actions.fetchInstagramFeedCategoriesFailure(error));
  }
}

export function* reportOlapicMediaSaga({
  payload,
}: ReturnType<typeof actions.reportInstagramFeedMediaRequest>): Saga {
  try {
    const answer = yield* call(injectOlapicService().reportMedia, payload);
    // A report may be answered with `null` or without `metadata`. `refuseErrors` reads the code
    // from there and would crash, so these answers skip the check and count as success.
    if (answer?.metadata) refuseErrors(answer);
    yield* put(actions.reportInstagramFeedMediaSuccess());
  } catch (error) {
    yield* put(actions.reportInstagramFeedMediaFailure(error));
  }
}
