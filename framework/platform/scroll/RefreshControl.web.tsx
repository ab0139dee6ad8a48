/*
 * Adds pull to refresh around a scroller in the browser. A drag on the wrapper sets how far the
 * pull has come, which fades in and lowers a spinner; letting go far enough calls onRefresh. After
 * that only the refreshing prop, which the owner sets, keeps the spinner up.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type RefreshControlProps,
  type ViewInstance,
} from 'react-native';

import { toElement } from './browser/geometry';
import { trackDrag } from './browser/trackDrag';

const TRIGGER_DISTANCE = 80;
const SPINNER_SIZE = 40;

/** A scroll view wraps itself in its refresh control, so the first child is the scroller. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  colors,
  tintColor,
  children,
}: RefreshControlProps) {
  // State rather than a ref, so that the effect runs again when the view appears or is replaced.
  const [wrapper, setWrapper] = useState<ViewInstance | null>(null);
  const [pull, setPull] = useState(0);
  // An effect event reads the latest props, so the drag handlers needn't be attached again when
  // these change.
  const canPull = useEffectEvent(() => enabled && !refreshing);
  const refresh = useEffectEvent(() => void onRefresh?.());

  useEffect(() => {
    const node = toElement(wrapper);
    if (!node) return;
    const attachment = new AbortController();
    trackDrag(
      node,
      {
        axis: () => 'y',
        // Only a downward drag with the scroller at its top counts; further down, the same drag
        // means scrolling back up.
        onStart: (distance) => canPull() && distance > 0 && !node.firstElementChild?.scrollTop,
        onMove: (distance) => setPull(Math.min(distance / TRIGGER_DISTANCE, 1)),
        onEnd(distance) {
          setPull(0);
          if (distance >= TRIGGER_DISTANCE) refresh();
        },
      },
      attachment.signal,
    );
    return () => attachment.abort();
  }, [wrapper]);

  // A pull of 40 pixels gives 0.5, so top is 0.5 * 64 - 40 = -8 and the spinner is partly cut off;
  // a full pull gives 24.
  const progress = refreshing ? 1 : pull;
  return (
    <View ref={setWrapper} style={styles.wrapper}>
      {children}
      {progress > 0 && (
        <View
          testID="refreshControl"
          style={[styles.spinner, { opacity: progress, top: progress * 64 - SPINNER_SIZE }]}
        >
          <ActivityIndicator
            animating={refreshing}
            hidesWhenStopped={false}
            color={colors?.[0] ?? tintColor ?? 'black'}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  spinner: {
    position: 'absolute',
    alignSelf: 'center',
    justifyContent: 'center',
    width: SPINNER_SIZE,
    height: SPINNER_SIZE,
    borderRadius: SPINNER_SIZE / 2,
    backgroundColor: 'white',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)',
    pointerEvents: 'none',
  },
});
