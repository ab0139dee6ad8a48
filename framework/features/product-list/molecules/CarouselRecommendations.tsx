import { useEffect, type ReactNode } from 'react';
import { View } from 'react-native';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useMolecule, useMoleculeStyles } from '@framework/core/registry';
import { useAnalyticsContext } from '@framework/features/analytics/shared/AnalyticsContext';
import { useProductListViewabilityLogic } from '@framework/features/analytics/shared/useProductListViewabilityLogic';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { CarouselRecommendationsProps } from '../model/recommendations';

export function CarouselRecommendations(props: CarouselRecommendationsProps): ReactNode {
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
  const styles = useMoleculeStyles('carouselRecommendationsStylesCreator');

  const { viewabilityConfigCallbackPairs, refProps } = useProductListViewabilityLogic({
    listIndex: index,
    listTitle: title,
    items: products,
    resetKey: selectedCategoryIndex,
    resetListOnItemsChange: true,
    observerIsEnabled: props.observerIsEnabled,
    fixMinimumViewTime: props.fixItemListMinViewTime,
  });

  const resetList = useStaticCallback(useAnalyticsContext().onProductListReset);
  useEffect(() => () => resetList(index), [resetList, index]);

  const renderItem = ({ index: position }: { item: PlpProduct; index: number }) => (
    <View testID={composeTestID(testID, `item${position + 1}`)} style={styles.itemContainer} />
  );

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
          keyExtractor={(product) => product.productCode}
          isLoading={props.isLoading}
          listProps={{ viewabilityConfigCallbackPairs, contentContainerStyle: styles.items }}
          containerStyle={props.carouselComponentStyle}
          onComponentReady={props.onComponentReady}
        />
      </View>
    </View>
  );
}
