/*
 * Leads from an order to reviews of its products. The first hook opens the list for one order; the
 * second loads that order, keeps track of the ticked products and starts the review flow with
 * them. The ticks are local state while the products come from the store, so what is selected is
 * worked out anew on each render as the overlap of the two.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';

import { useBriefly } from '@framework/core/hooks/useBriefly';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { createProductAnalyticsMetadata } from '@framework/features/catalogue/model/record';
import { selectOrderProductsForReview } from '@framework/features/orders/model/selectors';
import { useOrderRequest } from '@framework/features/orders/shared/useOrderRequest';
import { useOrderSelector } from '@framework/features/orders/shared/useOrderSelector';

import { fetchCustomerProductReviewsRequest } from '../model/actions';
import { toFirstReviewStep, type ProductToReview } from '../model/routes';

type OrderedProduct = ReturnType<typeof selectOrderProductsForReview>[number];

/**
 * Both values travel on: orderId loads the order on the next screen, and orderNumber goes into
 * analytics and the review flow's route.
 */
export function useMyOrdersProductReviewsData() {
  const navigation = useAppNavigation();
  return {
    isWriteReviewDataLoading: useBriefly(
      useRequestLoading(fetchCustomerProductReviewsRequest).loading,
    ),
    onWriteReviewPress: useStaticCallback((orderId: string, orderNumber: string) =>
      navigation.navigate('myOrdersSubmitReviews', { orderId, orderNumber }),
    ),
  };
}

/** Two sizes of one product are two lines of the order, but take one review. */
function toProductsToReview(lines: OrderedProduct[]): ProductToReview[] {
  // Keeps the first line of each product code. For codes A, B, A the third line has index 2 but
  // indexOf gives 0, so it is dropped, and the review carries the name and image of the first.
  const codes = lines.map(({ currentProductCode }) => currentProductCode);
  return lines
    .filter((line, index) => codes.indexOf(line.currentProductCode) === index)
    .map((line) => ({
      productCode: line.currentProductCode,
      styleCode: line.styleCode,
      productTitle: line.name,
      productImageUrl: line.styleRelatedProductsItem?.swatchImage ?? '',
      analyticsMetadata: createProductAnalyticsMetadata(line.extension_attributes),
    }));
}

export function useMyOrdersSubmitReviewsData() {
  const navigation = useAppNavigation();
  const { orderId, orderNumber } = useRouteParams('myOrdersSubmitReviews');
  const { sendWriteReviewEvent } = useHook('useWriteReviewEventHandler')({ orderNumber });
  const products = useOrderSelector(selectOrderProductsForReview);
  const [selectedProductsIds, setSelectedIds] = useState<OrderedProduct['itemId'][]>([]);
  // A product leaves the list once it is reviewed, though its id is still ticked.
  const selected = products.filter(({ itemId }) => selectedProductsIds.includes(itemId));

  const isFocused = useIsFocused();
  // Closes the list if the shopper comes back to it after the last review.
  const isDone = selectedProductsIds.length > 0 && products.length === 0;
  // An empty list alone is not enough to leave, as it is also empty before the order has loaded;
  // something must have been ticked too. Waiting for focus keeps goBack from firing while the
  // review screens are still on top.
  useEffect(() => {
    if (isDone && isFocused) navigation.goBack();
  }, [isDone, isFocused, navigation]);

  const { load: loadOrderData, loading, errorTexts } = useOrderRequest(orderId);
  // Loads the order on mount and again whenever loadOrderData changes identity; the same function
  // is returned below so the screen can call it itself.
  useLayoutEffect(loadOrderData, [loadOrderData]);

  return {
    products,
    selectedProductsIds,
    loadOrderData,
    loading,
    errorTexts,
    isSubmitButtonDisabled: selected.length === 0,
    onProductPress: useStaticCallback(({ itemId }: OrderedProduct) =>
      setSelectedIds((ids) =>
        ids.includes(itemId) ? ids.filter((id) => id !== itemId) : [...ids, itemId],
      ),
    ),
    onSubmitPress: useStaticCallback(() => {
      // Built from selected, not from the raw ids, so products that have left the list are not
      // offered again. The event carries the first product's code, while the whole list goes to
      // the flow, which starts at index 0.
      const productsToReview = toProductsToReview(selected);
      sendWriteReviewEvent(productsToReview[0]?.productCode ?? '');
      navigation.navigate(
        'submitReview',
        toFirstReviewStep({
          productsToReview,
          currentReviewingProductIndex: 0,
          orderId,
          orderNumber,
        }),
      );
    }),
  };
}
