/*
 * Puts a category header above a carousel of recommended products. The header has its own press
 * handler, while the products and their actions pass through to the carousel untouched.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useMoleculeStyles } from '@framework/core/registry';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { ProductActions } from '../model/blockProps';
import { ink } from '../model/campaignStyles';

/**
 * The inherited product actions are not named in the component. They reach the carousel within the
 * rest props, as `products` does.
 */
export interface CategoryWithProductRecommendationProps extends ProductActions {
  title?: string;
  imageUrl?: string;
  deepLinkUrl?: string;
  textColor?: string;
  recommendationTitle?: string;
  products: readonly PlpProduct[];
  /**
   * Gets the bare url, and is called only if `deepLinkUrl` is not empty.
   */
  onCategoryPress?: (url: string) => void;
  testID?: string;
}

export const CategoryWithProductRecommendation = memo(function CategoryWithProductRecommendation({
  title,
  imageUrl,
  deepLinkUrl,
  textColor,
  recommendationTitle,
  onCategoryPress,
  testID,
  ...carousel
}: CategoryWithProductRecommendationProps): ReactNode {
  const CarouselRecommendations = useMolecule('CarouselRecommendations');
  const ListItem = useMolecule('ListItem');
  const styles = useMoleculeStyles('categoryWithProductRecommendationStylesCreator');

  // The header needs a title or a picture and is left out if both are empty. In the carousel the
  // rest props are spread first, so the test id, title and index set after them cannot be
  // overridden by a caller.
  return (
    <View testID={testID} style={styles.container}>
      {!!(title || imageUrl) && (
        <ListItem
          testID={composeTestID(testID, 'categoryHeader')}
          type="category"
          categoryListItemType="block"
          item={{ title, imageUrl }}
          withDivider={false}
          containerStyle={styles.header}
          imageStyle={styles.header}
          titleStyle={ink(textColor)}
          onPress={() => deepLinkUrl && onCategoryPress?.(deepLinkUrl)}
        />
      )}
      <CarouselRecommendations
        {...carousel}
        testID={composeTestID(testID, 'carouselRecommendations')}
        title={recommendationTitle}
        index={0}
        fixItemListMinViewTime
      />
    </View>
  );
});
