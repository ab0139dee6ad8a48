/*
 * Gives components a function that dispatches an analytics event and keeps its identity between
 * renders, so effects can depend on it.
 */
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';

import { sendAnalyticsEvent } from '../model/actions';
import type { AnalyticsEvent } from '../model/events';

export function useSendAnalyticsEvent() {
  const dispatch = useDispatch();
  return useCallback(
    (event: AnalyticsEvent): void => void dispatch(sendAnalyticsEvent(event)),
    [dispatch],
  );
}
