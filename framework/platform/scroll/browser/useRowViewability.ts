/*
 * Tells each viewability pair which items of a row have come into view and which have left it.
 * Every pair gets its own IntersectionObserver, which keeps a set of visible indexes; a timer then
 * compares that set with the last report. New keys, pairs or a new first cell tear all this down
 * and start it again with nothing reported.
 */
import { useEffect, useEffectEvent, type RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';

import type { ViewabilityPair, ViewToken } from '../types';
import { toElement } from './geometry';

export const getCells = (scroller: HTMLElement) => [
  ...(scroller.firstElementChild?.children ?? []),
];

interface Row<Item> {
  view: RefObject<ScrollViewInstance | null>;
  data: readonly Item[];
  keys: string[];
  /** How many cells come before the first item. */
  firstCell: number;
}

/** Reports the items that have stayed inside the row's viewport, as a virtualised list does. */
export function useRowViewability<Item>(
  { view, data, keys, firstCell }: Row<Item>,
  pairs?: ViewabilityPair<Item>[],
): void {
  // Reads the latest `data` and `keys` when a report is made, so the observers need not restart
  // for them.
  const toTokens = useEffectEvent((indexes: number[], isViewable: boolean) =>
    indexes.flatMap((index): ViewToken<Item>[] => {
      const item = data[index];
      // An index without an item, such as that of a cell after the last one, gives no token.
      return item === undefined ? [] : [{ item, index, isViewable, key: keys[index] ?? '' }];
    }),
  );
  // Compared as text, so a new array with the same keys keeps the observers running.
  const content = keys.join();

  useEffect(() => {
    const scroller = toElement(view.current);
    if (!scroller || !pairs) return;
    const cells = getCells(scroller).slice(firstCell);

    const stops = pairs.map(({ viewabilityConfig, onViewableItemsChanged }) => {
      // 60 becomes 0.6, and 100 becomes 0.99, since rounding can keep a fully visible cell just
      // below 1.
      const threshold = Math.min(viewabilityConfig.itemVisiblePercentThreshold, 99) / 100;
      const inView = new Set<number>();
      let reported: number[] = [];
      let timer: ReturnType<typeof setTimeout> | undefined;

      function report() {
        const current = [...inView].sort((a, b) => a - b);
        const changed = [
          ...toTokens(
            current.filter((index) => !reported.includes(index)),
            true,
          ),
          ...toTokens(
            reported.filter((index) => !inView.has(index)),
            false,
          ),
        ];
        reported = current;
        if (changed.length)
          onViewableItemsChanged({ viewableItems: toTokens(current, true), changed });
      }

      const observer = new IntersectionObserver(
        (entries) => {
          for (const { target, intersectionRatio } of entries) {
            inView[intersectionRatio >= threshold ? 'add' : 'delete'](cells.indexOf(target));
          }
          clearTimeout(timer);
          // Each batch of entries restarts the wait, so a cell that enters and leaves within it is
          // not reported.
          timer = setTimeout(report, viewabilityConfig.minimumViewTime);
        },
        { root: scroller, threshold },
      );
      for (const cell of cells) observer.observe(cell);
      return () => {
        clearTimeout(timer);
        observer.disconnect();
      };
    });
    return () => stops.forEach((stop) => stop());
  }, [view, pairs, content, firstCell]);
}
