/*
 * Loads the data for two sheets: the product preview and the bottom sheet with recommendations.
 * The preview needs its product, while bag SKUs and promotions are extras that fall back to empty
 * lists. The recommendations reuse the saga that serves the slots of the product page. Each
 * request ends in one success or failure action.
 */
import { all, call, put, select } from 'typed-redux-saga';

import { hasStatus } from '@framework/core/errors/RequestError';
import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import {
  selectShoppingCartItemSkus,
  selectShoppingCartToken,
} from '@framework/features/bag/model/selectors';
import { prepareProductPromotionsRequestData } from '@framework/features/catalogue/model/requests';
import type {
  ProductPromotionsEntry,
  ProductRecord,
} from '@framework/services/api/catalogue.types';
import { injectNetworkService } from '@framework/services/inject';

import { productNotFoundEvent } from '../model/notFoundEvent';
import {
  fetchProductPreviewDataFailure,
  fetchProductPreviewDataRequest,
  fetchProductPreviewDataSuccess,
} from '../model/preview';
import {
  fetchRecommendationFailure,
  fetchRecommendationRequest,
  fetchRecommendationSuccess,
} from '../model/recommendationsSheet';

/**
 * The state is enough unless the caller asks for fresh data. Then the cart is fetched with the
 * token, and a cart without items gives an empty list.
 */
function* getBagSkus(shouldRead: boolean): Saga<string[]> {
  if (!shouldRead) return yield* select(selectShoppingCartItemSkus);
  const token = yield* select(selectShoppingCartToken);
  const { cart } = yield* call(() => injectNetworkService().getCartInfo(token));
  return cart.items?.map(({ sku }) => sku) ?? [];
}

function* getPromotions(product: ProductRecord): Saga<ProductPromotionsEntry[]> {
  const references = prepareProductPromotionsRequestData(product);
  return yield* call(() => injectNetworkService().getProductPromotions(references));
}

/**
 * Runs in two stages, because the promotions request is built from the product that the first
 * stage loads.
 */
export function* fetchProductPreviewDataSaga({
  payload,
}: ReturnType<typeof fetchProductPreviewDataRequest>): Saga {
  const { sku, styleCode, shouldForceCartDataUpdate } = payload;
  const network = injectNetworkService();
  try {
    // A failed product call ends in the catch below. The default replaces an undefined result for
    // the SKUs, so the success action has a list either way.
    const { productData, cartItemSkus = [] } = yield* all({
      productData: call(() => network.getProductDetailsPage({ sku, styleCode })),
      cartItemSkus: awaitBriefly(() => getBagSkus(shouldForceCartDataUpdate)),
    });
    // Goes through awaitBriefly because the preview can be shown without promotions; a missing
    // result becomes an empty list below.
    const promotionProducts = yield* awaitBriefly(() => getPromotions(productData));
    yield* put(
      fetchProductPreviewDataSuccess({
        productData,
        promotionProducts: promotionProducts ?? [],
        cartItemSkus,
      }),
    );
  } catch (error) {
    // The event for a missing product goes out before the failure action, which follows for every
    // error.
    if (hasStatus(error, 404)) {
      yield* put(productNotFoundEvent(payload));
    }
    yield* put(fetchProductPreviewDataFailure(error));
  }
}

/**
 * The shared saga answers null when loading fails, so the success action can carry null and its
 * reducer must accept that.
 */
export function* fetchBottomSheetRecommendationsSaga({
  payload: { sku = '', productCode = '' },
}: ReturnType<typeof fetchRecommendationRequest>): Saga {
  try {
    const recommendations = yield* call(injectSagas().fetchDYOrMDCRecommendationsSaga, {
      type: 'PDP_RECOMMENDATIONS_BOTTOM' as const,
      sku,
      currentProductCode: productCode,
    });
    yield* put(fetchRecommendationSuccess(recommendations));
  } catch (error) {
    yield* put(fetchRecommendationFailure(error));
  }
}
