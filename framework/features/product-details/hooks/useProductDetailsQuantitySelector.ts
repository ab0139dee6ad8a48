import { useEffect, useMemo, useState } from 'react';
import { useDispatch } from 'react-redux';

import { PRODUCT_SIZE_NO_SIZE_VALUES } from '@framework/core/constants/catalogue';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook } from '@framework/core/registry';
import { isSimpleProductType } from '@framework/features/catalogue/model/record';
import type { ProductDetailsModel } from '@framework/features/catalogue/model/types';
import { useBottomMenu } from '@framework/ui/hooks/useBottomMenu';

import { createQuantityPickerData } from '../model/quantities';
import { selectProductDetailsCurrentProductVariantCode } from '../model/selectors';

/** There is no size to choose, so the variant behind "NO SIZE" is made current for her. */
function useOnlySize(product: ProductDetailsModel | null) {
  const dispatch = useDispatch();
  const actions = useHook('useProductDetailsActions')();
  const chosen = useHook('useProductDetailsSelector')(
    selectProductDetailsCurrentProductVariantCode,
  );
  const size = product?.sizeItems[0];
  const hasNoSize = !!size && PRODUCT_SIZE_NO_SIZE_VALUES.includes(size.value);
  const code = hasNoSize && size.productVariantCode;

  useEffect(() => {
    if (code && !chosen) dispatch(actions.setProductDetailsPageProductVariantCode(code));
  }, [code, chosen, actions, dispatch]);

  return hasNoSize;
}

export function useProductDetailsQuantitySelector(product: ProductDetailsModel | null) {
  const bottomMenuProps = useBottomMenu();
  const hasNoSize = useOnlySize(product);
  const productCode = product?.currentProductCode;
  const [choice, setChoice] = useState({ productCode, quantity: 1 });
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
    isQuantitySelectorEnabled: hasNoSize || isSimpleProductType(product?.productType),
  };
}
