/*
 * Lays out the page for a search without results: a message quoting the query, then trending
 * searches, then a carousel of recommended products. It holds no state and loads nothing. Lists,
 * loading flags and handlers arrive as props, and presses go straight back to the caller. The
 * building blocks and styles are looked up in the registry, so the names used here must be
 * registered.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { AppearObserverProvider } from '@framework/features/analytics/shared/AppearObserverProvider';
import type { CarouselRecommendationsProps as CarouselProps } from '@framework/features/catalogue/model/recommendations';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

import type { SearchQueryItem } from '../model/types';

export interface EmptySearchResultsTemplateProps {
  searchQuery?: string;
  /**
   * Must be an array, since its length is read without a check. An empty one hides the section
   * unless more are loading.
   */
  trendingSearches: string[];
  areTrendingSearchesLoading?: boolean;
  onTrendingSearchPress: (item: SearchQueryItem) => void;
  /**
   * Null, undefined and an empty items list all hide the carousel together with its title.
   */
  recommendations?: { title?: string; items: PlpProduct[] } | null;
  isRecommendationsLoading?: boolean;
  /**
   * The second argument is the literal true because each product pressed on this page comes from
   * the recommendations.
   */
  onProductPress: (product: PlpProduct, isRecommendation: true) => void;
  favoriteProductsCodes?: CarouselProps['favoriteProductsCodes'];
  onAddToFavoritesPress?: CarouselProps['onAddProductToFavoritesPress'];
  onAddToBagPress?: CarouselProps['onAddToBagPress'];
  getAddToBagLoadingStatus?: CarouselProps['getAddToBagLoadingStatus'];
}

export function EmptySearchResultsTemplate(props: EmptySearchResultsTemplateProps): ReactNode {
  const { trendingSearches, areTrendingSearchesLoading, recommendations } = props;
  const ContentCard = useOrganism('ContentCard');
  const TrendingSearch = useOrganism('TrendingSearch');
  const CarouselRecommendations = useMolecule('CarouselRecommendations');
  const LoadingView = useMolecule('LoadingView');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const Divider = useAtom('Divider');
  const RectangleLoader = useAtom('RectangleLoader');
  const styles = useTemplateStyles('emptySearchResultsStylesCreator');
  const { t } = useLocale();

  // The observer hands its scroll props to the function below, and they must reach the ScrollView
  // for it to follow the scrolling. While trending searches load, the section shows with the
  // loader under it, even with no items yet. Recommendations swap instead: the 400-high
  // placeholder shows while they load, and the carousel only afterwards. The double negation turns
  // a length of 0 into false, as React Native can't render a bare 0 outside a Text. An empty title
  // falls back to the translated one, just as a missing title does.
  return (
    <AppearObserverProvider>
      {(scrollProps) => (
        <ScrollView {...scrollProps} style={styles.container}>
          <View>
            <ContentCard
              testID="contentCard"
              containerStyle={styles.message}
              contentContainerStyle={styles.messageText}
              title={t('no_search_results.title')}
            >
              <Text style={styles.description}>
                {t('no_search_results.text')}{' '}
                <Text style={styles.query}>‘{props.searchQuery}’</Text>
              </Text>
            </ContentCard>
            <Divider />
            {(trendingSearches.length > 0 || areTrendingSearchesLoading) && (
              <TrendingSearch
                testID="trendingSearch"
                items={trendingSearches}
                onItemPress={props.onTrendingSearchPress}
              />
            )}
            {areTrendingSearchesLoading && <LoadingView style={styles.loadingView} />}
          </View>
          {props.isRecommendationsLoading && <RectangleLoader width="100%" height={400} />}
          {!!recommendations?.items.length && !props.isRecommendationsLoading && (
            <>
              <TextSectionTitle
                testID="recommendationsTitle"
                title={recommendations.title || t('products.recentlyViewed')}
                containerStyle={styles.carouselTitle}
              />
              <CarouselRecommendations
                testID="carouselRecommendations"
                index={1}
                products={recommendations.items}
                favoriteProductsCodes={props.favoriteProductsCodes}
                getAddToBagLoadingStatus={props.getAddToBagLoadingStatus}
                onAddProductToFavoritesPress={props.onAddToFavoritesPress}
                onAddToBagPress={props.onAddToBagPress}
                onProductPress={(product) => props.onProductPress(product, true)}
              />
            </>
          )}
        </ScrollView>
      )}
    </AppearObserverProvider>
  );
}
