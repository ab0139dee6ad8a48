/*
 * Measures how long a flow takes until its outstanding metrics have been marked. A start action
 * opens a trace, one waiter per metric runs in parallel, and the trace is stopped when the last
 * mark has arrived. A cancel action, an empty list of metrics or a missing trace ends the
 * measurement with an error that is only logged. The two home page sagas supply the marks for the
 * cart and the wishlist.
 */
import type { Action } from '@reduxjs/toolkit';
import { all, call, put, select, take } from 'typed-redux-saga';

import { configurableHomeScreenSettings } from '@framework/core/constants/content';
import { injectSagas, type RootState } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { selectIsGuestAuthorized } from '@framework/core/user/selectors';
import {
  cancelMeasureFlowPerformance,
  markFlowPerformanceMetricAsCompleted,
  type startMeasureFlowPerformance,
} from '@framework/features/analytics/model/actions';
import {
  FLOW_METRICS,
  type FlowMetric,
  type FlowName,
} from '@framework/features/analytics/model/flows';
import { describeError } from '@framework/features/analytics/model/payloads/errors';
import {
  fetchShoppingCartFailure,
  fetchShoppingCartSuccess,
} from '@framework/features/bag/model/actions';
import { selectShoppingCartItemsTotals } from '@framework/features/bag/model/selectors';
import {
  selectConfigurablePageDataBlocks,
  selectConfigurablePageDataLoading,
} from '@framework/features/content/model/selectors';
import {
  fetchWishlistTotalsFailure,
  fetchWishlistTotalsSuccess,
} from '@framework/features/favourites/model/actions';
import {
  selectIsWishlistRequestCompleted,
  selectWishlistTotalsData,
} from '@framework/features/favourites/model/selectors';
import { injectPerformanceService } from '@framework/services/inject';
import { logDebug } from '@framework/services/logDebug';

/**
 * Used both for a cancel action and for a flow that has nothing left to measure.
 */
const CANCELED = 'Measurement canceled';

/** The metrics that a flow must not wait for: their data is there already, or a guest has none. */
const IS_SETTLED: Partial<Record<FlowMetric, (state: RootState) => unknown>> = {
  cart_count_bottom_bar_visible: selectShoppingCartItemsTotals,
  wishlist_received: (state) =>
    selectIsGuestAuthorized(state) || selectIsWishlistRequestCompleted(state),
};

/**
 * An empty list of blocks counts as not shown, and so does a page that has blocks but is loading
 * again.
 */
function selectIsHomePageShown(state: RootState) {
  const { url } = configurableHomeScreenSettings;
  return (
    !!selectConfigurablePageDataBlocks(state, url)?.length &&
    !selectConfigurablePageDataLoading(url)(state)
  );
}

export function* getFlowMetricsSaga(flow: FlowName): Saga<FlowMetric[]> {
  const metrics: readonly FlowMetric[] = FLOW_METRICS[flow];
  // A home page that is already on show leaves nothing to time, so the whole flow is dropped and
  // not just this metric.
  if (metrics.includes('home_page_fully_loaded') && (yield* select(selectIsHomePageShown)))
    return [];
  // A metric without an entry in IS_SETTLED gives undefined here and is kept. If the cart totals
  // are stored and the wishlist is not settled, those two metrics shrink to ['wishlist_received'].
  return yield* select((state: RootState) =>
    metrics.filter((metric) => !IS_SETTLED[metric]?.(state)),
  );
}

/**
 * A mark names only its metric, so it releases the waiters of every flow that shares it, while a
 * cancel names the flow and ends that flow alone.
 */
export function* measureFlowMetricPerformance(metric: FlowMetric, flow: FlowName): Saga {
  const isMark = (action: Action) =>
    markFlowPerformanceMetricAsCompleted.match(action) && action.payload === metric;
  const isCancel = (action: Action) =>
    cancelMeasureFlowPerformance.match(action) && action.payload === flow;
  if (isCancel(yield* take((action: Action) => isMark(action) || isCancel(action))))
    throw new Error(CANCELED);
}

/**
 * Turns any failure into undefined. The promise stays unawaited while the metrics are pending, so
 * a rejection in that time would go unhandled.
 */
async function startTrace(flow: FlowName) {
  try {
    return await injectPerformanceService().startMeasurePerformance(flow);
  } catch {
    return undefined;
  }
}

/** A trace that is never stopped is never reported, which is how a cancelled flow is left out. */
export function* measureFlowPerformanceSaga({
  payload: flow,
}: ReturnType<typeof startMeasureFlowPerformance>): Saga {
  const sagas = injectSagas();
  // Not awaited yet: a slow start must not make the measurement miss a mark.
  const startingTrace = startTrace(flow);
  try {
    const metrics = yield* call(sagas.getFlowMetricsSaga, flow);
    if (metrics.length === 0) throw new Error(CANCELED);
    // The first waiter to throw makes the whole group fail and cancels the others, so one cancel
    // action ends the measurement.
    yield* all(metrics.map((metric) => call(sagas.measureFlowMetricPerformance, metric, flow)));

    // If the marks came in faster than the trace started, this waits for the start, since there is
    // nothing to stop before it.
    const trace = yield* call(() => startingTrace);
    if (!trace) throw new Error('No trace started');
    yield* call(() => trace.stop());
  } catch (error) {
    // Errors end here, so a cancelled flow does not bring down the saga that started it.
    logDebug(describeError(error).message);
  }
}

/**
 * A failed fetch is marked as well; otherwise a flow waiting for this metric would stay open until
 * cancelled.
 */
export function* homePageMeasureCartPerformance(): Saga {
  if (!(yield* select(selectShoppingCartItemsTotals)))
    yield* take([fetchShoppingCartSuccess.type, fetchShoppingCartFailure.type]);
  yield* put(markFlowPerformanceMetricAsCompleted('cart_count_bottom_bar_visible'));
}

/**
 * Follows the cart's pattern: stored totals are marked at once, and otherwise success and failure
 * both count as the end.
 */
export function* homePageMeasureWishlistPerformance(): Saga {
  if (!(yield* select(selectWishlistTotalsData)))
    yield* take([fetchWishlistTotalsSuccess.type, fetchWishlistTotalsFailure.type]);
  yield* put(markFlowPerformanceMetricAsCompleted('wishlist_received'));
}
