/*
 * Looks up the categories of cart lines and stores them by product code followed by SKU. Lines are
 * requested in parallel, one request each, and a single failure rejects the whole refresh: the
 * failure action is dispatched, the error is logged and no partial result is stored.
 */
import { all, call, put } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { prepareProductListByIdPayloadFromCartItem } from '@framework/features/bag/model/requests';
import type { CartLine } from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import {
  refreshCartItemCategoriesDataFailure,
  type refreshCartItemCategoriesDataRequest,
  refreshCartItemCategoriesDataSuccess,
} from '../model/actions';

/**
 * For a virtual line named 'Gift' with SKU 'G1' the key is 'GiftG1'. A line for which no product
 * comes back keeps its key with undefined categories.
 */
async function fetchCategories(line: CartLine) {
  const references = prepareProductListByIdPayloadFromCartItem(line);
  const [product] = await injectNetworkService().getProductsCategorisation(references);
  // An order names an eGift card where it would give a product's code.
  const code = line.product_type === 'virtual' ? line.name : references[0]?.product_code;
  return [`${code}${line.sku}`, product?.categorisation] as const;
}

export function* refreshCartItemCategoriesDataSaga({
  payload: lines,
}: ReturnType<typeof refreshCartItemCategoriesDataRequest>): Saga {
  try {
    const entries = yield* all(lines.map((line) => call(fetchCategories, line)));
    // Lines with the same key collapse into one, the last winning.
    yield* put(refreshCartItemCategoriesDataSuccess(Object.fromEntries(entries)));
  } catch (error) {
    yield* put(refreshCartItemCategoriesDataFailure(error));
    yield* call(injectSagas().logAnalyticsErrorSaga, error);
  }
}
