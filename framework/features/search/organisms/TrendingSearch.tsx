/*
 * Shows the trending searches as a titled, horizontal strip of chips. A press on a chip turns its
 * text into a search query item and passes that to the parent. The list's ref exists for one
 * purpose: to bring a mirrored list on Android back to its first chip once its content has a size.
 */
import { memo, useCallback, useRef, type ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { isAndroid } from '@framework/platform/os';
import type { ScrollListHandle } from '@framework/platform/scroll/types';
import { useLocale } from '@framework/services/hooks';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { createSearchQueryItem } from '../model/queries';
import type { SearchQueryItem } from '../model/types';
import { KEEP_KEYBOARD } from './keyboard';

interface TrendingSearchCardProps {
  title: string;
  onPress: (title: string) => void;
  testID?: string;
}

/**
 * Takes the title and a shared callback, and binds the two itself. The parent can so pass the same
 * function to all cards, and the memo can skip those whose title has not changed.
 */
const TrendingSearchCard = memo(function TrendingSearchCard({
  title,
  onPress,
  testID,
}: TrendingSearchCardProps): ReactNode {
  const Chips = useAtom('Chips');
  return (
    <Pressable testID={testID} role="button" onPress={() => onPress(title)}>
      <Chips type="informational-neutral" size="M" title={title} />
    </Pressable>
  );
});

/**
 * The list draws this between neighbouring chips, so there is no extra space before the first or
 * after the last.
 */
function Gap(): ReactNode {
  return <View style={useOrganismStyles('trendingSearchStylesCreator').gap} />;
}

export interface TrendingSearchProps {
  /**
   * The texts double as list keys, so a text may occur once only.
   */
  items: string[];
  onItemPress: (item: SearchQueryItem) => void;
  testID?: string;
}

export function TrendingSearch({ items, onItemPress, testID }: TrendingSearchProps): ReactNode {
  const List = useMolecule('List');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useOrganismStyles('trendingSearchStylesCreator');
  const { t, isRTL } = useLocale();
  const list = useRef<ScrollListHandle>(null);

  // Kept stable for the memoised cards: a new function at each render would make them all render
  // again.
  const pick = useCallback(
    (query: string) => onItemPress(createSearchQueryItem(query)),
    [onItemPress],
  );

  // A mirrored Android list otherwise opens at its last chip.
  const showFirstChip = () => {
    // Runs whenever the content changes size, as there is nothing to scroll before that. A later
    // change of size, such as from new chips, therefore also returns the strip to its start. The
    // jump is not animated, so no scrolling is seen.
    if (isRTL && isAndroid && items.length > 0)
      list.current?.scrollToOffset({ offset: 0, animated: false });
  };

  return (
    <View testID={testID}>
      <TextSectionTitle title={t('trending_searches.title')} />
      <List
        {...KEEP_KEYBOARD}
        ref={list}
        horizontal
        alwaysBounceHorizontal={false}
        items={items}
        keyExtractor={(query) => query}
        renderRow={(query) => (
          <TrendingSearchCard testID={composeTestID(testID, 'card')} title={query} onPress={pick} />
        )}
        DividerComponent={Gap}
        style={styles.list}
        contentContainerStyle={styles.content}
        onContentSizeChange={showFirstChip}
      />
    </View>
  );
}
