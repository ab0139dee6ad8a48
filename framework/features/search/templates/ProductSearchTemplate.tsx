/*
 * Lays out the search page: the search field on top, then either suggestions or recent and
 * trending searches, and a bottom bar with the camera button. Typed text, lists and handlers come
 * in as props. A submitted text, a pressed suggestion and a pressed recent or trending search all
 * end in the same onSearchSubmit. The only value worked out here is the keyboard's height, which
 * both lifts the content and decides whether the bottom bar shows.
 */
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use, type ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { hasScreenKeyboard } from '@framework/platform/screenKeyboard';
import { useLocale } from '@framework/services/hooks';
import { useInputAutoFocus } from '@framework/ui/hooks/useInputAutoFocus';
import { useKeyboardHeight } from '@framework/ui/hooks/useKeyboardHeight';

import type { SearchBarRef, SearchBottomBarLogic } from '../hooks/bottomBar';
import type { SearchQueryItem, SuggestionRow } from '../model/types';
import type { RecentSearchProps } from '../organisms/RecentSearch';
import { CouponModal } from './CouponModal';

export interface ProductSearchTemplateProps extends SearchBottomBarLogic {
  searchValue: string;
  searchBarRef: SearchBarRef;
  /**
   * Undefined and an empty list mean the same: the recent and trending sections take the place of
   * suggestions.
   */
  suggestedResults?: SuggestionRow[];
  trendingSearches: string[];
  areTrendingSearchesLoading: boolean;
  recentSearches: SearchQueryItem[];
  onSearchValueChange: (text: string) => void;
  onSearchSubmit: (item: SearchQueryItem) => void;
  onBackButtonPress: () => void;
  onClearRecentSearchesButtonPress: () => void;
  /**
   * Lets a caller adjust the alignment of the recent searches' title. Each level may be left out.
   */
  layoutProps?: { recentSearches?: Pick<RecentSearchProps, 'titleAlignment'> };
}

export function ProductSearchTemplate(props: ProductSearchTemplateProps): ReactNode {
  const { searchValue, searchBarRef, trendingSearches, recentSearches, onSearchSubmit } = props;
  const SearchWithAutocomplete = useOrganism('SearchWithAutocomplete');
  const TrendingSearch = useOrganism('TrendingSearch');
  const RecentSearch = useOrganism('RecentSearch');
  const LoadingView = useMolecule('LoadingView');
  const SearchBottomBar = useMolecule('SearchBottomBar');
  const styles = useTemplateStyles('productSearchStylesCreator');
  const { t } = useLocale();
  const { top } = useSafeAreaInsets();
  // The keyboard also covers the tab bar, whose height is taken off so the padding isn't too
  // large. A keyboard of 300 over a tab bar of 80 gives 220. With the keyboard closed, 0 - 80 is
  // raised to 0. Outside a tab navigator the context is undefined and counts as 0.
  const keyboardHeight = Math.max(useKeyboardHeight() - (use(BottomTabBarHeightContext) ?? 0), 0);
  useInputAutoFocus(searchBarRef);

  // Is false when there is nothing to show or load. Otherwise the same element serves as the
  // header of the recent searches or, when there are none, stands alone.
  const trending = (trendingSearches.length > 0 || props.areTrendingSearchesLoading) && (
    <View>
      <TrendingSearch
        testID="trendingSearch"
        items={trendingSearches}
        onItemPress={onSearchSubmit}
      />
      {props.areTrendingSearchesLoading && <LoadingView style={styles.loadingView} />}
    </View>
  );

  // The bottom bar shows while the keyboard takes up room, or at any time on platforms without a
  // screen keyboard, where the height can't signal typing.
  return (
    // The app keeps its height under the keyboard, which stays open while the shopper picks from the lists.
    <View style={[styles.container, { paddingBottom: keyboardHeight }]}>
      <View style={[styles.topInset, { height: top }]} />
      <SearchWithAutocomplete
        ref={searchBarRef}
        testID="SearchAutoComplete"
        alwaysShowBackButton
        placeholder={t('categories.search_bar_placeholder')}
        value={searchValue}
        suggestedResults={props.suggestedResults}
        onChange={props.onSearchValueChange}
        onBackButtonPress={props.onBackButtonPress}
        onItemPress={onSearchSubmit}
        onSearchSubmit={onSearchSubmit}
      />
      {/* Shown whenever there are no suggestions, or the page would be blank. */}
      {!props.suggestedResults?.length && (
        <View style={styles.sections}>
          {recentSearches.length > 0 ? (
            <RecentSearch
              items={recentSearches}
              titleAlignment={props.layoutProps?.recentSearches?.titleAlignment}
              headerComponent={trending}
              onItemPress={onSearchSubmit}
              onClearButtonPress={props.onClearRecentSearchesButtonPress}
            />
          ) : (
            trending
          )}
        </View>
      )}
      {(keyboardHeight > 0 || !hasScreenKeyboard) && (
        <SearchBottomBar keyboardHeight={keyboardHeight} onClickCamera={props.onClickCamera} />
      )}
      <CouponModal {...props} />
    </View>
  );
}
