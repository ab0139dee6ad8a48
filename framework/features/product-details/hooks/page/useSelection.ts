/*
 * Offers the page's handlers for choosing a colour or a size, each a store dispatch, an analytics
 * event or both. The handlers that change the selection are separate from those that only report a
 * press, so a press that should do both needs one of each.
 */
import { useDispatch } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook } from '@framework/core/registry';
import type { ProductAttributeItem } from '@framework/features/catalogue/model/types';

import type { PageAnalytics } from './types';

export function useSelection(analytics: PageAnalytics) {
  const dispatch = useDispatch();
  const actions = useHook('useProductDetailsActions')();

  const setProductVariantCode = useStaticCallback(
    (code: string) => void dispatch(actions.setProductDetailsPageProductVariantCode(code)),
  );

  return {
    setProductVariantCode,
    setProductCode: useStaticCallback((code: string) => {
      dispatch(actions.setProductDetailsPageProductCode(code));
      analytics.sendColorAttributeSelectEvent(code);
    }),
    setProductCodeWithVariantCode: useStaticCallback((code: string, variantCode: string) => {
      // Sets colour and variant together and, unlike setProductCode, sends no colour event.
      dispatch(actions.setProductDetailsPageProductCode(code));
      setProductVariantCode(variantCode);
    }),
    onStyleRelatedProductSelect: useStaticCallback((colour: ProductAttributeItem) => {
      // Reports a disabled colour only; the selection itself is not touched here.
      if (colour.disabled) analytics.sendCartButtonDisabledErrorEvent(colour.productCode);
    }),
    onSizeChange: useStaticCallback((size: ProductAttributeItem) => {
      // A disabled size sends two events: the error and then the ordinary size selection.
      if (size.disabled) analytics.sendCartButtonDisabledErrorEvent(size.productVariantCode);
      analytics.sendSizeAttributeSelectEvent(size);
    }),
  };
}
