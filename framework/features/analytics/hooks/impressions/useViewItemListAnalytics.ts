/*
 * Connects the impressions of a screen to React: navigation focus and blur, the state of the app
 * and unmounting drive one tracker, and the component gets its handlers to pass to its lists.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';

import { createScreenImpressions, type ImpressionHandler } from './createScreenImpressions';

export function useViewItemListAnalytics<Item>({
  eventHandler,
}: {
  eventHandler: ImpressionHandler<Item>;
}) {
  const navigation = useNavigation();
  const send = useStaticCallback(eventHandler);
  // The tracker is created on the first render and keeps the `send` of that render, so a later
  // `eventHandler` reaches it just through `useStaticCallback`.
  const [impressions] = useState(() => createScreenImpressions(send));

  useEffect(() => navigation.addListener('focus', impressions.onFocus), [navigation, impressions]);
  useEffect(() => navigation.addListener('blur', impressions.onBlur), [navigation, impressions]);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', impressions.onAppStateChange);
    return () => {
      subscription.remove();
      // Sends what is still queued when the component unmounts, then forgets the lists.
      impressions.handlers.resetViewItemListState();
    };
  }, [impressions]);

  return impressions.handlers;
}
