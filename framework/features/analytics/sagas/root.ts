/*
 * Connects Redux actions to the analytics sagas. Analytics events, country and language changes,
 * cart category refreshes and purchase error logs each get a watcher, with handlers taken from the
 * registry once at start.
 */
import { call } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery } from '@framework/core/sagas/watchers';
import { setCountry, setLanguage, updateCountry } from '@framework/core/user/actions';

import {
  refreshCartItemCategoriesDataRequest,
  sendAnalyticsEvent,
  sendPurchaseEventErrorLog,
} from '../model/actions';

export function* analyticsRootSaga(): Saga {
  const sagas = injectSagas();
  yield* takeEvery(sendAnalyticsEvent, function* ({ payload }) {
    // The presence of a 'type' key separates the two event models, so an event identified by name
    // must not carry that key at the top level.
    if ('type' in payload) yield* call(sagas.newAnalyticsEventsSaga, payload);
    else yield* call(sagas.analyticsEventsSaga, payload);
  });
  yield* takeEvery([setCountry, updateCountry], sagas.countryUpdateAnalyticsSaga);
  yield* takeEvery(setLanguage, sagas.languageUpdateAnalyticsSaga);
  yield* takeEvery(refreshCartItemCategoriesDataRequest, sagas.refreshCartItemCategoriesDataSaga);
  yield* takeEvery(sendPurchaseEventErrorLog, sagas.sendPurchaseEventErrorLogSaga);
}
