/*
 * Draws one row for each category in which a suggested query can be searched, with an icon on the
 * left and, where there is a URL, the category's image on the right. A press reports the query
 * together with the chosen category to the parent.
 */
import { memo, type ReactNode } from 'react';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import { useLocale } from '@framework/services/hooks';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { SuggestionCategory } from '../model/types';

export interface SearchSuggestionCategoryListProps {
  /** The suggested query. */
  title: string;
  l1Categories?: SuggestionCategory[];
  /**
   * Receives the original category, not the text on the row: a row that reads 'Bras' may report
   * 'Lingerie > Bras'.
   */
  onPress: (query: string, originalCategory: string) => void;
  testID?: string;
}

export const SearchSuggestionCategoryList = memo(function SearchSuggestionCategoryList({
  title,
  l1Categories,
  onPress,
  testID,
}: SearchSuggestionCategoryListProps): ReactNode {
  const ListItem = useMolecule('ListItem');
  const Icon = useAtom('Icon');
  const Image = useAtom('Image');
  const styles = useOrganismStyles('searchSuggestionCategoryListStylesCreator');
  const { t, isRTL } = useLocale();

  // With no categories, whether the list is missing or empty, nothing is drawn. The original
  // category is the key, so it must be unique within one suggestion; the displayed name need not
  // be.
  return l1Categories?.map(({ category, originalCategory, superCategoryImageURL: uri }) => (
    <ListItem
      key={originalCategory}
      testID={composeTestID(testID, 'item')}
      type="icon"
      withTopDivider
      title={t('categories.in')}
      titleLabel={decodeHTMLEntities(category)}
      containerStyle={styles.container}
      titleStyle={styles.title}
      titleLabelStyle={styles.titleLabel}
      renderLeftElement={<Icon name="Shape L" size={11} style={isRTL && styles.mirrored} />}
      renderRightElement={
        !!uri && <Image source={{ uri }} resizeMode="contain" style={styles.image} />
      }
      onPress={() => onPress(title, originalCategory)}
    />
  ));
});
