/*
 * Shows titled sections of products in a single scrolling list. The sections are first flattened
 * to rows that each carry their section and index, and the row renderer uses these to decide where
 * headings and dividers go.
 */
import { useMemo, type ReactElement, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { ScrollList } from '@framework/platform/scroll/ScrollList';
import { Text } from '@framework/ui/atoms/Text';
import type { ReadOnlyProduct } from '@framework/ui/organisms/productCard/ReadOnlyProduct';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { flattenSections, keyOfRow, type SectionRow } from '../model/sections';

export interface DetailsSection {
  /**
   * With null or an empty string the section gets no heading.
   */
  title: string | null;
  data: readonly (ReadOnlyProduct & { itemId: number | string })[];
}

interface ListProps {
  sections: readonly DetailsSection[];
  listFooterComponent?: ReactElement;
  testID?: string;
}

/** The lines of a bag or an order, to be read only. */
export function ShoppingCartDetailsTemplateList({
  sections,
  listFooterComponent,
  testID,
}: ListProps): ReactNode {
  const Divider = useAtom('Divider');
  const ProductCardReadOnly = useOrganism('ProductCardReadOnly');
  const styles = useTemplateStyles('shoppingCartDetailsStylesCreator');
  // Flattened again only when `sections` changes identity, so a caller that builds a new array on
  // each render loses the benefit.
  const rows = useMemo(() => flattenSections(sections), [sections]);

  // Index 0 may bring a heading and a higher index brings a divider, so a row never has both. Rows
  // with indexes 0, 1 and 2 under a title give one heading and two dividers.
  const renderRow = ({ item: { section, item, index } }: { item: SectionRow<DetailsSection> }) => (
    <>
      {index === 0 && Boolean(section.title) && (
        <Text role="heading" style={styles.sectionTitle}>
          {section.title}
        </Text>
      )}
      {index > 0 && (
        <View style={styles.dividerWrapper}>
          <Divider />
        </View>
      )}
      <ProductCardReadOnly testID={composeTestID(testID, `item${item.itemId}`)} product={item} />
    </>
  );

  return (
    <ScrollList
      testID={composeTestID(testID, 'list')}
      data={rows}
      keyExtractor={keyOfRow}
      renderItem={renderRow}
      ListFooterComponent={listFooterComponent}
    />
  );
}
