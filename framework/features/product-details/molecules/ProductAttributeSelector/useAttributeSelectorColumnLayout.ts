/*
 * Measures the list and its options, and derives from that the width of a grid column. The caller
 * wires both layout handlers, and the grid stays undefined until the list and at least one option
 * have reported a width.
 */
import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import type { ProductAttributeItem } from '@framework/features/catalogue/model/types';
import { useTheme } from '@framework/ui/theme/useTheme';

import { fitColumns } from '../../model/columns';
import { getOptionKey } from '../../model/sizeChoice';

interface ColumnLayoutOptions {
  items: ProductAttributeItem[];
  /** Without one the options form a single row. */
  targetColumnCount?: number;
  /** "auto" makes every option as wide as the widest. */
  targetMinItemWidth?: number | 'auto';
  columnItemDelimiterWidth?: number;
}

export function useAttributeSelectorColumnLayout({
  items,
  targetColumnCount,
  targetMinItemWidth,
  columnItemDelimiterWidth,
}: ColumnLayoutOptions) {
  const { spacing } = useTheme();
  const [listWidth, setListWidth] = useState(0);
  const [widths, setWidths] = useState<Record<string, number | undefined>>({});

  const handleListLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => setListWidth(nativeEvent.layout.width),
    [],
  );
  const handleItemLayout = useCallback((item: ProductAttributeItem, event: LayoutChangeEvent) => {
    const { width } = event.nativeEvent.layout;
    const key = getOptionKey(item);
    // Returning the same object for an unchanged width lets React skip the update, so repeated
    // layout events cause no render loop.
    setWidths((known) => (known[key] === width ? known : { ...known, [key]: width }));
  }, []);

  const gap = columnItemDelimiterWidth ?? spacing.x2;
  // Options not yet measured count as 0, and widths kept from former items are ignored. Widths of
  // 40 and 55 with a third unknown give 55.
  const widest = Math.max(0, ...items.map((item) => widths[getOptionKey(item)] ?? 0));
  const minItemWidth = targetMinItemWidth === 'auto' ? widest : targetMinItemWidth;
  // The widest option is the lower limit, even if the requested minimum is smaller, so one long
  // label can cost every row a column.
  const grid =
    targetColumnCount && listWidth > 0 && widest > 0
      ? fitColumns({
          listWidth,
          gap,
          targetColumnCount,
          minItemWidth: Math.max(widest, minItemWidth ?? 0),
        })
      : undefined;

  return {
    itemWidth: grid?.itemWidth,
    minItemWidth,
    gap,
    isLayoutPrepared: !targetColumnCount || grid !== undefined,
    handleListLayout,
    handleItemLayout,
  };
}
