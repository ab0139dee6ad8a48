/*
 * Draws what stands above the product cards: the page's blocks in their given order, then the
 * product count. A filter bar block among them marks the place where the filter bar goes, and it
 * is drawn with the bar through a custom renderer. The count gets its top padding unless the bar
 * stands directly above it, with no blocks between.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useTemplateStyles } from '@framework/core/registry';
import type { ConfigurablePageBlock } from '@framework/features/content/model/blocks';
import { DynamicBlockRenderer } from '@framework/features/content/shared/DynamicBlockRenderer';

import type { ProductListTemplateProps } from './types';

type ProductListHeaderProps = Pick<
  ProductListTemplateProps,
  'pageBlocks' | 'blockHandlers' | 'productsCount'
> & { filterBar: ReactNode };

/**
 * ProductListTemplate asks the same question, so that the bar is drawn either among the blocks or
 * above the grid, not in both places.
 */
export const isFilterBarBlock = (block: ConfigurablePageBlock) =>
  block.type === 'external' && block.data.originType === 'filterBar';

/** What scrolls away with the grid: the page's content blocks and the count. */
export function ProductListHeader({
  pageBlocks,
  blockHandlers,
  productsCount,
  filterBar,
}: ProductListHeaderProps): ReactNode {
  const ListItemsCounter = useAtom('ListItemsCounter');
  const styles = useTemplateStyles('productListTemplateStylesCreator');
  // The filter bar has a margin of its own.
  const isBelowBar = !!filterBar && pageBlocks.length === 0;
  // Gives null without a bar, as when filters are hidden, or when the list is empty and no filter
  // can be taken off.
  const renderFilterBar = () =>
    filterBar ? (
      <View style={[styles.filterBar, styles.filterBarAmongBlocks]}>{filterBar}</View>
    ) : null;

  // Keys join type and place, so two blocks in pageBlocks must not share both.
  return (
    <>
      {pageBlocks.map((block, index) => (
        <DynamicBlockRenderer
          key={`dyBlock-${block.type}${block.place}`}
          {...blockHandlers}
          testID="pageDynamicBlock"
          block={block}
          index={index}
          customRenderer={isFilterBarBlock(block) ? renderFilterBar : undefined}
        />
      ))}
      <View style={[styles.counter, !isBelowBar && styles.counterApart]}>
        <ListItemsCounter count={productsCount} />
      </View>
    </>
  );
}
