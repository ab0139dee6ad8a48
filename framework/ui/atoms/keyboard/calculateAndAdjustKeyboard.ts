import type { ViewInstance } from 'react-native';

import { logDebug } from '@framework/services/logDebug';

/** A scroll view, or a list around one. */
export interface ScrollNode {
  getNativeScrollRef?: () => ViewInstance | null | undefined;
  scrollTo?: (options: { x: number; y: number; animated: boolean }) => void;
  scrollToOffset?: (options: { offset: number; animated: boolean }) => void;
}

interface Adjustment {
  scrollNode: ScrollNode | null;
  nodeToHandle: Pick<ViewInstance, 'measureLayout'> | null;
  /** The keyboard's top edge on the screen. */
  keyboardY: number;
  /** The height of the content. */
  scrollHeight: number;
  /** How far the content is shifted up now. */
  listBottomOffset: number;
  changeListBottomOffset: (offset: number) => void;
  additionalNodeOffset: number;
}

const GAP_ABOVE_KEYBOARD = 10;

/** Scrolls the block above the keyboard, and shifts the content by what scrolling cannot reach. */
export function calculateAndAdjustKeyboard({
  scrollNode,
  nodeToHandle,
  keyboardY,
  scrollHeight,
  listBottomOffset,
  changeListBottomOffset,
  additionalNodeOffset,
}: Adjustment): void {
  const viewport = scrollNode?.getNativeScrollRef?.();
  if (!nodeToHandle || !scrollNode || !viewport) return;

  const adjust = (blockBottom: number, viewportTop: number, viewportHeight: number) => {
    const overlap = blockBottom + viewportTop - (keyboardY - additionalNodeOffset);
    if (overlap <= 0) return;

    // The measured position holds the current shift already, so that is added back.
    const wanted = overlap + listBottomOffset + GAP_ABOVE_KEYBOARD;
    const offset = Math.min(wanted, Math.max(scrollHeight - viewportHeight, 0));
    if (offset < wanted) changeListBottomOffset(wanted - offset);

    if (scrollNode.scrollTo) scrollNode.scrollTo({ x: 0, y: offset, animated: true });
    else scrollNode.scrollToOffset?.({ offset, animated: true });
  };

  nodeToHandle.measureLayout(
    viewport,
    (_left, top, _width, height) =>
      viewport.measureInWindow((_x, y, _w, visible) => adjust(top + height, y, visible)),
    (...error) => logDebug('Error. calculateAndAdjustKeyboard:', ...error),
  );
}
