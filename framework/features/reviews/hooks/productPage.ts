/*
 * Connects a product's page with its reviews. A press on the reviews area leads either to the
 * write flow or to the list of reviews, depending on the review count, the page's pageAction and
 * whether the shopper has reviewed the product. The same press handler runs by itself when the
 * page was opened with the action to write a review, once the page's data has loaded.
 */
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook, type RootState } from '@framework/core/registry';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import {
  selectProductDetailsReviewData,
  selectTrueToSizeLabel,
} from '@framework/features/product-details/model/reviewSelectors';
import { selectProductDetailsCurrentProductCode } from '@framework/features/product-details/model/selectors';
import type { ProductDetailRouteParams } from '@framework/features/product-details/model/types';

import type { ProductToReview } from '../model/routes';
import { selectIsProductReviewSubmittedByTheUser } from '../model/selectors';

export function useProductDetailsReviewAnalytics() {
  const send = useSendAnalyticsEvent();
  const { sendWriteReviewEvent } = useHook('useWriteReviewEventHandler')();
  return {
    sendWriteReviewEvent,
    sendPdpReviewsEvent: (itemId: string) =>
      send({ name: 'e_pdp_reviews', data: { item_id: itemId } }),
  };
}

/**
 * The product as the route describes it, along with the action the page was opened with.
 */
type PageProduct = ProductToReview & Pick<ProductDetailRouteParams, 'pageAction'>;

export function useProductDetailsReview({ pageAction, productTitle, ...product }: PageProduct) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation<'productDetail'>();
  const useEntry = useHook('useProductDetailsSelector');
  const {
    fetchProductDetailsReviewsRequest: loadSummaries,
    fetchProductDetailsPageRequest: loadPage,
  } = useHook('useProductDetailsActions')();
  const { sendPDPGenericClickEvent } = useHook('useProductDetailsAnalytics')();
  const { sendPdpReviewsEvent, sendWriteReviewEvent } = useHook(
    'useProductDetailsReviewAnalytics',
  )();
  const { navigateToWriteReview } = useHook('useNavigateToWriteReview')();

  // This code comes from the page's own entry in the store and may be missing; the handlers below
  // do nothing with reviews until it is there. The isReviewed check uses the code passed in
  // instead.
  const productCode = useEntry(selectProductDetailsCurrentProductCode);
  const productReviewData = useEntry(selectProductDetailsReviewData);
  const trueToSizeLabel = useEntry(selectTrueToSizeLabel);
  const isReviewed = useSelector((state: RootState) =>
    selectIsProductReviewSubmittedByTheUser(state, product.productCode),
  );
  const isAskedToWrite = pageAction?.name === 'openWriteReview';

  const hasSummary = !!productReviewData;
  // Asks for the summary when the code is known and no review data is held, so calling it again
  // after the data has arrived costs no request.
  const getProductReviewsIfNeeded = useCallback(() => {
    if (productCode && !hasSummary) dispatch(loadSummaries({ productCodes: [productCode] }));
  }, [dispatch, loadSummaries, productCode, hasSummary]);

  const onProductReviewPress = useStaticCallback(() => {
    sendPDPGenericClickEvent('e_pdp_tap_reviews');
    if (!productCode) return;
    // With a count of 0 the press opens the write flow. With 12 reviews it opens the list, unless
    // the page was asked to write and the product is not yet reviewed. While the data is missing
    // the count is undefined, not 0, so that leads to the list as well.
    if (productReviewData?.totalReviewsCount === 0 || (isAskedToWrite && !isReviewed)) {
      sendWriteReviewEvent(productCode);
      // productCode comes after the spread so that the store's code replaces the one passed in.
      navigateToWriteReview({ ...product, productCode, productTitle });
    } else {
      sendPdpReviewsEvent(productCode);
      navigation.navigate('detailedProductReview', { ...product, productCode });
    }
  });

  useOnRequestSuccess(loadPage, () => {
    if (!isAskedToWrite) return;
    // A shopper who has gone to another tab must not be fetched back.
    if (navigation.isFocused()) onProductReviewPress();
    // Cleared even if the press was held back, otherwise the next load of the page would open the
    // write flow again.
    navigation.setParams({ pageAction: undefined });
  });

  return { productReviewData, trueToSizeLabel, getProductReviewsIfNeeded, onProductReviewPress };
}
