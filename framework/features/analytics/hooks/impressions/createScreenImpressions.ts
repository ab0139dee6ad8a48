/*
 * Keeps one `ListImpressions` for each list index and ties them to the life of the screen. Reports
 * go to their list, and the chunks it releases go to `eventHandler` together with index and title.
 * One inactivity timer serves all the lists, and leaving the screen or the app sends what is still
 * queued. A list has to be announced through `onListAppear` before it sends its reports.
 */
import type { ListEntry, ListInfo } from '../../model/types';
import { DEFAULT_CHUNK_SIZE, ListImpressions } from './ListImpressions';

const INACTIVITY_MS = 30_000;
const REFOCUS_DELAY_MS = 100;

export type ImpressionHandler<Item> = (chunk: ListEntry<Item>[], list: ListInfo) => void;

/** The impressions of all the lists of one screen. It lives outside React, so scrolling renders nothing. */
export function createScreenImpressions<Item>(eventHandler: ImpressionHandler<Item>) {
  const listsState = new Map<number, ListImpressions<Item>>();
  let isFocused = true;
  let inactivityTimeout: ReturnType<typeof setTimeout> | undefined;

  function listAt(index: number) {
    const list =
      listsState.get(index) ??
      new ListImpressions<Item>((chunk, title) => {
        // A chunk released while the screen is out of focus is dropped, not kept for later.
        if (isFocused) eventHandler(chunk, { index, title });
      });
    listsState.set(index, list);
    return list;
  }

  function sendAllQueued() {
    clearTimeout(inactivityTimeout);
    listsState.forEach((list) => list.flush());
  }

  // Not repeated: whatever fills a queue starts the timer anew.
  function restartInactivityTimeout() {
    clearTimeout(inactivityTimeout);
    inactivityTimeout = setTimeout(sendAllQueued, INACTIVITY_MS);
  }

  const handlers = {
    onVisibleItemsChange(
      entries: ListEntry<Item>[],
      shouldSkipQueue: boolean,
      { index, title }: ListInfo,
      chunkSize = DEFAULT_CHUNK_SIZE,
    ) {
      if (!isFocused) return;
      restartInactivityTimeout();
      // An empty report restarts the timer but does not reach the list, which keeps its last
      // visible entries for a return. Title and chunk size are set before `see`, as that may send
      // at once.
      if (entries.length > 0)
        Object.assign(listAt(index), { title, chunkSize }).see(entries, shouldSkipQueue);
    },
    onItemsInViewportChange(entries: ListEntry<Item>[], { index }: ListInfo) {
      listAt(index).itemsInViewport = entries;
    },
    sendListSelectedItems: (index: number) => listAt(index).pick(),
    onListAppear(index: number) {
      if (isFocused) restartInactivityTimeout();
      listAt(index).appear();
    },
    onListDisappear: (index: number) => listAt(index).disappear(),
    resetViewItemListStateByIndex(index: number) {
      listAt(index).flush();
      // The next use of this index creates a new list that starts from the first position again
      // and is off screen until `onListAppear` is called.
      listsState.delete(index);
    },
    resetViewItemListState() {
      sendAllQueued();
      listsState.clear();
    },
  };

  return {
    handlers,
    onAppStateChange: (state: string) =>
      state === 'active' ? restartInactivityTimeout() : sendAllQueued(),
    onFocus() {
      // The screen starts out focused, so a first focus event does not send anything twice.
      if (isFocused) return;
      isFocused = true;
      setTimeout(() => listsState.forEach((list) => list.resendCurrent()), REFOCUS_DELAY_MS);
      restartInactivityTimeout();
    },
    onBlur() {
      // Has to come before `isFocused` is cleared, or the chunks would be dropped on their way to
      // the handler.
      sendAllQueued();
      isFocused = false;
    },
  };
}
