/*
 * Draws the product list as a grid of cards under a given header. Each card gets its favourite and
 * add-to-bag state by product code, and a press on it goes to analytics before the caller's
 * handler. The first cards can also sit in a tutorial modal, which draws the same card again
 * inside the tutorial's content and hands it the swatch layout that a card has reported. One
 * simple product in the list turns the tutorial off for all cards and lets the cards shrink.
 */
import { useMemo, useState, type ReactElement, type ReactNode } from 'react';
import type { LayoutRectangle } from 'react-native';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import { idKeyExtractor } from '@framework/ui/utils/keyExtractors';

import { TUTORIAL_CARD_COUNT } from '../../model/card';
import type { ProductListTemplateProps } from './types';

/** Cards get only plain values and stable handlers, so a change draws only the card it concerns. */
export function ProductGrid(props: ProductListTemplateProps & { header: ReactElement }): ReactNode {
  const { products, favoriteProductsCodes, scrollToTopProps } = props;
  const Grid = useMolecule('Grid');
  const TutorialModal = useMolecule('TutorialModal');
  const ProductCardPLP = useOrganism('ProductCardPLP');
  const ProductCardPLPTutorial = useOrganism('ProductCardPLPTutorial');
  const styles = useTemplateStyles('productListTemplateStylesCreator');
  const analytics = useHook('useAnalyticsContext')();
  const { viewabilityConfigCallbackPairs } = useHook('useProductListViewabilityLogic')({
    observerIsEnabled: false,
  });
  const areSwatchesOnTop = useIsFeatureEnabled(['plpColorSwatchVariantOnTop']);
  // Shared by the cards that can have a tutorial: the last one to report its layout sets it, and
  // it is undefined until then.
  const [swatchLayout, setSwatchLayout] = useState<LayoutRectangle>();
  // Memoised on the array's identity, so products has to be a new array when its cards change, not
  // one changed in place.
  const hasSimpleProduct = useMemo(() => products.some((card) => card.isSimpleProduct), [products]);

  const onProductPress = useStaticCallback((product: PlpProduct) => {
    analytics.onProductPress(product, { index: 0, title: '', isDyProduct: false });
    props.onProductPress(product);
  });

  function renderCard({ item: product, index }: { item: PlpProduct; index: number }) {
    // Indexes count from 0, so the card at index TUTORIAL_CARD_COUNT is the first without a
    // tutorial. Cards from there on, and all cards of a list with a simple product, are returned
    // bare and do not report their swatch layout.
    const canHaveTutorial = index < TUTORIAL_CARD_COUNT && !hasSimpleProduct;
    const card = (
      <ProductCardPLP
        testID={`productCard-${index}`}
        product={product}
        productItemIndex={index}
        withSlider
        shouldHidePriceIfNull
        containerStyle={hasSimpleProduct && styles.shrinkingCard}
        isAddedToFavorites={favoriteProductsCodes.includes(product.productCode)}
        isAddToBagButtonVisible={props.isAddToBagEnabled && product.isSimpleProduct}
        isAddingToCartInProgress={props.getAddToBagLoadingStatus(product.productCode)}
        onPress={onProductPress}
        onAddToFavoritesPress={props.onAddProductToFavoritesPress}
        onAddToBagPress={props.onAddToBagPress}
        onPromotionPress={props.onPromotionPress}
        onSwatchPress={props.onSwatchPress}
        onClickSwatchChevron={props.onClickSwatchChevron}
        onSwipeSwatchColor={props.onSwipeSwatchColor}
        onSwipeSwatchImage={props.onSwipeSwatchImage}
        onSwatchLayout={canHaveTutorial ? setSwatchLayout : undefined}
      />
    );
    if (!canHaveTutorial) return card;

    // At most one modal is visible, since only one index can equal tutorialVisibleItemIndex, and
    // -1 equals none. With the value 1, card 1 opens and card 0 stays shut.
    return (
      <TutorialModal
        testID={`productCardTutorialModal-${index}`}
        visible={index === props.tutorialVisibleItemIndex}
        shouldDisplayTutorialModal={
          props.isFirstProductSwatchesLoaded && !props.isProductListTutorialCancelled
        }
        hideTutorial={props.hideTutorial}
        onTutorialOpen={props.onTutorialOpen}
        renderContent={(layer) => (
          <ProductCardPLPTutorial
            {...layer}
            itemIndex={index}
            swatchLayout={swatchLayout}
            colorSwatchesPosition={areSwatchesOnTop ? 'top' : 'bottom'}
          >
            {card}
          </ProductCardPLPTutorial>
        )}
      >
        {card}
      </TutorialModal>
    );
  }

  // The pagination props are spread last, so a key they share with the props above them would
  // replace the value given here.
  return (
    <Grid
      ref={scrollToTopProps.listRef}
      testID="product-list"
      style={styles.grid}
      data={products}
      // Two rows fill a screen.
      initialNumToRender={2}
      extraData={favoriteProductsCodes}
      keyExtractor={idKeyExtractor}
      renderItem={renderCard}
      ListHeaderComponent={props.header}
      viewabilityConfigCallbackPairs={viewabilityConfigCallbackPairs}
      onScroll={scrollToTopProps.onScroll}
      onScrollBeginDrag={props.cancelShowingTutorial}
      {...props.productsListProps}
    />
  );
}
