/*
 * Lays out the product list page from top to bottom: filter bar, style guide, top message and
 * grid, with the scroll-to-top button and the snackbar after them. The bar is built once here and
 * goes to one of two places: fixed above the grid, or through the header into a filter bar block
 * that scrolls with it. While the first page loads, the grid and its header are absent and the
 * rest can still be drawn.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { isRemovable } from '@framework/ui/molecules/choices/FiltersList';

import { ProductGrid } from './ProductGrid';
import { isFilterBarBlock, ProductListHeader } from './ProductListHeader';
import type { ProductListTemplateProps } from './types';

export function ProductListTemplate(props: ProductListTemplateProps): ReactNode {
  const { filterAndCategoryOptions, pageBlocks, topMessage, scrollToTopProps } = props;
  // Whatever else styleGuideProps holds is spread onto StyleGuide first, so the props named there
  // win over it.
  const { styleGuideData, onPress, onStylePress, ...styleGuideStyles } = props.styleGuideProps;
  const Icon = useAtom('Icon');
  const ListItem = useMolecule('ListItem');
  const ScrollToTopButton = useMolecule('ScrollToTopButton');
  const Snackbar = useMolecule('Snackbar');
  const FilterBar = useOrganism('FilterBar');
  const StyleGuide = useOrganism('StyleGuide');
  const styles = useTemplateStyles('productListTemplateStylesCreator');

  // A list that its filters have emptied keeps the bar, so that they can be taken off again.
  const isNarrowed = filterAndCategoryOptions.some(isRemovable);
  // With filters visible, 0 products and one removable option still give a bar, while 0 products
  // and no removable option give false, which React draws as nothing. Hidden filters give false
  // whatever the list holds.
  const filterBar = props.isFiltersVisible && (props.products.length > 0 || isNarrowed) && (
    <FilterBar
      filterAndCategoryOptions={filterAndCategoryOptions}
      onOptionPress={props.toggleOption}
      onFilterButtonPress={props.onFilterButtonPress}
    />
  );

  return (
    <View style={styles.container}>
      {filterBar && !pageBlocks.some(isFilterBarBlock) && (
        <View style={styles.filterBar}>{filterBar}</View>
      )}
      {styleGuideData && (
        <StyleGuide
          {...styleGuideStyles}
          testID="style-guide"
          title={styleGuideData.title}
          selectedStyleTitle={styleGuideData.selectedStyleTitle}
          data={styleGuideData.styles}
          onLinkPress={onPress}
          onFilterPress={onStylePress}
        />
      )}
      {topMessage && (
        <View style={styles.warning}>
          <ListItem
            testID="warning-message"
            type="standard"
            title={topMessage.title}
            subtitle={topMessage.subtitle}
            renderLeftElement={topMessage.iconName && <Icon name={topMessage.iconName} />}
            withBottomDivider
          />
        </View>
      )}
      {/* Mounted anew for each first page, so that it starts at its top. */}
      {!props.isInitialLoading && (
        <ProductGrid
          {...props}
          header={
            <ProductListHeader
              pageBlocks={pageBlocks}
              blockHandlers={props.blockHandlers}
              productsCount={props.productsCount}
              filterBar={filterBar}
            />
          }
        />
      )}
      <ScrollToTopButton
        ref={scrollToTopProps.buttonRef}
        onPress={() => {
          // A drag of the grid cancels the tutorial; this press resets that state once the list is
          // sent back to its top, where the cards with a tutorial are.
          scrollToTopProps.scrollToTop();
          props.resetIsPLPTutorialCancelled();
        }}
      />
      <Snackbar testID="favorites-snack-bar" {...props.favoritesSnackBarProps} />
    </View>
  );
}
