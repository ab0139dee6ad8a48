/*
 * Shows subcategories as a list with content blocks around it: the first block goes above the rows
 * and the remaining ones below. Blocks and rows are both built from props, and the shared block
 * handlers are spread into the block renderers.
 */
import type { ReactNode } from 'react';

import { useMolecule } from '@framework/core/registry';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import type { ConfigurablePageBlock } from '@framework/features/content/model/blocks';
import { DynamicBlockRenderer } from '@framework/features/content/shared/DynamicBlockRenderer';

import type { ShopCategory } from '../model/categories';
import type { BlockHandlers } from './DepartmentBlocks';

export interface ProductSubcategoriesTemplateProps {
  categoriesList: ShopCategory[];
  onCategoryPress: (category: ShopCategory) => void;
  pageBlocks: ConfigurablePageBlock[];
  blockHandlers: BlockHandlers;
  listItemType?: 'category';
  showListBottomDivider?: boolean;
  onLayout?: () => void;
}

export function ProductSubcategoriesTemplate({
  categoriesList,
  onCategoryPress,
  pageBlocks,
  blockHandlers,
  listItemType,
  showListBottomDivider,
  onLayout,
}: ProductSubcategoriesTemplateProps): ReactNode {
  const List = useMolecule('List');
  const ListItem = useMolecule('ListItem');

  // With three blocks, the one at index 0 becomes the header and those at 1 and 2 go to the
  // bottom, keeping their original indexes. With no blocks the header is undefined and the bottom
  // is an empty array. The place of a block is its React key, so it must be unique within the
  // page.
  const [firstBlock, ...otherBlocks] = pageBlocks.map((block, index) => (
    <DynamicBlockRenderer
      key={block.place}
      {...blockHandlers}
      testID="productSubcategoriesPageDynamicBlock"
      block={block}
      index={index}
    />
  ));

  const renderRow = (item: ShopCategory, index: number) => {
    // Row test ids count from one: index 0 gives categoryRow_1.
    const row = { item, testID: `categoryRow_${index + 1}`, onPress: onCategoryPress };
    return listItemType ? (
      <ListItem {...row} type={listItemType} withHiddenImage withNavigationIcon />
    ) : (
      <ListItem {...row} title={decodeHTMLEntities(item.title)} />
    );
  };

  return (
    <List
      items={categoriesList}
      renderRow={renderRow}
      headerComponent={firstBlock}
      bottomComponent={otherBlocks}
      keyExtractor={({ id }) => id}
      showBottomDivider={showListBottomDivider}
      alwaysBounceVertical={false}
      onLayout={onLayout}
    />
  );
}
