/*
 * Draws an optional title, a row of tab options and the category blocks of the chosen tab. The
 * choice is a position in local state: pressing an option sets it, and the next render derives
 * both the highlighted option and the visible blocks from it. Product actions pass straight
 * through to the category blocks, and the outer view's layout event feeds the readiness hook.
 */
import { memo, useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganismStyles } from '@framework/core/registry';
import { useOnComponentReady } from '@framework/ui/hooks/useOnComponentReady';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { BlockProps, ProductActions } from '../model/blockProps';
import type { TabsBlock } from '../model/blocks';

export type TabbedRecommendationProps = BlockProps &
  ProductActions &
  TabsBlock['data'] & { onCategoryPress?: (url: string) => void };

export const TabbedRecommendation = memo(function TabbedRecommendation({
  title,
  tabs,
  onComponentReady,
  testID,
  ...actions
}: TabbedRecommendationProps): ReactNode {
  const CategoryWithProductRecommendation = useMolecule('CategoryWithProductRecommendation');
  const FiltersList = useMolecule('FiltersList');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useOrganismStyles('tabbedRecommendationStylesCreator');
  const { onLayout } = useOnComponentReady(onComponentReady);
  // A position outlives a change of tabs. If the new list is too short for it, tabs[selected] is
  // undefined and no blocks are drawn.
  const [selected, setSelected] = useState(0);

  // Selection compares positions, so two tabs with the same title are not both highlighted.
  const options = tabs.map((tab, position) => ({
    type: 'categoryOption',
    id: tab.title,
    title: tab.title,
    selected: position === selected,
  }));

  // The block keys include the tab: moving from tab 0 to tab 1 changes the first key from "0.0" to
  // "1.0", so React mounts new blocks instead of reusing those of the previous tab.
  return (
    <View testID={testID} style={styles.container} onLayout={onLayout}>
      {!!title && (
        <TextSectionTitle
          testID={composeTestID(testID, 'title')}
          title={title}
          containerStyle={styles.indented}
        />
      )}
      {options.length > 0 && (
        <FiltersList
          testID={composeTestID(testID, 'tabsSelector')}
          options={options}
          contentContainerStyle={styles.indented}
          onOptionPress={(_, position) => setSelected(position)}
        />
      )}
      {tabs[selected]?.blocks.map(({ data: { data } }, position) => (
        <CategoryWithProductRecommendation
          {...actions}
          key={`${selected}.${position}`}
          testID={composeTestID(testID, 'tabsList')}
          title={data.category?.title}
          imageUrl={data.category?.backgroundImage}
          deepLinkUrl={data.category?.deeplink}
          textColor={data.category?.titleColor}
          recommendationTitle={data.title}
          products={data.items}
        />
      ))}
    </View>
  );
});
