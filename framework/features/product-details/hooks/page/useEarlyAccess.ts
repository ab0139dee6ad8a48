/*
 * Derives from the preview state, the pre-access state and the shopper's eligibility which mode
 * the page is in, and requests the product chips for that mode. The page uses the result to decide
 * between selling the product and only offering it as a favourite.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

import { useHook } from '@framework/core/registry';
import { getPreviewPreaccessType } from '@framework/features/catalogue/model/earlyAccess';

import * as selectors from '../../model/earlyAccessSelectors';

/** Whether the product is on sale to the shopper yet. Loads the chips, which depend on that. */
export function useEarlyAccess(productCode: string) {
  const dispatch = useDispatch();
  const useEntry = useHook('useProductDetailsSelector');
  const { fetchProductChipsRequest } = useHook('useProductDetailsActions')();
  const isPreview = useEntry(selectors.selectIsPdpPreviewMode);
  const isPreAccess = useEntry(selectors.selectIsPdpPreaccessMode);
  const isEligible = useEntry(selectors.selectIsUserEligibleForPreaccess);

  // Preview takes precedence, so both flags are never true together. In pre-access an eligible
  // shopper gets the pre-access type and can buy. One who is not eligible gets neither flag, yet
  // `isFavouritesMode` is true for her.
  const previewPreAccessType = getPreviewPreaccessType({
    isPreviewModeEnable: isPreview,
    isPreaccessModeEnable: !isPreview && isPreAccess && isEligible,
  });
  // A change of eligibility, for example, can change the access type, and the chips are then
  // requested again.
  useEffect(() => {
    dispatch(fetchProductChipsRequest({ product_code: productCode, previewPreAccessType }));
  }, [dispatch, fetchProductChipsRequest, productCode, previewPreAccessType]);

  return {
    isPreviewDisplayMode: isPreview,
    isFavouritesMode: isPreview || (isPreAccess && !isEligible),
    pdpPreviewPreAccessModeText: useEntry(selectors.selectPdpPreaccessPreviewModeText),
  };
}
