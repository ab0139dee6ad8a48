/*
 * Draws a carousel of product cards with an optional title, category tabs and a "view all" entry.
 * The exported component chooses between this full block and an empty view. The full block takes
 * its child components and styles from the registry, passes the card callbacks down from its
 * props, and connects the carousel to the viewability logic. Its `index` names the list towards
 * analytics, so that viewing and resetting speak of the same list.
 */
import { useEffect, type ReactNode } from 'react';
import { View } from 'react-native';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook, useMolecule, useMoleculeStyles, useOrganism } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import type { CarouselRecommendationsProps } from '@framework/features/catalogue/model/recommendations';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import { QuietBoundary } from '@framework/ui/atoms/QuietBoundary';
import { useOnComponentReady } from '@framework/ui/hooks/useOnComponentReady';
import { composeTestID } from '@framework/ui/utils/composeTestID';
import { productKeyExtractor } from '@framework/ui/utils/keyExtractors';

import { useRecommendationPress } from './useRecommendationPress';

/**
 * Kept apart from the exported component so that its hooks run only when there is something to
 * draw. When the block becomes empty this component unmounts, which also runs the reset below.
 */
function Recommendations(props: CarouselRecommendationsProps): ReactNode {
  const {
    products,
    title,
    index = 0,
    categories,
    selectedCategoryIndex,
    viewAllBlock,
    onViewAllPress,
    testID,
  } = props;
  const Carousel = useMolecule('Carousel');
  const FiltersList = useMolecule('FiltersList');
  const ListItem = useMolecule('ListItem');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const ProductCardPLP = useOrganism('ProductCardPLP');
  // Not every page with a carousel can add to the bag.
  const canAddToBag =
    useIsFeatureEnabled(['addToBagFromRecommendations']) && !!props.onAddToBagPress;
  const onProductPress = useRecommendationPress(props);
  const styles = useMoleculeStyles('carouselRecommendationsStylesCreator');

  // The result has to be attached in two places: `refProps` on the view around the carousel and
  // the callback pairs in its `listProps`. The selected tab is the reset key here and the
  // carousel's `key` below, so both react to the same change.
  const { viewabilityConfigCallbackPairs, refProps } = useHook('useProductListViewabilityLogic')({
    listIndex: index,
    listTitle: title,
    items: products,
    resetKey: selectedCategoryIndex,
    resetListOnItemsChange: true,
    observerIsEnabled: props.observerIsEnabled,
    fixMinimumViewTime: props.fixItemListMinViewTime,
  });

  // The effect does nothing on mount and only returns a cleanup. It resets the list on unmount,
  // and on a change of `index` it resets the old one: going from 2 to 3 resets 2. `resetList` is a
  // dependency, so it must keep its identity between renders or each new one would cause a reset.
  const resetList = useStaticCallback(useHook('useAnalyticsContext')().onProductListReset);
  useEffect(() => () => resetList(index), [resetList, index]);

  // The position is renamed so that it does not hide the list's own `index`. It counts from 0
  // while the test ids count from 1, so the first card is `item1`. The bag button needs a simple
  // product as well as a page that can add to the bag.
  const renderItem = ({ item, index: position }: { item: PlpProduct; index: number }) => (
    <View testID={composeTestID(testID, `item${position + 1}`)} style={styles.itemContainer}>
      <ProductCardPLP
        testID={composeTestID(testID, `productCardPLP${position + 1}`)}
        product={item}
        size={props.size ?? 'S'}
        containerStyle={styles.card}
        onPress={onProductPress}
        onAddToFavoritesPress={props.onAddProductToFavoritesPress}
        isAddedToFavorites={props.favoriteProductsCodes?.includes(item.productCode)}
        isAddToBagButtonVisible={canAddToBag && item.isSimpleProduct}
        onAddToBagPress={props.onAddToBagPress}
        isAddingToCartInProgress={props.getAddToBagLoadingStatus?.(item.productCode)}
        isSquareImage={props.isSquareImage}
        productNameNumberOfLines={props.productNameNumberOfLines}
        collectionLabelsNumberOfLines={props.collectionLabelsNumberOfLines}
      />
    </View>
  );

  // A new `key` remounts the carousel, so another tab starts at the beginning of its row and not
  // at the old scroll offset. The arrow around `onViewAllPress` keeps the press arguments of the
  // list item from reaching the page's callback.
  return (
    <View testID={testID} style={[styles.container, props.containerStyle]}>
      {!!title && (
        <TextSectionTitle
          title={title}
          containerStyle={styles.title}
          testID={composeTestID(testID, 'title')}
        />
      )}
      {categories && (
        <FiltersList
          options={categories}
          onOptionPress={props.onCategoryPress}
          contentContainerStyle={styles.categories}
          testID={composeTestID(testID, 'categoriesList')}
        />
      )}
      {viewAllBlock && onViewAllPress && (
        <ListItem
          type="category"
          categoryListItemType="block"
          item={viewAllBlock}
          titleStyle={viewAllBlock.titleStyle}
          containerStyle={styles.viewAll}
          onPress={() => onViewAllPress()}
          testID={composeTestID(testID, 'viewAllListItem')}
        />
      )}
      <View {...refProps} style={props.carouselContainerStyle}>
        <Carousel
          key={selectedCategoryIndex}
          testID={composeTestID(testID, 'carousel')}
          index={index}
          items={products}
          renderItem={renderItem}
          keyExtractor={productKeyExtractor}
          isLoading={props.isLoading}
          listProps={{ viewabilityConfigCallbackPairs, contentContainerStyle: styles.items }}
          containerStyle={props.carouselComponentStyle}
          onComponentReady={props.onComponentReady}
        />
      </View>
    </View>
  );
}

/** Without products nothing is drawn, not even the title. The page is still told that it need not wait. */
function NoRecommendations({ onComponentReady }: CarouselRecommendationsProps): ReactNode {
  // The hook's props need a view to sit on, so an empty one is mounted instead of returning null.
  return <View {...useOnComponentReady(onComponentReady)} />;
}

export function CarouselRecommendations(props: CarouselRecommendationsProps): ReactNode {
  const { products, categories, isLoading } = props;
  // Tabs keep the block in place even when the chosen one has no products, as the user could not
  // change to another tab otherwise. An empty `categories` array also counts as present. While
  // loading, the block stays so that the carousel can show its loading state.
  const isEmpty = products.length === 0 && !categories && !isLoading;
  return (
    <QuietBoundary subject={products}>
      {isEmpty ? <NoRecommendations {...props} /> : <Recommendations {...props} />}
    </QuietBoundary>
  );
}
