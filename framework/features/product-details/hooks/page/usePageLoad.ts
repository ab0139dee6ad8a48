/*
 * Requests the product page's data and reacts to the answer. A layout effect calls fetchData,
 * which starts the performance measure and dispatches the page request. On success the view events
 * go out, the promotions request follows with the loaded record, and the opener's preferred colour
 * and size are selected. A failed request cancels the measure that belongs to it. The same
 * fetchData is returned so that a caller can repeat the load, and a repeat for the same product
 * code skips the preferred colour and the saved size.
 */
import { useCallback, useLayoutEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useIsFirstRender } from '@framework/core/hooks/useIsFirstRender';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectIsAuthorized, selectIsGuest } from '@framework/core/user/selectors';
import { UIStockStatuses } from '@framework/features/catalogue/model/enums';
import {
  findProductVariantByAttributes,
  getStyleRelatedProduct,
  isSimpleProductType,
} from '@framework/features/catalogue/model/record';
import { getVariantInStock } from '@framework/features/catalogue/model/sizes';
import type { ProductDetailsModel } from '@framework/features/catalogue/model/types';
import type { ProductRecord } from '@framework/services/api/catalogue.types';

import type { PageAnalytics, PageRequest } from './types';

/** Selects what the opener of the page asked for: a preferred colour, and the shopper's saved size in it. */
function usePreselection({
  productCode,
  preferredColors,
  predefinedProductVariantAttributes,
}: PageRequest) {
  const dispatch = useDispatch();
  // The product code of the last handled load: after an answer for A, another answer for A is a
  // reload, while a request changed to B is preselected afresh.
  const loaded = useRef('');
  const {
    setProductDetailsPageProductCode: setColour,
    setProductDetailsPageProductVariantCode: setVariant,
  } = useHook('useProductDetailsActions')();

  return (product: ProductDetailsModel, record: ProductRecord) => {
    // A reload, such as after signing in, keeps what the shopper has chosen since.
    const isReload = loaded.current === productCode;
    loaded.current = productCode;
    const preferred = product.styleRelatedProductsItems.find(
      ({ attribute_name }) => !isReload && preferredColors?.includes(attribute_name),
    );
    // Without a match, as on every reload, this is the colour the product already shows, and a
    // product that is not simple then gets no colour dispatch.
    const colour = preferred?.productCode || product.currentProductCode;
    const isSimple = isSimpleProductType(product.productType);
    if (isSimple || colour !== product.currentProductCode) dispatch(setColour(colour));
    // A simple product takes its style code as the variant code, on reloads too.
    if (isSimple) dispatch(setVariant(product.styleCode));

    if (isReload || !predefinedProductVariantAttributes) return;
    // The saved size is looked up among the variants of the chosen colour, which may differ from
    // the colour the record opened with.
    const { variants } = getStyleRelatedProduct(record, colour);
    const variant = findProductVariantByAttributes(variants, predefinedProductVariantAttributes);
    if (variant) dispatch(setVariant(getVariantInStock(variant, variants).product_code));
  };
}

export function usePageLoad(
  request: PageRequest,
  product: ProductDetailsModel | null,
  analytics: PageAnalytics,
) {
  const { productCode: sku, styleCode, productPageUrl } = request;
  const dispatch = useDispatch();
  const {
    fetchProductDetailsPageRequest: loadPage,
    fetchProductPromotionsRequest: loadPromotions,
  } = useHook('useProductDetailsActions')();
  const measure = useHook('useProductDetailsPerformanceMeasure')();
  const { startPageLoadMeasure, finishPageFirstLoadMeasure } = measure;
  const preselect = usePreselection(request);
  const isAuthorized = useSelector(selectIsAuthorized);
  const isGuest = useSelector(selectIsGuest);

  useOnRequestSuccess(loadPage, ({ data: record }) => {
    if (!product) return;
    analytics.sendViewItemEvent();
    // Only the first size is checked, and an empty size list sends nothing.
    if (product.sizeItems[0]?.disabled)
      analytics.sendCartButtonDisabledErrorEvent(record.product_code);
    dispatch(loadPromotions({ sku: record.product_code, data: record }));
    if (product.stockStatus !== UIStockStatuses.IN_STOCK) analytics.sendViewOutOfStockItemEvent();
    preselect(product, record);
  });
  const { errorTexts } = useOnRequestError(loadPage, '', measure.cancelPageLoadMeasure, false);
  useOnRequestSuccess(loadPromotions, measure.finishPagePromotionsLoadMeasure);
  useOnRequestError(loadPromotions, '', measure.cancelPagePromotionsLoadMeasure, false);

  // The measure starts before the dispatch so that it covers the whole request. A new sku, style
  // code or page URL gives this callback a new identity, which makes the layout effect below load
  // again.
  const fetchData = useCallback(() => {
    startPageLoadMeasure();
    dispatch(loadPage({ sku, styleCode, productPageUrl }));
  }, [dispatch, loadPage, startPageLoadMeasure, sku, styleCode, productPageUrl]);

  // Signing in or out changes the shopper's bag and delivery address, so the page loads again.
  useLayoutEffect(fetchData, [fetchData, isAuthorized, isGuest]);

  const isFirstRender = useIsFirstRender();
  // The request is dispatched only after the first render, so its state cannot report this load
  // yet. Counting that render as loading avoids a brief idle page.
  const loading = useRequestLoading(loadPage).loading || isFirstRender;
  return { loading, errorTexts, fetchData, finishPageFirstLoadMeasure };
}
