/*
 * Lets the shopper change the colour and size of a line in the bag. The choice is kept as indexes
 * into the product's colours and the sizes of the chosen colour, starting from the variant now in
 * the bag. Choosing a colour clears the size, so a size has to be picked again before the update
 * button is enabled. The update then reports the codes of the chosen variant through onPressAdd,
 * and the parent does the rest.
 */
import { memo, useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import {
  useAtom,
  useMolecule,
  useOrganism,
  useOrganismStyles,
  type Hooks,
} from '@framework/core/registry';
import type { ProductAttributeItem } from '@framework/features/catalogue/model/types';
import { getSizeTabsStyle } from '@framework/features/product-details/shared/sheetSizes';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { CartItemChoices } from '../model/choices';

export interface ColorSizeSelectorProps {
  data: CartItemChoices;
  onPressAdd: (productCode: string, productVariantCode: string) => void;
  onSizeGuidePress: () => void;
  /**
   * Receives the sizes of the current colour, the new index and the index before it, which is
   * undefined right after a change of colour.
   */
  onSizeChangeHandler: (sizes: ProductAttributeItem[], index: number, previous?: number) => void;
  onColorChangeHandler: (data: CartItemChoices, index: number, previous: number) => void;
  sizeSystemProps: ReturnType<Hooks['useProductSizeSystems']>;
  loading?: boolean;
  isItemsRounded?: boolean;
  testID?: string;
}

/**
 * Positions, not codes. The size index has a meaning just within the sizes of its colour.
 */
interface Choice {
  colour: number;
  /**
   * Undefined until a size is picked for a newly chosen colour.
   */
  size?: number;
}

/**
 * Finds the line's variant by its codes. With colours A, B, C and a line of B, the colour is 1.
 */
function findLineChoice({ styleRelatedProductsItems: colours, ...line }: CartItemChoices): Choice {
  // findIndex gives -1 when the code is not found, and Math.max turns that into the first colour.
  const colour = Math.max(
    0,
    colours.findIndex(({ productCode }) => productCode === line.currentProductCode),
  );
  // Undefined if the list of colours is empty. That case and a size that is not found (-1) both
  // end as 0 below, so the starting choice has a size index in any case.
  const size = colours[colour]?.sizeItems.findIndex(
    ({ productVariantCode }) => productVariantCode === line.currentProductVariantCode,
  );
  return { colour, size: Math.max(0, size ?? 0) };
}

/**
 * Holds the choice and derives the rest from it on each render. If data is replaced, the indexes
 * stay and are looked up in the new lists.
 */
function useChoice({ data, ...props }: ColorSizeSelectorProps) {
  // Fixed at the first render as the point of comparison. A different line therefore needs a newly
  // mounted component, or it would be compared with the old one.
  const [initial] = useState(() => findLineChoice(data));
  const [choice, setChoice] = useState(initial);

  const colour = data.styleRelatedProductsItems[choice.colour];
  const sizes = colour?.sizeItems ?? [];
  const size = choice.size === undefined ? undefined : sizes[choice.size];
  // Compares with the starting choice, not the last one. Starting from colour 1 and size 2, a
  // detour over colour 0 and back to size 2 of colour 1 counts as unchanged, and the button is
  // disabled again. The check for disabled === false also blocks a size that is not picked or does
  // not exist.
  const isChanged = choice.colour !== initial.colour || choice.size !== initial.size;

  return {
    choice,
    sizes,
    canUpdate: isChanged && size?.disabled === false,
    // Leaves size out on purpose: the old index could point to another size, or to none, in the
    // new colour's list. The same happens when the current colour is pressed again.
    chooseColour: (index: number) => {
      setChoice({ colour: index });
      props.onColorChangeHandler(data, index, choice.colour);
    },
    // An undefined index clears the size without reporting a change. In the handler calls here,
    // choice is still that of the current render, so it supplies the previous index even after
    // setChoice.
    chooseSize: (index?: number) => {
      if (index !== undefined) props.onSizeChangeHandler(sizes, index, choice.size);
      setChoice({ ...choice, size: index });
    },
    update: useStaticCallback(() => {
      // Does nothing unless both codes are present, so the parent does not get half a variant.
      if (colour?.productCode && size?.productVariantCode)
        props.onPressAdd(colour.productCode, size.productVariantCode);
    }),
  };
}

export const ShoppingCartItemBottomSheetColorSizeSelector = memo(function ColorSizeSelector(
  props: ColorSizeSelectorProps,
): ReactNode {
  // With no size systems the tabs are left out and the label passed to the size selector is
  // undefined.
  const { sizeSystemLabels, selectedSystemIndex, onSizeSystemSelect } = props.sizeSystemProps;
  const { t } = useLocale();
  const { spacing } = useTheme();
  const Button = useAtom('Button');
  const ProductAttributeSelector = useMolecule('ProductAttributeSelector');
  const TabCarousel = useMolecule('TabCarousel');
  const ProductSizeSelector = useOrganism('ProductSizeSelector');
  const styles = useOrganismStyles('shoppingCartItemBottomSheetColorSizeSelectorStyleCreator');
  const { choice, sizes, canUpdate, chooseColour, chooseSize, update } = useChoice(props);
  const id = (part: string) => composeTestID(props.testID, part);

  return (
    <View testID={props.testID} style={styles.container}>
      {sizeSystemLabels.length > 0 && (
        <View style={styles.tabs}>
          <TabCarousel
            testID={id('tabCarousel')}
            items={sizeSystemLabels}
            selectedTabIndex={selectedSystemIndex}
            onTabIndexChange={onSizeSystemSelect}
            tabStyle={getSizeTabsStyle(sizeSystemLabels.length, spacing.x3)}
          />
        </View>
      )}
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.choices}>
        <View style={styles.colourSelector}>
          <ProductAttributeSelector
            testID={id('productAttributeSelector')}
            items={props.data.styleRelatedProductsItems}
            activeItemIndex={choice.colour}
            onItemPress={chooseColour}
            hideLessThenTwoItems={false}
            isItemsRounded={props.isItemsRounded}
          />
        </View>
        <ProductSizeSelector
          // The selector remembers half of a two-part size, which another colour must not inherit.
          key={choice.colour}
          testID={id('productSizeSelector')}
          optionSet={sizes}
          sizeItemIndex={choice.size}
          onChange={chooseSize}
          onSizeGuidePress={props.onSizeGuidePress}
          selectedSizeSystemLabel={sizeSystemLabels[selectedSystemIndex]}
        />
      </ScrollView>
      <View style={styles.buttonRow}>
        <Button
          testID={id('button')}
          text={t('shopping_cart.updateInBag')}
          disabled={!canUpdate}
          loading={props.loading}
          onPress={update}
        />
      </View>
    </View>
  );
});
