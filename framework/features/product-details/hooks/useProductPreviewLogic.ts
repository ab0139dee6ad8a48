/*
 * Runs the product preview sheet: opening it for a product, loading its data, choosing style and
 * variant, adding to the bag and moving on to the full product page. The loaded product and the
 * choices live in the store, while two refs hold what was asked for and whether the sheet has
 * begun to close. Opening fills the ref, resets the store, requests the data and then raises the
 * sheet. The result of adding to the bag is shown in the sheet or on the page beneath it,
 * depending on the second ref.
 */
import { useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { getTranslationForEnglish } from '@framework/features/analytics/model/englishNames';
import { AnalyticsFixedCategoryNames } from '@framework/features/analytics/model/listNames';
import { addItemToShoppingCartRequest } from '@framework/features/bag/model/actions';
import { isSimpleProductType } from '@framework/features/catalogue/model/record';
import { useLocale } from '@framework/services/hooks';
import { useBottomMenu } from '@framework/ui/hooks/useBottomMenu';
import { useSnackbar, type SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';
import { confirmation, failure } from '@framework/ui/utils/notices';

import * as actions from '../model/preview';
import * as selectors from '../model/previewSelectors';
import type { PreviewedProduct } from './previewAnalytics';

export type ProductPreviewLogic = ReturnType<typeof useProductPreviewLogic>;

/**
 * `showOnPage` is a function and not a value because it has to be asked when the request fails:
 * the shopper may have closed the sheet after pressing the button. Null means that the sheet is
 * still up and shows the failure in its own snackbar.
 */
function usePreviewAddToBag(
  onAdded: () => void,
  showOnPage: () => SnackbarController['show'] | null,
) {
  const record = useSelector(selectors.selectProductPreviewRawProductData);
  const productCode = useSelector(selectors.selectProductPreviewCurrentProductCode);
  const variantCode = useSelector(selectors.selectProductPreviewVariantCode);
  const isLockedForPurchase = useSelector(selectors.selectIsPreviewProductLocked);
  const earlyAccessText = useSelector(selectors.selectPreviewProductEarlyAccessText);
  const errorSnackBarProps = useSnackbar();

  const add = useOwnRequest(addItemToShoppingCartRequest, {
    errorGroup: 'products.addToShoppingCart',
    onSettled: tellIfAway(),
    onSuccess: onAdded,
    onError({ text }, _id, isTold) {
      // A failure that arrives with `isTold` set is not shown a second time here.
      if (!isTold) (showOnPage() ?? errorSnackBarProps.show)(failure(text));
    },
  });

  const onAddToCartPress = useStaticCallback(() => {
    // Without a loaded record or a product code there is nothing to send, and a locked product is
    // refused here too, whatever state the button is in.
    if (!record || !productCode || isLockedForPurchase) return;
    const line = { productCode, productDetailsData: record, shouldUpdateCartData: true };
    // A simple product has no variant to choose, so its own code stands in as the variant code.
    // Other types need a chosen variant, and without one the press does nothing.
    if (isSimpleProductType(record.product_type)) {
      add.send({ ...line, productVariantCode: productCode, type: 'simple' });
    } else if (variantCode) {
      add.send({ ...line, productVariantCode: variantCode });
    }
  });

  return {
    currentProductCode: productCode,
    currentProductVariantCode: variantCode,
    isLockedForPurchase,
    earlyAccessText,
    isAddingToCartInProgress: add.loading,
    onAddToCartPress,
    errorSnackBarProps,
  };
}

export function useProductPreviewLogic({
  snackBarProps,
}: {
  snackBarProps: Pick<SnackbarController, 'show'>;
}) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { t } = useLocale();
  // The preview asks for a forced cart update on every route but the cart's own.
  const shouldForceCartDataUpdate = useRoute().name !== 'shoppingCart';
  const productData = useSelector(selectors.selectProductPreviewProductData);
  // Shared with the analytics hook. Being a ref, it can be read straight after it is written, with
  // no render in between, which `load` depends on.
  const selectedProductData = useRef<PreviewedProduct>(null);

  const analytics = useHook('useProductPreviewLogicAnalytics')({ selectedProductData });
  const isClosed = useRef(false);
  const menuProps = useBottomMenu({
    onOpenEnd: analytics.onMenuOpen,
    onCloseStart() {
      // Set when the closing starts and not when it ends, so a failure during the closing
      // animation already goes to the page.
      isClosed.current = true;
      analytics.onMenuClose();
    },
    onUnmount: analytics.onMenuClose,
  });

  const addToBag = usePreviewAddToBag(
    () => {
      // The sheet closes first and the confirmation goes to the page's snackbar, because one
      // inside the sheet would leave with it.
      menuProps.close();
      analytics.sendAddToCartEvent();
      snackBarProps.show(confirmation(t('productPreview.addToCartSuccessTitle')));
    },
    () => (isClosed.current ? snackBarProps.show : null),
  );

  // Also the retry: it asks again for the product in the ref, and does nothing before a first
  // product was opened.
  function load() {
    if (!selectedProductData.current) return;
    const { productCode: sku, styleCode } = selectedProductData.current;
    dispatch(actions.fetchProductPreviewDataRequest({ sku, styleCode, shouldForceCartDataUpdate }));
  }

  const onOpenProductPreviewPress = useStaticCallback(
    (
      { productCode, styleCode }: Omit<PreviewedProduct, 'analyticsBannerName'>,
      options?: { bannerName?: string },
    ) => {
      const analyticsBannerName = options?.bannerName ?? '';
      // The same hook serves one product after another, so the flag left by the last closing has
      // to be cleared, or failures would go to the page behind an open sheet.
      isClosed.current = false;
      // Must come before `load`, which takes the codes from here.
      selectedProductData.current = { productCode, styleCode, analyticsBannerName };
      analytics.saveAnalyticsItemListAttributes(productCode, analyticsBannerName);
      dispatch(actions.resetProductPreviewData());
      load();
      // A frame later, so that the sheet rises at its loading height and not at the last product's.
      requestAnimationFrame(menuProps.open);
    },
  );

  const onMoreDetailsPress = useStaticCallback(() => {
    if (!productData) return;
    // The name of the banner that led here becomes the category. If that gives an empty text, `||`
    // falls back to the recommendations category, which `??` would not do.
    const banner = getTranslationForEnglish(selectedProductData.current?.analyticsBannerName);
    navigation.navigate('productDetail', {
      sku: productData.currentProductCode,
      styleCode: productData.styleCode,
      name: productData.external_attributes?.tag_manager_attributes?.name,
      category: banner || AnalyticsFixedCategoryNames.Recommendations,
      product: productData,
    });
  });

  // Some hooks are called inside this object, so an early return above it would change their order
  // between renders.
  return {
    ...addToBag,
    productData,
    menuProps,
    isLoading: useRequestLoading(actions.fetchProductPreviewDataRequest).loading,
    error: useOnRequestError(actions.fetchProductPreviewDataRequest, '').errorTexts,
    onOpenProductPreviewPress,
    onMoreDetailsPress,
    onTryAgainPress: load,
    onPromotionPress: useHook('usePromotionNavigation')(),
    onSizeGuidePress: () => navigation.navigate('sizeGuide'),
    onStyleChange: (productCode: string) =>
      void dispatch(actions.setProductPreviewCurrentProductCode(productCode)),
    onVariantChange: (variantCode: string) =>
      void dispatch(actions.setProductPreviewCurrentVariantCode(variantCode)),
  };
}
