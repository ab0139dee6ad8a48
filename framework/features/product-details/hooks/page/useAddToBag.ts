/*
 * Adds the product to the shopping cart and handles the outcome: analytics, snackbars, the size
 * sheet and the follow-up on the page. `addProductToCart` sends the request under this page's id,
 * and the callbacks of `useOwnRequest` then react to the result. Those callbacks also learn
 * whether the shopper has left or covered the page, which decides if a message appears on the page
 * or through the app-wide snackbar. Codes for the success event and the reward come from the
 * request, not from the current choice, which may have changed meanwhile.
 */
import { useSelector } from 'react-redux';

import { selectFeatureToggles } from '@framework/core/app/selectors';
import { hasErrorCode } from '@framework/core/errors/RequestError';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { addItemToShoppingCartRequest } from '@framework/features/bag/model/actions';
import { selectShoppingCartDynamicPromotions } from '@framework/features/bag/model/selectors';
import { isSimpleProductType } from '@framework/features/catalogue/model/record';
import { goToBag } from '@framework/features/deep-links/shared/goToBag';
import { useLocale } from '@framework/services/hooks';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';
import { confirmation, failure } from '@framework/ui/utils/notices';

import { analyticsCustomMessages } from '../../model/analyticsCustomMessages';
import {
  selectProductDetailsCurrentProductVariantCode,
  selectProductDetailsData,
} from '../../model/selectors';
import { useProductPageId } from '../../shared/useProductPageId';
import type { PageAnalytics } from './types';

interface Options {
  analytics: PageAnalytics;
  quantity: number;
  hasFreeGift: boolean;
  closeSizeSheet: () => void;
  /**
   * Called after a success that is shown on this page; it is skipped when the page was covered.
   */
  onAdded: (productVariantCode: string, productCode: string) => void;
}

/** The second line of the confirmation: a free gift, or another reward for the added product. */
function useRewardText(hasFreeGift: boolean) {
  const { t } = useLocale();
  const promotions = useSelector(selectShoppingCartDynamicPromotions);
  const toggles = useSelector(selectFeatureToggles);

  return (variantCode: string) => {
    // The free gift wins over a dynamic promotion, and it does not depend on the feature toggle.
    if (hasFreeGift) return t('freeGift.notificationText');
    if (!toggles?.isFeatureAddToBagDynamicPromoEnabled) return '';
    // Promotions are matched by variant code and only the first label is used. No promotions, no
    // match or no label all give an empty string, so the confirmation simply has no reward text.
    return promotions?.find(({ sku }) => sku === variantCode)?.labels?.[0]?.label ?? '';
  };
}

export function useAddToBag({
  analytics,
  quantity,
  hasFreeGift,
  closeSizeSheet,
  onAdded,
}: Options) {
  const { t } = useLocale();
  const { context } = useRouteParams('productDetail');
  const { sendProductAddToCartAlgoliaEvent } = useHook('useProductListAlgoliaAnalytics')();
  const useEntry = useHook('useProductDetailsSelector');
  const record = useEntry(selectProductDetailsData);
  const chosenVariant = useEntry(selectProductDetailsCurrentProductVariantCode);
  const rewardTextOf = useRewardText(hasFreeGift);
  // Success and failure have separate snackbars, so each outcome hides the other's before showing
  // its own. Otherwise an old error could stay beside a new confirmation.
  const positiveSnackBarProps = useSnackbar();
  const errorSnackBarProps = useSnackbar();

  // Spread into both the confirmation and the failure, so either message offers the way to the
  // bag.
  const viewBag = { actionName: t('products.viewBag'), onActionPress: goToBag };

  function report(error: ErrorTexts | null, productCode: string, variantCode: string) {
    if (!error) {
      analytics.sendAddToCartEvent(variantCode, productCode);
      if (chosenVariant) analytics.sendDYAddToCartEvent(chosenVariant);
      return;
    }
    const { text, originalError } = error;
    // The two specific events come in addition to the general error event at the end. An
    // out-of-stock failure therefore sends two events, and an unrecognised error sends one.
    if (hasErrorCode(originalError, 'ERROR_CART_ITEM_OUT_OF_STOCK'))
      analytics.sendTryToAddOutOfStockItemEvent(chosenVariant, text);
    if (hasErrorCode(originalError, 'ERROR_CART_ITEM_PURCHASE_LIMIT'))
      analytics.sendTryToAddPurchaseLimitItemEvent(chosenVariant, text);
    analytics.sendAddToCartErrorEvent(variantCode, text);
  }

  // The loading state is this page's own, as another page may be adding a product too.
  const pageId = useProductPageId();
  // Loading is read by entity id, and the request below is sent with the same `pageId`. If the two
  // differed, the button would never show its loading state.
  const { getLoadingStateByEntityId } = useRequestLoading(addItemToShoppingCartRequest);

  const { send } = useOwnRequest(addItemToShoppingCartRequest, {
    errorGroup: 'products.addToShoppingCart',
    // Reporting happens for every settled request, whether or not the shopper is still here. The
    // app-wide message is only for failures after she has left, as this page's snackbar can no
    // longer reach her.
    onSettled(error, isAway, sent) {
      report(error, sent.productCode, sent.productVariantCode);
      if (error && isAway) tellAnywhere(failure(error.text, viewBag));
    },
    onSuccess({ requestData: { productCode, productVariantCode } }, _id, wasCovered) {
      const message = confirmation(t('products.notificationText'), {
        description: rewardTextOf(productVariantCode),
        ...viewBag,
      });
      // The old error and the size sheet are cleared before the branch below, so a covered page is
      // already tidy when she sees it.
      errorSnackBarProps.hide(true);
      closeSizeSheet();
      // She is back from another screen, so the recommendations sheet, which holds the message, stays closed.
      if (wasCovered) return tellAnywhere(message);
      positiveSnackBarProps.show(message);
      onAdded(productVariantCode, productCode);
    },
    onError({ text }, _id, isTold) {
      closeSizeSheet();
      positiveSnackBarProps.hide(true);
      // `isTold` means the failure has already been announced, so showing it here as well would
      // repeat it.
      if (!isTold) errorSnackBarProps.show(failure(text, viewBag));
    },
  });

  const addProductToCart = useStaticCallback((productCode: string, productVariantCode: string) => {
    // Sent on the press, before the outcome is known, and only when the shopper came from search.
    if (context === 'searchFlow') sendProductAddToCartAlgoliaEvent(productCode);
    // Without the record the request cannot be built. The press is reported as an error with a
    // fixed message, and nothing is sent to the cart.
    if (!record) {
      const message = analyticsCustomMessages.pdpNoProductDetailsData;
      return analytics.sendAddToCartErrorEvent(productVariantCode, message);
    }
    // A simple product is described by its type alone, while any other carries its whole record
    // along with the variant code.
    const kind = isSimpleProductType(record.product_type)
      ? ({ type: 'simple' } as const)
      : { productDetailsData: record };
    send(
      { productCode, productVariantCode, ...kind, quantity, shouldUpdateCartData: true },
      { entityId: pageId },
    );
  });

  return {
    addProductToCart,
    addToCartLoading: getLoadingStateByEntityId(pageId),
    positiveSnackBarProps,
    errorSnackBarProps,
  };
}
