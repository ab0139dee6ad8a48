/*
 * Sends the analytics of the product preview, a menu that shows a product without leaving the
 * current page. The opener keeps the pressed product in a ref and reports the menu's opening and
 * closing; an effect then sends one view event per opening, as soon as the store holds the pressed
 * product. List attributes saved at the press are read back from the store for the add to cart
 * event, and saved again for the cart.
 */
import { useEffect, useRef, useState, type RefObject } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook, type RootState } from '@framework/core/registry';
import { saveItemListAttributesForProduct } from '@framework/features/analytics/model/actions';
import { getItemListAttributesForRecommendationProduct } from '@framework/features/analytics/model/listNames';
import { preparePdpSnapchatEventData } from '@framework/features/analytics/model/payloads/product';
import {
  selectAnalyticsCurrency,
  selectAnalyticsLocale,
  selectItemListAttributesForProduct,
} from '@framework/features/analytics/model/selectors';
import { useAnalyticsPageData } from '@framework/features/analytics/shared/useAnalyticsPageData';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import { findSizeItem } from '@framework/features/favourites/model/products';

import * as selectors from '../model/previewSelectors';

/**
 * What the opener recorded about the press, which is compared with the product in the store.
 */
export interface PreviewedProduct {
  productCode: string;
  styleCode?: string;
  /** The translation key of the carousel that the press came from. */
  analyticsBannerName: string;
}

export function useProductPreviewOnlineReturnsAnalytics(): {
  returnEligibilityEventProp: { returneligibility?: boolean };
} {
  const returneligibility = useSelector(selectors.selectIsPreviewProductReturnable);
  const isKnown = useSelector(selectors.selectIsPreviewProductReturnDataAvailable);
  // While the return data is unknown the key is left out, so false means not returnable and is not
  // confused with unknown.
  return { returnEligibilityEventProp: isKnown ? { returneligibility } : {} };
}

export function useProductPreviewLogicAnalytics({
  selectedProductData,
}: {
  selectedProductData: RefObject<PreviewedProduct | null>;
}) {
  const dispatch = useDispatch();
  const send = useSendAnalyticsEvent();
  const getPageData = useAnalyticsPageData();
  const currency = useSelector(selectAnalyticsCurrency);
  const locale = useSelector(selectAnalyticsLocale);
  const product = useSelector(selectors.selectProductPreviewProductData);
  const variantCode = useSelector(selectors.selectProductPreviewVariantCode) ?? undefined;
  const record = useSelector(selectors.selectProductPreviewRawProductData);
  // Reads the 'pdp' context, the same one that saveAnalyticsItemListAttributes writes to, under
  // the code of the loaded record.
  const storedAttributes = useSelector((state: RootState) =>
    selectItemListAttributesForProduct(state, record?.product_code ?? '', 'pdp'),
  );
  const { returnEligibilityEventProp } = useHook('useProductPreviewOnlineReturnsAnalytics')();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  // A ref, because marking the event as sent must not cause a render.
  const isViewSent = useRef(false);

  const listOf = (bannerName?: string) =>
    getItemListAttributesForRecommendationProduct({ ...locale, bannerName });

  const sendViewItemEvent = useStaticCallback(() => {
    if (!product) return;
    // The view event builds its list from the pressed banner directly and does not rely on the
    // stored attributes.
    const listAttributes = listOf(selectedProductData.current?.analyticsBannerName);
    const data = preparePdpSnapchatEventData({ product, variantCode, currency, listAttributes });
    send({
      name: 'view_item',
      data: { ...data, pageData: getPageData(), ...returnEligibilityEventProp },
    });
  });

  const shownCode = product?.currentProductCode;
  // The store may still hold the product of an earlier preview. If B is pressed while A is stored,
  // the codes differ and nothing is sent; when B arrives, shownCode changes, the effect runs again
  // and the event goes out once. A later change of colour finds isViewSent set. Changing the ref
  // runs no effect, so the pressed product must be recorded before the menu opens.
  useEffect(() => {
    const isOpenedProduct = shownCode && shownCode === selectedProductData.current?.productCode;
    if (!isMenuOpen || isViewSent.current || !isOpenedProduct) return;
    isViewSent.current = true;
    sendViewItemEvent();
  }, [isMenuOpen, shownCode, selectedProductData, sendViewItemEvent]);

  return {
    saveAnalyticsItemListAttributes: (productCode: string, bannerName: string) => {
      const listAttributes = listOf(bannerName);
      dispatch(saveItemListAttributesForProduct({ productCode, listAttributes, context: 'pdp' }));
    },
    sendAddToCartEvent: () => {
      // Without a chosen variant there is nothing to report as added.
      if (!product || !variantCode) return;
      const added = { variantCode, listAttributes: storedAttributes };
      send({
        name: 'add_to_cart',
        data: {
          ...preparePdpSnapchatEventData({ product, currency, ...added }),
          pageData: getPageData(),
          itemSizeNames: [findSizeItem(product, variantCode)?.attribute_name],
        },
      });
      const productCode = product.currentProductCode;
      // Keeps the list and the variant under the cart context, so that later cart events can be
      // credited to the same list.
      dispatch(saveItemListAttributesForProduct({ productCode, ...added, context: 'cart' }));
    },
    onMenuOpen: () => setIsMenuOpen(true),
    onMenuClose: () => {
      setIsMenuOpen(false);
      // Opening the same product again counts as a new view.
      isViewSent.current = false;
    },
  };
}
