import { isAnyOf, type Action } from '@reduxjs/toolkit';
import { call, race, take } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';

import * as actions from '../model/actions';

const startsData = isAnyOf(
  actions.fetchConfigurablePageDataRequest,
  actions.initConfigurablePageData,
  actions.restartConfigurablePageData,
);

/** The newest load of a page wins: it cancels the work of those before it. True if `work` ended. */
export function* untilReloaded(page: string, work: () => Saga): Saga<boolean> {
  const isReload = (action: Action) =>
    (startsData(action) && action.payload.page === page) ||
    (actions.fetchMultipleConfigurablePagesStructureRequest.match(action) &&
      action.payload.urls.includes(page));

  const { reload } = yield* race({ reload: take(isReload), done: call(work) });
  return !reload;
}
