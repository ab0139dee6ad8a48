/*
 * Derives what the return screens need from the store, with the order id as second argument where
 * one order is concerned. Plain selectors pick parts of the state, and createSelector feeds them
 * to the prepare functions of the neighbouring model files. The functions at the end answer yes or
 * no, and the answer for the online button rests on the other two together with the order's return
 * data.
 */
import {
  selectOnlineReturnsConfig,
  selectSupportedOnlineReturnPaymentMethods,
} from '@framework/core/app/selectors';
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import { selectLanguageOrDefault } from '@framework/core/user/selectors';
import { selectAnalyticsFirstTimeTransactionValue } from '@framework/features/analytics/model/selectors';
import { isPaidByPointsAlone } from '@framework/features/orders/model/payment';
import {
  selectCurrentOrderData,
  selectOrderData,
} from '@framework/features/orders/model/selectors';
import type { OrderId } from '@framework/services/api/orders.types';

import { prepareReturnProducts } from './promotions';
import { prepareOrderReturnData } from './returnData';
import { prepareLastReturnProducts, prepareOnlineReturnsDetailsData } from './returnedItems';
import { prepareSelectedReturnItemsPreview, prepareSelectReturnSummaryConfig } from './summary';

export const selectSelectedReturnItems = ({ orders }: RootState) =>
  orders.returns.selectedReturnItems;
export const selectReturnReasons = ({ orders }: RootState) => orders.returns.config.return_reasons;
export const selectReturnResolution = ({ orders }: RootState) => orders.returns.config.resolutions;

/**
 * Selectors that describe existing returns take this full list, because a return line is matched
 * to its product by id and would vanish if the product were left out.
 */
const selectProducts = (state: RootState, id: OrderId) =>
  selectCurrentOrderData(state, id).products;
/**
 * Selectors that work out what can still be returned start from this list instead.
 */
const selectHeldProducts = (state: RootState, id: OrderId) =>
  selectCurrentOrderData(state, id).productsWithoutReturnItems;

/**
 * The results arrive as arguments in the order of this list, so it has to match the parameters of
 * the prepare function.
 */
export const selectCurrentOrderReturnData = createSelector(
  [selectOrderData, selectHeldProducts, selectLanguageOrDefault],
  prepareOrderReturnData,
);

export const selectReturnProducts = createSelector([selectHeldProducts], prepareReturnProducts);

export const selectLastReturnProducts = createSelector(
  [selectOrderData, selectProducts, selectReturnReasons],
  prepareLastReturnProducts,
);

/**
 * An order without returns may hold null or undefined here; the prepare function turns both into
 * an empty list.
 */
export const selectOnlineReturnsDetailsData = createSelector(
  [selectProducts, selectOrderData],
  (products, order) => prepareOnlineReturnsDetailsData(products, order.order_return),
);

export const selectReturnSummaryConfig = createSelector(
  [selectCurrentOrderData, selectOnlineReturnsConfig],
  prepareSelectReturnSummaryConfig,
);

export const selectSelectedReturnItemsPreview = createSelector(
  [selectSelectedReturnItems],
  prepareSelectedReturnItemsPreview,
);

export const selectReturnEventOrder = createSelector(
  [selectOrderData, selectCurrentOrderData, selectAnalyticsFirstTimeTransactionValue],
  (order, transformedOrder, first_time_transaction) => ({
    order,
    transformedOrder,
    first_time_transaction,
  }),
);

/**
 * Either of these two delivery methods is enough to switch the online button off.
 */
export function selectIsReturnDeliveryMethodNotificationShown(state: RootState, id: OrderId) {
  const { deliveryMethod } = selectCurrentOrderData(state, id);
  return deliveryMethod === 'ship_to_store' || deliveryMethod === 'pudo_pickup';
}

/**
 * True means that the payment rules out an online return. Points alone do so at once; otherwise
 * each type used must be among the active methods, whatever its case. With types 'visa' and
 * 'tabby' and only Visa active, 'tabby' is not found and the result is true.
 */
export function selectIsReturnPaymentMethodNotificationShown(state: RootState, id: OrderId) {
  const types = selectCurrentOrderData(state, id).paymentData.paymentMethod.type;
  if (isPaidByPointsAlone(types)) return true;
  const refundable = selectSupportedOnlineReturnPaymentMethods(state)
    .filter((method) => method.is_active)
    .map(({ name }) => name?.toLowerCase());
  return !types.every((type) => refundable.includes(type.toLowerCase()));
}

/**
 * All four conditions must hold, so a return under way blocks the button even if the payment and
 * delivery methods would allow it.
 */
export function selectIsOnlineReturnButtonEnabled(state: RootState, id: OrderId) {
  const { isReturnEligible, isReturnInitiated } = selectCurrentOrderReturnData(state, id);
  return (
    isReturnEligible &&
    !isReturnInitiated &&
    !selectIsReturnPaymentMethodNotificationShown(state, id) &&
    !selectIsReturnDeliveryMethodNotificationShown(state, id)
  );
}
