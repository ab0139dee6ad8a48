/*
 * Loads the promotion labels of the bag: those of its products and, behind a feature toggle, the
 * dynamic ones. Sagas that have changed the bag call refreshDynamicPromotions, which reaches the
 * dynamic load through the saga registry and waits for it by way of awaitBriefly. Results go
 * straight into the store, and a failed load does not become a failure action.
 */
import { all, call, put, select } from 'typed-redux-saga';

import { selectFeatureToggles } from '@framework/core/app/selectors';
import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { prepareCartItemsPromotionsRequestData } from '@framework/features/catalogue/model/requests';
import type { CartData, CartRemovalAnswer } from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { prepareDynamicPromotionsRequestData } from '../model/requests';

/**
 * Throws when the request fails, which readDynamicPromotions catches. With the toggle off it
 * returns before any request and leaves the labels in the store as they are.
 */
export function* fetchShoppingCartDynamicPromoSaga(cartData: CartRemovalAnswer): Saga {
  const toggles = yield* select(selectFeatureToggles);
  if (!toggles?.isFeatureDynamicPromoEnabled) return;
  const answer = yield* call(
    injectNetworkService().getDynamicPromotions,
    prepareDynamicPromotionsRequestData(cartData),
  );
  yield* put(actions.setShoppingCartDynamicPromos(answer.item_dynamic_promotions ?? []));
}

function* readDynamicPromotions(cartData: CartRemovalAnswer): Saga {
  try {
    yield* call(injectSagas().fetchShoppingCartDynamicPromoSaga, cartData);
  } catch {
    // The old labels describe a bag that is gone.
    yield* put(actions.setShoppingCartDynamicPromos([]));
  }
}

/** Follows a change that the back end has already made, so it neither fails nor holds up that change. */
export function* refreshDynamicPromotions(cartData: CartRemovalAnswer): Saga {
  yield* awaitBriefly(() => readDynamicPromotions(cartData));
}

export function* fetchShoppingCartPromotionsSaga(known?: CartData): Saga {
  const network = injectNetworkService();
  try {
    // When no bag is handed in, the bag info is fetched first. If that fails, the saga ends in the
    // quiet catch below and no promotions are requested.
    const cartData = known ?? (yield* call(() => network.getCartInfo()));
    // Both loads run side by side, but only the product promotions are taken from the result,
    // since the dynamic ones put their own action.
    const { promotions } = yield* all({
      promotions: call(
        network.getProductPromotions,
        prepareCartItemsPromotionsRequestData(cartData),
      ),
      dynamic: call(refreshDynamicPromotions, cartData),
    });
    yield* put(actions.setShoppingCartPromotionsData(promotions));
  } catch {
    // The bag is complete without its promotion labels.
  }
}
