/*
 * Shows the options of one product attribute, such as sizes or colours, under an optional title.
 * With a column count they form a grid, otherwise a row that scrolls sideways. Items report their
 * sizes to the layout hook, which answers with widths and a gap, and the list stays transparent
 * until that layout is ready. A press hands the parent the index of the option, and the parent
 * returns the choice as activeItemIndex.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMoleculeStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { getOptionKey } from '../../model/sizeChoice';
import { SelectorOptionView } from './SelectorOptions';
import {
  ProductAttributeSelectorLeftTitle,
  ProductAttributeSelectorRightTitle,
} from './SelectorTitles';
import type { ProductAttributeSelectorProps } from './types';
import { useAttributeSelectorColumnLayout } from './useAttributeSelectorColumnLayout';

/**
 * By default fewer than two options are not drawn, as there is nothing to choose, and only the
 * title remains. Pass hideLessThenTwoItems as false to show a single option too.
 */
export function ProductAttributeSelector(props: ProductAttributeSelectorProps): ReactNode {
  const { items, columnCount, withoutTitle, hideLessThenTwoItems = true, testID } = props;
  const styles = useMoleculeStyles('productAttributeSelectorStylesCreator');
  // The hook learns sizes only through the two handlers used below. A grid measures the copies in
  // the hidden row, because its visible items already have the width the hook gave them and would
  // only report that back. A row measures the visible items themselves.
  const layout = useAttributeSelectorColumnLayout({
    items,
    targetColumnCount: columnCount,
    targetMinItemWidth: props.minItemWidth,
    columnItemDelimiterWidth: props.columnItemDelimiterWidth,
  });
  // A missing column count, or 0, means a row.
  const isGrid = Boolean(columnCount);
  const areOptionsShown = !hideLessThenTwoItems || items.length > 1;
  // Accepts one index or several: 2 becomes [2], and [0, 2] stays as it is. An undefined index
  // matches no item.
  const activeIndexes = [props.activeItemIndex].flat();
  // A computed width is fixed. Until there is one, items may grow with their text from the minimum
  // width.
  const size = layout.itemWidth ? { width: layout.itemWidth } : { minWidth: layout.minItemWidth };

  // The hidden row comes from the same items as the list, so both have the same content to
  // measure. Keys are made of type and value, so no two items may share both. The index passed to
  // onItemPress is a position in items as given here, and the parent must look it up in that same
  // list. Test IDs count from 1, so index 0 is item1. Transparency hides the list but still lays
  // it out, which a row needs in order to be measured.
  return (
    <View testID={testID} style={[styles.container, props.wrapperStyle]}>
      {areOptionsShown && isGrid && (
        <View aria-hidden style={styles.measuringRow} onLayout={layout.handleListLayout}>
          {items.map((item) => (
            <SelectorOptionView
              key={getOptionKey(item)}
              // Disabled, so that the keyboard does not stop at what cannot be seen.
              item={{ ...item, disabled: true }}
              isRounded={props.isItemsRounded}
              onLayout={(event) => layout.handleItemLayout(item, event)}
            />
          ))}
        </View>
      )}
      {!withoutTitle && (
        <View style={styles.titleRow}>
          <ProductAttributeSelectorLeftTitle {...props} />
          <ProductAttributeSelectorRightTitle {...props} />
        </View>
      )}
      {areOptionsShown && (
        <ScrollView
          horizontal={!isGrid}
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          bounces={false}
          showsHorizontalScrollIndicator={false}
          showsVerticalScrollIndicator={false}
          style={[
            styles.list,
            !withoutTitle && styles.listBelowTitle,
            !layout.isLayoutPrepared && styles.transparent,
          ]}
          contentContainerStyle={[
            isGrid ? styles.grid : styles.row,
            { gap: layout.gap },
            props.contentContainerStyle,
          ]}
        >
          {items.map((item, index) => (
            <SelectorOptionView
              key={getOptionKey(item)}
              testID={composeTestID(testID, `item${index + 1}`)}
              item={item}
              isActive={activeIndexes.includes(index)}
              isRounded={props.isItemsRounded}
              style={[props.itemStyle, size]}
              textStyle={props.textStyle}
              onPress={() => props.onItemPress(index)}
              onLayout={isGrid ? undefined : (event) => layout.handleItemLayout(item, event)}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
}
