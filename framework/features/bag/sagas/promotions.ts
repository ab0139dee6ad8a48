import { all, call, put, select } from 'typed-redux-saga';

import { selectFeatureToggles } from '@framework/core/app/selectors';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { prepareCartItemsPromotionsRequestData } from '@framework/features/catalogue/model/requests';
import type { CartData, ShortCartData } from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { prepareDynamicPromotionsRequestData } from '../model/requests';

export function* fetchShoppingCartDynamicPromoSaga(cartData: ShortCartData): Saga {
  const toggles = yield* select(selectFeatureToggles);
  if (!toggles?.isFeatureDynamicPromoEnabled) return;
  const answer = yield* call(
    injectNetworkService().getDynamicPromotions,
    prepareDynamicPromotionsRequestData(cartData),
  );
  yield* put(actions.setShoppingCartDynamicPromos(answer.item_dynamic_promotions ?? []));
}

/** Follows a change that the back end has already made, so it must not fail that change. */
export function* refreshDynamicPromotions(cartData: ShortCartData): Saga {
  try {
    yield* call(injectSagas().fetchShoppingCartDynamicPromoSaga, cartData);
  } catch {
    // The old labels describe a bag that is gone.
    yield* put(actions.setShoppingCartDynamicPromos([]));
  }
}

export function* fetchShoppingCartPromotionsSaga(known?: CartData): Saga {
  const network = injectNetworkService();
  try {
    const cartData = known ?? (yield* call(() => network.getCartInfo()));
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
