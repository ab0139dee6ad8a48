/*
 * Hands useOnBlur a callback that cancels the performance measurement of the 'CartPage' flow.
 */
import { useDispatch } from 'react-redux';

import { cancelMeasureFlowPerformance } from '@framework/features/analytics/model/actions';

import { useOnBlur } from '../useOnBlur';

export function useShoppingCartPerformanceMeasure(): void {
  const dispatch = useDispatch();
  useOnBlur(() => dispatch(cancelMeasureFlowPerformance('CartPage')));
}
