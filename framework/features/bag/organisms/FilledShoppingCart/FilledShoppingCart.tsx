/*
 * Draws the lines of a bag that has something in it, in one of two ways. The grouped way flattens
 * the stock groups into rows of one scrolling list, with a header and a footer that get the same
 * props. The flat way lists plain data with neither. FilledShoppingCart chooses between them and
 * supplies the default test ID.
 */
import { memo, useMemo, useRef, type ReactNode } from 'react';
import { View } from 'react-native';

import { useUpdateEffect } from '@framework/core/hooks/useUpdateEffect';
import { useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import { AppearObserverProvider } from '@framework/features/analytics/shared/AppearObserverProvider';
import { ScrollList } from '@framework/platform/scroll/ScrollList';
import type { ScrollListHandle } from '@framework/platform/scroll/types';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { flattenSections, keyOfRow, type SectionRow } from '../../model/sections';
import type { CartItem, CartItemsGroups } from '../../model/types';
import { Footer } from './Footer';
import { Header } from './Header';
import { Line, LineDivider } from './Line';
import type { FilledShoppingCartProps } from './types';

interface Section {
  /**
   * False for gifts as well, as it only decides whether a line may show its promotion.
   */
  isInStock: boolean;
  /** A translation key. */
  title?: string;
  data: CartItem[];
}

/**
 * The order here is the order on screen. The first section has no title, so its lines start
 * directly under the header.
 */
const sectionsOf = (groups: CartItemsGroups): Section[] => [
  { isInStock: true, data: groups.inStockItems },
  {
    isInStock: false,
    title: 'shopping_cart.unavailableSectionHeader',
    data: groups.outOufStockItems,
  },
  { isInStock: false, title: 'shopping_cart.giftProducts', data: groups.freeGiftItems },
];

function GroupedLines(props: FilledShoppingCartProps): ReactNode {
  const { itemsGroups, isQuantityChangeMSGVisible, testID } = props;
  const { t } = useLocale();
  const styles = useOrganismStyles('filledShoppingCartStylesCreator');
  // Without groups the list is empty but the header and footer still show. The memo keeps the same
  // array until the groups change, so other prop changes do not flatten the sections again.
  const rows = useMemo(
    () => (itemsGroups ? flattenSections(sectionsOf(itemsGroups)) : []),
    [itemsGroups],
  );

  const list = useRef<ScrollListHandle>(null);
  // Runs on a change of the flag and scrolls only when it has turned on; when the notice goes away
  // the list stays where it is.
  useUpdateEffect(() => {
    // The notice is above the lines, and the quantities can change at a press on Checkout.
    if (isQuantityChangeMSGVisible) list.current?.scrollToOffset({ offset: 0, animated: true });
  }, [isQuantityChangeMSGVisible]);

  // The title belongs to the first row of a section, so an empty section shows none. A line draws
  // no divider at index 0, which is why the title brings its own, except when the groups are
  // marked as only out of stock. Promotions show for lines in stock, and not while an exclusive
  // coupon applies.
  const renderRow = ({ item: { section, item, index } }: { item: SectionRow<Section> }) => (
    <>
      {index === 0 && section.title && (
        <>
          {!itemsGroups?.isOnlyOutOfStockItems && <LineDivider />}
          <View style={styles.sectionTitle}>
            <Text role="heading" style={styles.sectionTitleText}>
              {t(section.title)}
            </Text>
          </View>
        </>
      )}
      <Line
        testID={testID}
        line={item}
        index={index}
        showsPromotion={section.isInStock && !props.hasExclusiveCoupon}
        isPriceLoading={item.freeGift && props.isPriceLoading}
        isSizeColorSelectorEnabled={props.isSizeColorSelectorEnabled}
        onCardPress={props.onCardPress}
        onQuantityPress={props.onQuantityPress}
        onColorAndSizePress={props.onColorAndSizePress}
        onMoveToFavouritesPress={props.onMoveToFavouritesPress}
        onDeletePress={props.onDeletePress}
        onPromotionPress={props.onPromotionPress}
      />
    </>
  );

  // The scroll props from the observer are spread first, so they cannot replace the list's own
  // props below. Header and Footer are passed as elements and not as inline components, so a new
  // render updates them in place and does not mount them afresh.
  return (
    <AppearObserverProvider>
      {(scrollProps) => (
        <ScrollList
          {...scrollProps}
          ref={list}
          testID={testID}
          style={styles.container}
          data={rows}
          keyExtractor={keyOfRow}
          renderItem={renderRow}
          ListHeaderComponent={<Header {...props} />}
          ListFooterComponent={<Footer {...props} />}
        />
      )}
    </AppearObserverProvider>
  );
}

function FlatLines({
  data = [],
  isReadOnly,
  testID,
  ...props
}: FilledShoppingCartProps): ReactNode {
  const List = useMolecule('List');
  const ProductCardCart = useOrganism('ProductCardCart');
  const ProductCardReadOnly = useOrganism('ProductCardReadOnly');
  // Both cards are looked up before the choice, because hooks must run in the same order on every
  // render. The type argument only fixes the product type and has no effect at run time.
  const Card = isReadOnly ? ProductCardReadOnly<CartItem> : ProductCardCart;

  return (
    <List
      testID={composeTestID(testID, 'list')}
      items={data}
      keyExtractor={(item) => keyOfRow({ item })}
      DividerComponent={LineDivider}
      showTopDivider={false}
      showBottomDivider={false}
      renderRow={(line) => (
        <Card
          testID={composeTestID(testID, 'productCardCart')}
          product={line}
          onCardPress={props.onCardPress}
          onQuantityPress={props.onQuantityPress}
          onColorAndSizePress={props.onColorAndSizePress}
          onAddToFavoritesPress={props.onMoveToFavouritesPress}
        />
      )}
    />
  );
}

export const FilledShoppingCart = memo(function FilledShoppingCart({
  testID = 'filledShoppingCart',
  ...props
}: FilledShoppingCartProps): ReactNode {
  // The two are different component types, so a change of isGroupingList mounts the list anew and
  // its scroll position is lost.
  const Lines = props.isGroupingList ? GroupedLines : FlatLines;
  return <Lines {...props} testID={testID} />;
});
