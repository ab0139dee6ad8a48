/*
 * Keeps a chosen block visible above the keyboard inside a scroll view. Show events and handleNode
 * calls both ask for an adjustment, which hands the measured state and the keyboard's top edge to
 * calculateAndAdjustKeyboard, together with changeListBottomOffset for setting the bottom offset.
 * The last show event doubles as the flag that the keyboard is open.
 */
import { useEffect, useRef, useState } from 'react';
import {
  Keyboard,
  LayoutAnimation,
  TextInput,
  type KeyboardEvent,
  type ScrollViewInstance,
  type ViewInstance,
} from 'react-native';

import { KEYBOARD_HIDE_EVENT, KEYBOARD_SHOW_EVENT } from '@framework/core/constants/layout';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { isAndroid } from '@framework/platform/os';

import { calculateAndAdjustKeyboard } from './calculateAndAdjustKeyboard';

const MIN_ANIMATION_MS = 10;
// Android reports focus, layout and the keyboard in one burst.
const ANDROID_DEBOUNCE_MS = 10;

function animateWithKeyboard(event: KeyboardEvent) {
  // A zero or missing duration is raised to 10 ms.
  const duration = Math.max(event.duration || 0, MIN_ANIMATION_MS);
  const type = isAndroid ? 'linear' : (LayoutAnimation.Types[event.easing] ?? 'keyboard');
  LayoutAnimation.configureNext({ duration, update: { duration, type } });
}

export function useKeyboardAvoidance(additionalNodeOffset: number) {
  const scrollRef = useRef<ScrollViewInstance>(null);
  const contentHeightRef = useRef(0);
  const nodeToHandle = useRef<ViewInstance | null>(null);
  const lastShowEvent = useRef<KeyboardEvent>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [listBottomOffset, setListBottomOffset] = useState(0);

  const changeListBottomOffset = useStaticCallback((offset: number) => {
    if (!lastShowEvent.current) return;
    // The animation must be configured before the state update, since it applies to the next
    // layout change. An unchanged offset gives it nothing to animate.
    if (offset !== listBottomOffset) animateWithKeyboard(lastShowEvent.current);
    setListBottomOffset(offset);
  });

  const adjust = useStaticCallback(() => {
    // Either trigger may come first: without a show event or a focused field nothing is done. A
    // timer that fires after the keyboard has hidden also stops here.
    if (!lastShowEvent.current || !TextInput.State.currentlyFocusedInput()) return;
    calculateAndAdjustKeyboard({
      scrollNode: scrollRef.current,
      nodeToHandle: nodeToHandle.current,
      keyboardY: lastShowEvent.current.endCoordinates.screenY,
      scrollHeight: contentHeightRef.current,
      listBottomOffset,
      changeListBottomOffset,
      additionalNodeOffset,
    });
  });

  const requestAdjustment = useStaticCallback(() => {
    if (!isAndroid) return adjust();
    // Each new request restarts the wait, so a burst ends in one adjustment.
    clearTimeout(timer.current);
    timer.current = setTimeout(adjust, ANDROID_DEBOUNCE_MS);
  });

  useEffect(() => {
    const onShow = Keyboard.addListener(KEYBOARD_SHOW_EVENT, (event) => {
      lastShowEvent.current = event;
      requestAdjustment();
    });
    const onHide = Keyboard.addListener(KEYBOARD_HIDE_EVENT, () => {
      // Must run before the event is cleared, because changeListBottomOffset returns early without
      // one.
      changeListBottomOffset(0);
      // On Android a field keeps its focus when Back hides the keyboard, so focus doesn't mean it is open.
      lastShowEvent.current = undefined;
    });
    return () => {
      onShow.remove();
      onHide.remove();
      clearTimeout(timer.current);
    };
  }, [requestAdjustment, changeListBottomOffset]);

  const handleNode = useStaticCallback((node: ViewInstance | null) => {
    nodeToHandle.current = node;
    requestAdjustment();
  });

  return { scrollRef, contentHeightRef, listBottomOffset, handleNode };
}
