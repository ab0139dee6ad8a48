/*
 * Draws the favourites as a paginated list with one card per product, and draws nothing while the
 * list is empty. The screen's logic arrives whole as props, so the component holds no state of its
 * own. The cards share the same handlers, loading flag and selected code and differ only in their
 * product. Components and styles are looked up by name in the registry.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import type { ProductPromotion } from '@framework/services/api/catalogue.types';
import type { useListPagination } from '@framework/ui/hooks/useListPagination';

import type { FavouritesScreenLogic } from '../hooks/useFavouritesScreenLogic';
import type { FavoriteProductModel } from '../model/types';

interface FavoritesTemplateProps extends FavouritesScreenLogic {
  paginationProductListProps: ReturnType<typeof useListPagination>;
  onPromotionPress: (promotion: ProductPromotion) => void;
}

/**
 * The index keeps keys distinct when a product code occurs twice: code 123 in the first two rows
 * gives 123-0 and 123-1.
 */
const keyOf = ({ currentProductCode }: FavoriteProductModel, index: number) =>
  `${currentProductCode}-${index}`;

function Separator(): ReactNode {
  return <View style={useTemplateStyles('favoritesTemplateStylesCreator').separator} />;
}

export function FavoritesTemplate(props: FavoritesTemplateProps): ReactNode {
  const List = useMolecule('List');
  const ProductCardFavourites = useOrganism('ProductCardFavourites');
  const styles = useTemplateStyles('favoritesTemplateStylesCreator');

  // While no product is selected, the selected code passed to the cards is undefined.
  const renderCard = (product: FavoriteProductModel) => (
    <ProductCardFavourites
      testID="productCardFavourites"
      product={product}
      selectedProductCode={props.selectedProduct?.currentProductCode}
      moveToBagLoading={props.addToCartLoading}
      onPress={props.onProductPress}
      onMoveToBagPress={props.addProductToCart}
      onDeletePress={props.removeProductFromFavoritesCallback}
      onSizeSelectorPress={props.onSizeSelectorPress}
      onPromotionPress={props.onPromotionPress}
    />
  );

  return (
    <>
      {props.productsList.length > 0 && (
        <List
          {...props.paginationProductListProps}
          style={styles.list}
          items={props.productsList}
          keyExtractor={keyOf}
          renderRow={renderCard}
          DividerComponent={Separator}
        />
      )}
    </>
  );
}
