/*
 * Lists the shopper's recent searches under a title with a link that clears them. The component
 * keeps no state: items come in as props, and a press hands the whole item back, with its category
 * if it has one. The category is shown beside the query while its feature toggle is on. The
 * caller's header is drawn inside the list, above the title.
 */
import type { ReactNode } from 'react';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import type { TextSectionTitleProps } from '@framework/ui/molecules/text/TextSectionTitle';

import type { SearchQueryItem } from '../model/types';
import { KEEP_KEYBOARD } from './keyboard';

export interface RecentSearchProps {
  /**
   * The ids serve as list keys, so no two items may share one; the same query may occur twice if
   * its ids differ by category.
   */
  items: SearchQueryItem[];
  onItemPress: (item: SearchQueryItem) => void;
  onClearButtonPress: () => void;
  titleAlignment?: TextSectionTitleProps['alignment'];
  /** Scrolls with the searches: a small phone's keyboard leaves little room for both. */
  headerComponent?: ReactNode;
}

/**
 * Defined outside RecentSearch so that it stays the same component from render to render; one
 * created inline would be unmounted and mounted anew each time.
 */
function RowDivider(): ReactNode {
  const Divider = useAtom('Divider');
  return <Divider color="option1" />;
}

export function RecentSearch({
  items,
  onItemPress,
  onClearButtonPress,
  titleAlignment,
  headerComponent,
}: RecentSearchProps): ReactNode {
  const List = useMolecule('List');
  const ListItem = useMolecule('ListItem');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useOrganismStyles('recentSearchStylesCreator');
  const showsCategories = useIsFeatureEnabled(['recentSearchL1Category']);
  const { t } = useLocale();

  const renderRow = (item: SearchQueryItem) => {
    // This is false with the toggle off, and otherwise the item's category, which may be missing.
    // A falsy value spreads no props into the row below, so the row shows the bare query. With
    // 'Home &amp; Living' the row gets the 'categories.in' title and the label 'Home & Living'.
    const category = showsCategories && item.category;
    return (
      <ListItem
        testID={`categoryRow_${item.query}`}
        item={item}
        onPress={onItemPress}
        renderLeftElement={
          <Text numberOfLines={1} style={styles.query}>
            {item.query}
          </Text>
        }
        leftElementStyle={[styles.queryContainer, !!category && styles.queryWithCategory]}
        titleStyle={styles.title}
        titleLabelStyle={styles.titleLabel}
        {...(category && { title: t('categories.in'), titleLabel: decodeHTMLEntities(category) })}
      />
    );
  };

  // The title belongs to the list's header, so it scrolls away with the rows, as does the header
  // that the caller passes.
  return (
    <List
      {...KEEP_KEYBOARD}
      items={items}
      renderRow={renderRow}
      keyExtractor={({ id }) => id}
      DividerComponent={RowDivider}
      headerComponent={
        <>
          {headerComponent}
          <TextSectionTitle
            testID="recentSearches"
            title={t('recent_searches.title')}
            linkText={t('recent_searches.clear')}
            alignment={titleAlignment}
            onLinkPress={onClearButtonPress}
          />
        </>
      }
    />
  );
}
