/*
 * Works out the stock state of the current choice and turns it into the props of the page's main
 * button. `useCurrentSize` treats simple products, which vary by related colour items, apart from
 * products with sizes. `useProductDetailsBottomBar` combines its result with the loading flags and
 * the favourites mode, then passes the props through `useProductButtonProps`. A press adds the
 * product, opens the size menu or toggles the favourite.
 */
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook } from '@framework/core/registry';
import { UIStockStatuses } from '@framework/features/catalogue/model/enums';
import { isSimpleProductType } from '@framework/features/catalogue/model/record';
import type {
  ProductAttributeItem,
  ProductDetailsModel,
} from '@framework/features/catalogue/model/types';
import { useLocale } from '@framework/services/hooks';
import type { ButtonProps } from '@framework/ui/atoms/buttons/Button';

interface SizeChoice {
  data: ProductDetailsModel | null;
  sizeItems?: ProductAttributeItem[];
  currentProductVariantCode?: string | null;
}

/**
 * `every` is true for an empty array, so without the length check a product whose sizes are not
 * loaded would count as sold out.
 */
const areAllDisabled = (items: ProductAttributeItem[]) =>
  items.length > 0 && items.every(({ disabled }) => disabled);

export function useCurrentSize({ data, sizeItems = [], currentProductVariantCode }: SizeChoice) {
  const currentActiveSize = currentProductVariantCode
    ? sizeItems.find((size) => size.productVariantCode === currentProductVariantCode)
    : undefined;

  // Also the path taken while there is no data. With no size chosen the current variant does not
  // count as out of stock, so the button stays usable and can open the menu. With sizes S disabled
  // and M enabled, choosing S gives true for the variant and false for all.
  if (!data || !isSimpleProductType(data.productType)) {
    return {
      currentActiveSize,
      isCurrentVariantOutOfStock: currentActiveSize?.disabled ?? false,
      allVariantsOutOfStock: areAllDisabled(sizeItems),
    };
  }

  const items = data.styleRelatedProductsItems;
  const item = items.find(({ productCode }) => productCode === data.currentProductCode);
  // The colour's own item decides if it has a `disabled` value, even false. The product's stock
  // status is only asked when the item is absent or does not say.
  const isSoldOut = item?.disabled ?? data.stockStatus !== UIStockStatuses.IN_STOCK;
  return {
    currentActiveSize,
    isCurrentVariantOutOfStock: isSoldOut,
    allVariantsOutOfStock: items.length ? areAllDisabled(items) : isSoldOut,
  };
}

interface BottomBarInput extends SizeChoice {
  /** Opened when there is still something to choose. */
  bottomMenu: { open: () => void };
  loading: boolean;
  addToCartLoading: boolean;
  bottomBarButtonType: Pick<ButtonProps, 'type'>;
  /** In a preview, or an early access for others, the shopper can only add the product to her favourites. */
  isFavouritesMode: boolean;
  addProductToCart: (productCode: string, productVariantCode: string) => void;
  toggleMainProductInFavorites: () => void;
}

export function useProductDetailsBottomBar(input: BottomBarInput): {
  primaryButtonProps: ButtonProps;
} {
  const { data, isFavouritesMode } = input;
  const { t } = useLocale();
  const size = useHook('useCurrentSize')(input);

  const add = useStaticCallback(() => {
    // A simple product has no size to choose, so its own code doubles as the variant code.
    const variantCode = isSimpleProductType(data?.productType)
      ? data?.currentProductCode
      : size.currentActiveSize?.productVariantCode;
    // Without data or a chosen size nothing can be added, so the press opens the menu instead.
    if (data && variantCode) input.addProductToCart(data.currentProductCode, variantCode);
    else input.bottomMenu.open();
  });

  // The order of the spreads matters: `bottomBarButtonType` comes last, so its `type` wins.
  // `loading` disables the button while the page loads, whereas `addToCartLoading` only sets the
  // button's own loading state.
  const primaryButtonProps = useHook('useProductButtonProps')(
    {
      ...(isFavouritesMode
        ? { text: t('products.addToFavourites'), onPress: input.toggleMainProductInFavorites }
        : { text: t('products.add'), onPress: add, icon: 'Bag' }),
      disabled: input.loading || size.isCurrentVariantOutOfStock || size.allVariantsOutOfStock,
      loading: input.addToCartLoading,
      ...input.bottomBarButtonType,
    },
    { isFavouritesMode },
  );

  return { primaryButtonProps };
}

/** The main button passes through here last, so that a brand can restyle it. */
export function useProductButtonProps(
  props: ButtonProps,
  _mode?: { isFavouritesMode?: boolean },
): ButtonProps {
  return props;
}
