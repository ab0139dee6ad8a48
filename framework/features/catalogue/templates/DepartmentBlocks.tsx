/*
 * Draws a department's content blocks with the category list among them. The list takes one of
 * three places: ahead of the remaining blocks when the page came too late, inside the slot the
 * page reserves for it when the toggle is on, or after the first block otherwise.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ComponentProps, ReactElement, ReactNode } from 'react';
import { View } from 'react-native';

import { useTemplateStyles } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import type { ConfigurablePageBlock } from '@framework/features/content/model/blocks';
import { DynamicBlockRenderer } from '@framework/features/content/shared/DynamicBlockRenderer';

import type { ShopCategory } from '../model/categories';
import { isCategoryListSlot } from '../model/categoryPages';

export type BlockHandlers = Omit<ComponentProps<typeof DynamicBlockRenderer>, 'block' | 'index'>;

interface DepartmentBlocksProps {
  department?: ShopCategory;
  blocks: ConfigurablePageBlock[];
  /** Leaves out what stands above the category list. */
  isPageTooLate?: boolean;
  handlers: BlockHandlers;
  categoryList: ReactElement;
}

/** For pages that cannot place the category list themselves: it follows their first block. */
function LegacyTaxonomyContentBlock({
  blocks,
  children,
}: {
  blocks: ReactNode[];
  children: ReactNode;
}): ReactNode {
  const styles = useTemplateStyles('productCategoriesTemplateStylesCreator');
  const [first, ...others] = blocks;

  return (
    <>
      {first && <View style={styles.firstBlock}>{first}</View>}
      {children}
      {others}
    </>
  );
}

export function DepartmentBlocks({
  department,
  blocks,
  isPageTooLate,
  handlers,
  categoryList,
}: DepartmentBlocksProps): ReactNode {
  // Losing focus mutes the blocks of other departments but removes those of the Sustainability
  // page.
  const isFocused = useIsFocused();
  const pagePlacesList = useIsFeatureEnabled(['dyMdcCategoriesDynamicPosition']);
  const isSustainabilityPage = department?.analyticsMetadata?.categoryName === 'Sustainability';

  // That page's web views play video, which has to stop under another screen.
  const renderBlock = (block: ConfigurablePageBlock, index: number) =>
    (isFocused || !isSustainabilityPage) && (
      <DynamicBlockRenderer
        key={`${department?.id}-${block.place}`}
        {...handlers}
        block={block}
        index={index}
        isMuted={!isFocused}
        useCoreWebview={isSustainabilityPage}
        customRenderer={isCategoryListSlot(block) ? () => categoryList : undefined}
      />
    );

  if (isPageTooLate) {
    // With the slot at index 2 of five blocks, only blocks 3 and 4 follow the list. Without a
    // slot, -1 becomes 0 and just the first block is left out. Slicing after the map keeps each
    // block's original index.
    const listIndex = Math.max(0, blocks.findIndex(isCategoryListSlot));
    return (
      <>
        {categoryList}
        {blocks.map(renderBlock).slice(listIndex + 1)}
      </>
    );
  }
  // A page without blocks still shows the categories.
  if (pagePlacesList) return blocks.length > 0 ? blocks.map(renderBlock) : categoryList;
  // Slots are filtered out first, since renderBlock would draw the list in them a second time.
  return (
    <LegacyTaxonomyContentBlock
      blocks={blocks.filter((block) => !isCategoryListSlot(block)).map(renderBlock)}
    >
      {categoryList}
    </LegacyTaxonomyContentBlock>
  );
}
