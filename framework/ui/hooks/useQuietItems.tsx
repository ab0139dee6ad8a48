import { useCallback } from 'react';

import type { ScrollListProps } from '@framework/platform/scroll/types';

import { QuietBoundary } from '../atoms/QuietBoundary';

type RenderItem<Item> = ScrollListProps<Item>['renderItem'];

interface EntryProps<Item> {
  renderItem: RenderItem<Item>;
  info: Parameters<RenderItem<Item>>[0];
}

/** A component, so that what `renderItem` itself reads fails within the boundary too. */
const Entry = <Item,>({ renderItem, info }: EntryProps<Item>) => renderItem(info);

/** Gives each entry of a list a boundary of its own, so that one which cannot be drawn is left out. */
export const useQuietItems = <Item,>(renderItem: RenderItem<Item>): RenderItem<Item> =>
  useCallback(
    (info) => (
      <QuietBoundary subject={info.item}>
        <Entry renderItem={renderItem} info={info} />
      </QuietBoundary>
    ),
    [renderItem],
  );
