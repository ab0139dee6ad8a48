/*
 * Carries out requests to add a product to the bag and reports the outcome as success or failure
 * actions. A request passes through a shared wrapper to the add saga, which finishes pending
 * removals, sends the line, starts the promotion refresh and may re-read the bag. The short answer
 * of the add is what success depends on; the full bag is an extra that can be null.
 */
import { call, fork, put, select } from 'typed-redux-saga';

import { selectFeatureToggles } from '@framework/core/app/selectors';
import { navigationService } from '@framework/core/navigation/navigationService';
import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { prepareItemForAddingToCart } from '@framework/features/catalogue/model/requests';
import type { CartData, ShortCartData } from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import type { AddToCartPayload } from '../model/types';
import { addOnce } from '../shared/addOnce';
import { refreshDynamicPromotions } from './promotions';
import { finishRemovals } from './remove';

function addLine({
  type,
  productDetailsData: data,
  productCode,
  productVariantCode,
  quantity,
}: AddToCartPayload) {
  const network = injectNetworkService();
  if (type === 'simple') return network.addSimpleItemToShoppingCart({ productCode, quantity });
  return network.addItemToShoppingCart({
    productCode,
    productVariantCode,
    quantity,
    configurableItemOptions: data
      ? prepareItemForAddingToCart({ data, productCode, productVariantCode })
      : [],
  });
}

/**
 * Read after the add has been answered, so it reflects the screen she is on by then.
 */
const isBagInFront = () =>
  navigationService.getCurrentRouteData().currentRouteKey === 'shoppingCart';

// The line is in the bag by now: reporting a failure would invite a second add.
function* rereadCart(): Saga<CartData | null> {
  return yield* call(() =>
    injectNetworkService()
      .getShoppingCart()
      .catch(() => null),
  );
}

/**
 * The order matters: pending removals finish first, so that a late one cannot take away the piece
 * being added. Only a failure of the add itself should reject, so the promotion refresh must
 * handle its own errors: an uncaught one in a fork aborts this saga too.
 */
export function* addProductItemToCartSaga(
  payload: AddToCartPayload,
): Saga<{ shortCartData: ShortCartData; cartData: CartData | null }> {
  yield* finishRemovals();
  const sku = payload.type === 'simple' ? payload.productCode : payload.productVariantCode;
  // The key is the code of the exact piece: the product for a simple item, the variant otherwise.
  const shortCartData = yield* addOnce(sku, () => addLine(payload));
  const toggles = yield* select(selectFeatureToggles);
  // The labels load beside the bag, and the add ends with both.
  if (toggles?.isFeatureAddToBagDynamicPromoEnabled)
    yield* fork(refreshDynamicPromotions, shortCartData);
  const cartData =
    payload.shouldUpdateCartData || isBagInFront() ? yield* awaitBriefly(rereadCart) : null;
  return { shortCartData, cartData: cartData ?? null };
}

type AddRequest = ReturnType<typeof actions.addItemToShoppingCartRequest>;

function* add(
  { payload, meta }: AddRequest,
  success: typeof actions.addItemToShoppingCartSuccess,
  failure: typeof actions.addItemToShoppingCartFailure,
): Saga {
  try {
    // Called through the registry, so the saga registered under that name is the one that runs.
    const answers = yield* call(injectSagas().addProductItemToCartSaga, payload);
    yield* put(success({ ...answers, requestData: payload }, meta));
  } catch (error) {
    yield* put(failure(error, meta));
  }
}

export function* addItemToShoppingCartSaga(request: AddRequest): Saga {
  yield* add(request, actions.addItemToShoppingCartSuccess, actions.addItemToShoppingCartFailure);
}

export function* addRecommendationItemToShoppingCartSaga(request: AddRequest): Saga {
  yield* add(
    request,
    actions.addRecommendationItemToShoppingCartSuccess,
    actions.addRecommendationItemToShoppingCartFailure,
  );
}
