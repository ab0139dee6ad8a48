/*
 * Declares the Redux actions of the analytics feature, from sending events and remembering a
 * product's list to timing the flows of the app. A creator here fixes an action type and the type
 * of its payload and does no work itself; the effect lies with whatever handles the action.
 * Creators declared without a payload type are called with no argument.
 */
import { createAction } from '@reduxjs/toolkit';

import { requestActions } from '@framework/core/store/actions';
import type { CartLine } from '@framework/services/api/cart.types';

import type { AnalyticsEvent } from './events';
import type { FlowMetric, FlowName } from './flows';
import type {
  AlgoliaAttributes,
  CartItemsCategories,
  FirstOrderData,
  ItemListAttributes,
  ItemListContext,
  PurchaseEventError,
  SelectedBannerData,
} from './types';

export const sendAnalyticsEvent = createAction<AnalyticsEvent>('SEND_ANALYTICS_EVENT');

/**
 * Names one stored entry. A press in a product list gives the product code and context but leaves
 * variantCode out, so code that reads the key must cope with undefined as well as null.
 */
export interface ItemListKey {
  productCode: string;
  variantCode?: string | null;
  context: ItemListContext;
}

export const saveItemListAttributesForProduct = createAction<
  ItemListKey & { listAttributes: ItemListAttributes }
>('SAVE_ITEM_LIST_DATA_FOR_PRODUCT');
export const removeItemListAttributesForProduct = createAction<ItemListKey>(
  'REMOVE_ITEM_LIST_DATA_FOR_PRODUCT',
);
export const removeUnnecessaryItemListAttributesForContext = createAction<{
  /** Each a product code followed by a variant code. */
  idsToPreserve: string[];
  context: ItemListContext;
}>('CLEAR_PRESERVED_ITEM_LIST_ATTRIBUTES_BY_IDS');
export const clearItemListAttributesByContext = createAction<ItemListContext>(
  'CLEAR_ITEM_LIST_ATTRIBUTES_BY_CONTEXT',
);

export const sendPurchaseEventErrorLog = createAction<PurchaseEventError>(
  'SEND_PURCHASE_EVENT_ERROR_LOG',
);
export const saveIdOfSentOrder = createAction<string>('SAVE_ID_OF_SENT_ORDER');
export const setUserFirstOrderData = createAction<FirstOrderData>('SET_USER_FIRST_ORDER_DATA');
export const resetUserFirstOrderData = createAction('RESET_USER_FIRST_ORDER_DATA');
export const resetUserSpecificAnalyticsData = createAction('RESET_USER_SPECIFIC_ANALYTICS_DATA');

/**
 * The creators are taken by position, so the order request, success, failure has to stay as it is.
 */
export const [
  refreshCartItemCategoriesDataRequest,
  refreshCartItemCategoriesDataSuccess,
  refreshCartItemCategoriesDataFailure,
] = requestActions<CartLine[], CartItemsCategories>('REFRESH_CART_ITEM_CATEGORIES_DATA');
export const resetCartItemsCategoriesList = createAction('RESET_CART_ITEMS_CATEGORIES_LIST');

/**
 * Partial lets a caller pass some of the attributes without the rest.
 */
export const setAlgoliaAttributes =
  createAction<Partial<AlgoliaAttributes>>('SET_ALGOLIA_ATTRIBUTES');
export const clearAlgoliaAttributes = createAction('CLEAR_ALGOLIA_ATTRIBUTES');
/**
 * A failure can be any thrown value, so the payload has to be narrowed before it is read.
 */
export const sendAlgoliaAnalyticsEventFailure = createAction<unknown>(
  'SEND_ALGOLIA_ANALYTICS_EVENT_FAILURE',
);

export const saveSelectedBannerData = createAction<SelectedBannerData>('SAVE_SELECTED_BANNER_DATA');
export const removeSelectedBannerData = createAction('REMOVE_SELECTED_BANNER_DATA');

export const startMeasureFlowPerformance = createAction<FlowName>('START_MEASURE_FLOW_PERFORMANCE');
export const cancelMeasureFlowPerformance = createAction<FlowName>(
  'CANCEL_MEASURE_FLOW_PERFORMANCE',
);
/**
 * Takes a metric and not a flow name, unlike start and cancel, so the flows concerned have to be
 * found through FLOW_METRICS.
 */
export const markFlowPerformanceMetricAsCompleted = createAction<FlowMetric>(
  'MARK_FLOW_PERFORMANCE_METRIC_AS_COMPLETED',
);
