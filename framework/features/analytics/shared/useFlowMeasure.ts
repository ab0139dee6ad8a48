/*
 * Turns the actions that measure a flow's performance into start, mark and cancel functions for a
 * screen.
 */
import { useEffect, useMemo } from 'react';
import { useDispatch } from 'react-redux';

import {
  cancelMeasureFlowPerformance,
  markFlowPerformanceMetricAsCompleted,
  startMeasureFlowPerformance,
} from '../model/actions';
import type { FlowMetric, FlowName } from '../model/flows';

/** The stopwatch of one flow, which is cancelled when its screen closes. */
export function useFlowMeasure(flow: FlowName) {
  const dispatch = useDispatch();
  // The effect below cancels whenever this object changes, so without the memo each new render
  // would cancel a running measurement.
  const measure = useMemo(
    () => ({
      start: () => void dispatch(startMeasureFlowPerformance(flow)),
      mark: (metric: FlowMetric) => void dispatch(markFlowPerformanceMetricAsCompleted(metric)),
      cancel: () => void dispatch(cancelMeasureFlowPerformance(flow)),
    }),
    [dispatch, flow],
  );
  useEffect(() => measure.cancel, [measure]);
  return measure;
}
