/*
 * Loads the data behind the product information screen and builds the style sheet for its HTML
 * content. The first hook requests the details for the route's product, exposes them through the
 * entry's selectors and clears them when the screen closes. The second combines fonts, theme
 * colours and text direction into one CSS string.
 */
import { useCallback, useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';

import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { isSimpleProductType } from '@framework/features/catalogue/model/record';
import { useLocale } from '@framework/services/hooks';
import { useTheme } from '@framework/ui/theme/useTheme';

import * as selectors from '../model/infoSelectors';

export function useProductDetailInfoData() {
  const dispatch = useDispatch();
  const { productCode, productType, ...params } = useRouteParams('productDetailInfo');
  // A simple product has no variants, so any variant code in the route is ignored and an empty one
  // is sent.
  const productVariantCode = isSimpleProductType(productType) ? '' : params.productVariantCode;
  const { fetchProductDetailsInfoRequest: request, resetProductDetailsInfoData: reset } = useHook(
    'useProductDetailsActions',
  )();

  // Rebuilt only when the product or variant changes, because the effect below depends on it. It
  // is also returned, so the screen can use it to retry after an error.
  const getProductDetailsInfo = useCallback(
    () => void dispatch(request({ productCode, productVariantCode })),
    [dispatch, request, productCode, productVariantCode],
  );

  // The entry goes with its last reader, and a reset after that would create it again. So this effect stands
  // before the readers.
  useLayoutEffect(() => {
    // When the route moves to another product, the cleanup resets the old details before the new
    // request goes out, so the earlier description is not shown under the new product.
    getProductDetailsInfo();
    return () => void dispatch(reset());
  }, [dispatch, getProductDetailsInfo, reset]);

  const useEntry = useHook('useProductDetailsSelector');
  return {
    description: useEntry(selectors.selectProductDescription),
    attributes: useEntry(selectors.selectProductAttributes),
    articleNumber: useEntry(selectors.selectArticleNumber),
    isRefundable: useEntry(selectors.selectIsRefundable),
    isRefundVisible: useEntry(selectors.selectIsRefundVisible),
    isLoading: useRequestLoading(request).loading,
    errorTexts: useOnRequestError(request, '').errorTexts,
    getProductDetailsInfo,
  };
}

export function useProductDetilaInfoCssStyles(): string {
  const fontFaces = useHook('useBase64Fonts')();
  const { colors, fonts } = useTheme();
  const { isRTL } = useLocale();

  // The `*` selector sets the style on every element directly, so headings and tags with browser
  // defaults get the same 16px text too. Glyphs that the primary font lacks fall through to the
  // Arabic font next in the list.
  return `${fontFaces}
    * {
      font-family: "${fonts.PRIMARY_REGULAR}", "notosansarabic regular", sans-serif, Arial;
      font-size: 16px;
      font-weight: 400;
      line-height: 20px;
      color: ${colors.text.primary};
      direction: ${isRTL ? 'rtl' : 'ltr'};
    }`;
}
