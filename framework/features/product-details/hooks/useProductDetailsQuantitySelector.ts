/*
 * Keeps the quantity picked for the product on show and builds the picker's data from it and the
 * limits in `variantQuantity`. The quantity is local state, stored beside the code of its product,
 * while the variant of a sizeless product goes to the store through an effect. Pressing an item
 * saves the quantity and closes the bottom menu.
 */
import { useEffect, useMemo, useState } from 'react';
import { useDispatch } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook } from '@framework/core/registry';
import type { ProductDetailsModel } from '@framework/features/catalogue/model/types';
import { useBottomMenu } from '@framework/ui/hooks/useBottomMenu';

import { createQuantityPickerData } from '../model/quantities';
import { selectProductDetailsCurrentProductVariantCode } from '../model/selectors';
import { isSizeless } from '../model/sizeChoice';

/** Selects the variant of a product that has no sizes to choose from, only "NO SIZE". */
function useOnlySize(product: ProductDetailsModel | null) {
  const dispatch = useDispatch();
  const actions = useHook('useProductDetailsActions')();
  const chosen = useHook('useProductDetailsSelector')(
    selectProductDetailsCurrentProductVariantCode,
  );
  const code = product && isSizeless(product) && product.sizeItems[0]?.productVariantCode;

  useEffect(() => {
    // A variant that is already chosen stays. Because `chosen` is a dependency, clearing it in the
    // store makes this run again and select the variant anew.
    if (code && !chosen) dispatch(actions.setProductDetailsPageProductVariantCode(code));
  }, [code, chosen, actions, dispatch]);
}

export function useProductDetailsQuantitySelector(product: ProductDetailsModel | null) {
  const bottomMenuProps = useBottomMenu();
  useOnlySize(product);
  const productCode = product?.currentProductCode;
  const [choice, setChoice] = useState({ productCode, quantity: 1 });
  // Setting state while rendering makes React render again before it shows anything: going from a
  // product with quantity 3 to another one gives 1, with no frame that still says 3.
  if (choice.productCode !== productCode) setChoice({ productCode, quantity: 1 });

  const currentQuantity = choice.quantity;
  const { max: maxQuantity, available: availableQuantity } = product?.variantQuantity ?? {};
  const data = useMemo(
    () => createQuantityPickerData({ currentQuantity, maxQuantity, availableQuantity }),
    [currentQuantity, maxQuantity, availableQuantity],
  );

  const onItemPress = useStaticCallback((quantity: number) => {
    setChoice({ productCode, quantity });
    bottomMenuProps.close();
  });

  return {
    bottomMenuProps,
    onItemPress,
    data,
    currentQuantity,
    selectedQuantity: currentQuantity,
    displayBody: !!product,
    isQuantitySelectorEnabled: !!product && isSizeless(product),
  };
}
