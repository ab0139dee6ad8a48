import { useCallback } from 'react';

import type { ScrollListProps } from '@framework/platform/scroll/types';

import { QuietBoundary } from '../atoms/QuietBoundary';

type RenderItem<Item> = ScrollListProps<Item>['renderItem'];

/** Gives each entry of a list a boundary of its own, so that one which cannot be drawn is left out. */
export const useQuietItems = <Item,>(renderItem: RenderItem<Item>): RenderItem<Item> =>
  useCallback(
    (info) => <QuietBoundary subject={info.item}>{renderItem(info)}</QuietBoundary>,
    [renderItem],
  );
