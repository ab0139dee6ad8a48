/*
 * Loads the promotions of a product and the chips shown for it. Each request saga turns its
 * payload into a network call and ends in a success or failure action with the request's meta. The
 * chips go through a separate saga that returns plain records, which are then shaped for display.
 */
import { call, put } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import {
  preparePreviewPreAccessChips,
  prepareProductChips,
} from '@framework/features/catalogue/model/chips';
import { prepareProductPromotionsRequestData } from '@framework/features/catalogue/model/requests';
import type { ProductRecord, ProductReference } from '@framework/services/api/catalogue.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';

type ChipsRequest = ReturnType<typeof actions.fetchProductChipsRequest>;

export function* fetchProductPromotionsSaga({
  payload,
  meta,
}: ReturnType<typeof actions.fetchProductPromotionsRequest>): Saga {
  try {
    const colours = prepareProductPromotionsRequestData(payload.data);
    const promotions = yield* call(() => injectNetworkService().getProductPromotions(colours));
    yield* put(actions.fetchProductPromotionsSuccess(promotions, meta));
  } catch (error) {
    yield* put(actions.fetchProductPromotionsFailure(error, meta));
  }
}

/**
 * Has no try of its own, so a network error reaches the caller, which has to deal with it.
 */
export function* fetchProductChipsSaga(
  product: ProductReference | ProductReference[],
): Saga<ProductRecord[]> {
  return yield* call(() => injectNetworkService().getProductChips(product));
}

/**
 * The request's payload serves as the product reference itself, so one product is asked for and
 * only the first record is used.
 */
export function* fetchProductDetailChipsSaga({ payload, meta }: ChipsRequest): Saga {
  try {
    const [record] = yield* call(injectSagas().fetchProductChipsSaga, payload);
    // A preview type in the request selects the pre-access chips, and the type is passed on.
    // Without one the product gets its ordinary chips.
    const data = payload.previewPreAccessType
      ? preparePreviewPreAccessChips(record, payload.previewPreAccessType)
      : prepareProductChips(record);
    yield* put(actions.fetchProductChipsSuccess({ data }, meta));
  } catch (error) {
    yield* put(actions.fetchProductChipsFailure(error, meta));
  }
}
