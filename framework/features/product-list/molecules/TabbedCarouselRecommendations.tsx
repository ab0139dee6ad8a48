/*
 * Puts category tabs over a recommendations carousel and keeps the index of the chosen tab. That
 * index picks the products, the "view all" block and the highlighted tab on each render.
 * `categories` and `categoriesItems` are matched by position, so both must keep the same order.
 */
import { memo, useState, type ReactNode } from 'react';

import { useHook, useMolecule } from '@framework/core/registry';
import {
  getViewAllBlock,
  type CarouselRecommendationsProps,
  type TabbedRecommendations,
} from '@framework/features/catalogue/model/recommendations';

export interface TabbedCarouselRecommendationsProps extends Omit<
  CarouselRecommendationsProps,
  'products' | 'onViewAllPress'
> {
  blockData: TabbedRecommendations;
  blockName?: string;
  /**
   * Replaces the carousel's callback of the same name with one that also tells the page which
   * block and category were pressed.
   */
  onViewAllPress?: (blockName: string | undefined, category: string | undefined) => void;
}

export const TabbedCarouselRecommendations = memo(function TabbedCarouselRecommendations({
  blockData,
  blockName,
  onViewAllPress,
  ...carousel
}: TabbedCarouselRecommendationsProps): ReactNode {
  const CarouselRecommendations = useMolecule('CarouselRecommendations');
  const { onProductListReset } = useHook('useAnalyticsContext')();
  const [selectedIndex, setSelectedIndex] = useState(0);
  const selectedTab = blockData.categories[selectedIndex];
  const options = blockData.categories.map(({ title = '' }, position) => ({
    type: 'categoryOption',
    id: title,
    title,
    selected: position === selectedIndex,
  }));

  // The order around the spread matters: a caller's `isLoading` overrides the block's, while the
  // props after the spread cannot be overridden. `onViewAllPress` stays undefined when the page
  // gives none, and the carousel then leaves out the "view all" entry.
  return (
    <CarouselRecommendations
      isLoading={blockData.isLoading}
      {...carousel}
      title={blockData.title}
      products={blockData.categoriesItems[selectedIndex] ?? []}
      categories={options}
      selectedCategoryIndex={selectedIndex}
      viewAllBlock={getViewAllBlock(selectedTab)}
      onViewAllPress={
        onViewAllPress && (() => onViewAllPress(blockName, selectedTab?.productsCategoryToInclude))
      }
      onCategoryPress={(_option, position) => {
        // Uses the same default of 0 as the carousel, so the reset reaches the list under which
        // its products were seen.
        onProductListReset(carousel.index ?? 0);
        setSelectedIndex(position);
      }}
    />
  );
});
