/*
 * Decides which entries of one list are new, queues them and hands them to `send` in chunks.
 * Reports come in through `see` and pass through `offer`, which parks them while the list is off
 * screen and queues them otherwise. `lastWatchedIndex` is the mark that keeps scrolling back from
 * queueing a position again, and `currentItems` remembers the latest report for `resendCurrent`.
 * What does not fill a chunk waits for `flush`.
 */
import type { ListEntry } from '../../model/types';

export const DEFAULT_CHUNK_SIZE = 4;

/** The impressions of one pass down one list: each position is queued once and sent in chunks. */
export class ListImpressions<Item> {
  title = '';
  chunkSize = DEFAULT_CHUNK_SIZE;
  itemsInViewport: ListEntry<Item>[] = [];

  private isVisible = false;
  private queue: ListEntry<Item>[] = [];
  private lastWatchedIndex = -1;
  private currentItems: ListEntry<Item>[] = [];
  /** What became visible inside the list while the list itself was off screen. */
  private invisibleItems?: { entries: ListEntry<Item>[]; shouldSkipQueue: boolean };
  private readonly send: (chunk: ListEntry<Item>[], title: string) => void;

  constructor(send: (chunk: ListEntry<Item>[], title: string) => void) {
    this.send = send;
  }

  see(entries: ListEntry<Item>[], shouldSkipQueue: boolean) {
    this.currentItems = entries;
    this.offer(this.unwatched(entries), shouldSkipQueue);
  }

  resendCurrent() {
    // Goes past the `unwatched` filter, since these entries have been sent before and are meant to
    // go out again.
    if (this.currentItems.length > 0) this.offer(this.currentItems, true);
  }

  appear() {
    const { invisibleItems } = this;
    // Must be set before `offer` is called, which would otherwise park the entries again.
    this.isVisible = true;
    this.invisibleItems = undefined;
    if (invisibleItems?.entries.length)
      this.offer(invisibleItems.entries, invisibleItems.shouldSkipQueue);
  }

  disappear() {
    this.isVisible = false;
  }

  /** A picked product was seen, however briefly, and so were those around it. */
  pick() {
    this.addItemsToQueue(this.invisibleItems?.entries ?? []);
    this.invisibleItems = undefined;

    // Filtered after the parked entries were queued, because queueing them moves the mark and
    // would otherwise let the same positions in twice.
    const fresh = this.unwatched(this.itemsInViewport);
    this.addItemsToQueue(fresh);
    this.flush();

    const before = this.currentItems;
    const joined = [
      ...before,
      ...fresh.filter((entry) => !before.some(({ index }) => index === entry.index)),
    ];
    // With a chunk size of 4, `[0, 1]` joined with a fresh 2 stays `[0, 1, 2]`. `[0, 1, 2, 3]`
    // joined with 4 and 5 is too long and is cut to its last four, `[2, 3, 4, 5]`.
    this.currentItems =
      before.length > 0 && joined.length > this.chunkSize ? joined.slice(-before.length) : joined;
  }

  flush() {
    if (this.queue.length > 0) this.send(this.queue.splice(0), this.title);
  }

  private unwatched(entries: ListEntry<Item>[]) {
    return entries.filter(({ index }) => index > this.lastWatchedIndex);
  }

  private offer(entries: ListEntry<Item>[], shouldSkipQueue: boolean) {
    if (!this.isVisible) {
      // Replaces what was parked before, so just the latest report survives until `appear`.
      this.invisibleItems = { entries, shouldSkipQueue };
      return;
    }
    this.addItemsToQueue(entries);
    if (shouldSkipQueue) this.flush();
  }

  private addItemsToQueue(entries: ListEntry<Item>[]) {
    this.queue.push(...entries);
    // Entries are expected in ascending order, as the last one sets the mark; an empty list leaves
    // it alone. A resend can also lower it: after `[1, 2]` is sent again, positions from 3 on
    // count as new.
    this.lastWatchedIndex = entries.at(-1)?.index ?? this.lastWatchedIndex;
    // Six queued entries with a chunk size of 4 send four and leave two. `chunkSize` must be at
    // least 1, because with 0 the condition would hold forever.
    while (this.queue.length >= this.chunkSize)
      this.send(this.queue.splice(0, this.chunkSize), this.title);
  }
}
