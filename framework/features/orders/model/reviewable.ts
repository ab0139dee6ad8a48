/*
 * Works out which products of completed orders the customer can still review. Both exports rest on
 * the same line filter, which drops gift cards, free gifts and products with a submitted review;
 * one gathers codes over a whole list, the other answers two questions about a single order.
 */
import type { ProductReviewState } from '@framework/features/reviews/model/reducer';
import type { OrderLine, OrderList, OrderRecord } from '@framework/services/api/orders.types';

import { isGiftCardOrderItem } from './orderItems';
import { getIsOrderCompleted } from './statuses';

export type ReviewState = Pick<
  ProductReviewState,
  'productsReviewsUserData' | 'productsAvailableForReview'
>;
type UserData = ReviewState['productsReviewsUserData'];

const isProductItemValidForWritingReview = (orderLine: OrderLine, userData: UserData) =>
  !isGiftCardOrderItem(orderLine) &&
  !orderLine.extension_attributes?.is_free_gift &&
  !userData[orderLine.ordered_product?.product_code ?? '']?.isSubmitted;

/**
 * The empty array makes flatMap drop a line without a product code. A product on two lines appears
 * twice.
 */
const getUnreviewedCodes = (order: OrderRecord, userData: UserData) =>
  (order.items ?? [])
    .filter((line) => isProductItemValidForWritingReview(line, userData))
    .flatMap((line) => line.ordered_product?.product_code ?? []);

export const getProductsCodesNotReviewedByCustomer = ({ orders }: OrderList, userData: UserData) =>
  orders
    .filter(({ status }) => getIsOrderCompleted(status))
    .flatMap((order) => getUnreviewedCodes(order, userData));

/**
 * While the list of reviewable codes is absent, hasProductsValidForReviews is false.
 */
export const prepareOrderProductReviewsData = (order: OrderRecord, reviews: ReviewState) => ({
  isSubmitReviewAvailable:
    getIsOrderCompleted(order.status) && !order.items?.every(isGiftCardOrderItem),
  hasProductsValidForReviews: getUnreviewedCodes(order, reviews.productsReviewsUserData).some(
    (code) => reviews.productsAvailableForReview?.includes(code),
  ),
});
