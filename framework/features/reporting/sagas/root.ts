/*
 * Runs the flow measurement for each start action, taking the saga from the registry when the
 * watcher is set up.
 */
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery } from '@framework/core/sagas/watchers';
import { startMeasureFlowPerformance } from '@framework/features/analytics/model/actions';

export function* performanceRootSaga(): Saga {
  yield* takeEvery(startMeasureFlowPerformance, injectSagas().measureFlowPerformanceSaga);
}
