/*
 * Saves, changes and deletes the shopper's size, checks whether it is stocked and fetches products
 * to recommend. A change goes to the account first when she is signed in, and the success action
 * follows; for a guest that action is the whole change. Adding and updating then run the stock
 * check. Exported sagas turn errors into their failure actions, so callers and watchers carry on.
 */
import { call, put, select } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { loadMissingCategories } from '@framework/features/catalogue/shared/loadMissingCategories';
import type { MyFitRecord, MyFitSizeRecord } from '@framework/services/api/myFit.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { selectIsSelectedSizeAvailable, selectMyFitCategoriesData } from '../model/selectors';
import { unitToSend } from '../model/sizes';
import { firstProducts, hasProducts, sizeParams } from './search';

function* isSizeStocked(): Saga<boolean> {
  // Must come first, because the selectors below read the category data it loads. The local check
  // then saves a request when the size is not available.
  yield* loadMissingCategories();
  if (!(yield* select(selectIsSelectedSizeAvailable))) return false;
  const { primary } = yield* select(selectMyFitCategoriesData);
  return yield* hasProducts(primary?.idForRequest ?? '', yield* sizeParams());
}

/**
 * Catches its own errors, so a saga that calls it after saving keeps its success.
 */
export function* validateMyFitStockSizeSaga(): Saga {
  try {
    yield* put(actions.validateMyFitSizeSuccess({ isSizeInStock: yield* isSizeStocked() }));
  } catch (error) {
    yield* put(actions.validateMyFitSizeFailure(error));
  }
}

/**
 * The `??` replaces null and undefined alone, so a clear `false` from the check stays `false`. An
 * error is not counted as stocked but reported as a failure.
 */
export function* validateMyFitSizeBeforeNavigationSaga(): Saga {
  try {
    // If the check takes too long, the size counts as stocked, and the list shows what there is.
    const isStocked = (yield* awaitBriefly(isSizeStocked)) ?? true;
    yield* put(actions.validateMyFitSizeBeforeNavigationSuccess(isStocked));
  } catch (error) {
    yield* put(actions.validateMyFitSizeBeforeNavigationFailure(error));
  }
}

/** A guest's size lives on the device alone. */
function* store(
  input: MyFitSizeRecord,
  send: (size: MyFitSizeRecord) => Promise<MyFitRecord>,
): Saga<MyFitSizeRecord> {
  if (!(yield* select(selectIsUserAuthorized))) return input;
  // Only these fields are sent, with the unit worked out from the whole input. A missing bust
  // value adds no key at all, since spreading a falsy value adds nothing.
  const { band_size_value, bra_size, bust_size_value } = input;
  const answer = yield* call(send, {
    band_size_value,
    bra_size,
    unit: unitToSend(input),
    ...(bust_size_value && { bust_size_value }),
  });
  // Fields in the answer win, and those it leaves out keep what was entered. An answer without a
  // size leaves the input as it was.
  return { ...input, ...answer.size };
}

export function* addMyFitSizeSaga({
  payload,
}: ReturnType<typeof actions.addMyFitSizeRequest>): Saga {
  try {
    yield* put(
      actions.addMyFitSizeSuccess(
        yield* store(payload, (size) => injectNetworkService().saveMyFitData({ size })),
      ),
    );
    // The check reads the size from the store, so it has to follow the success action.
    yield* call(injectSagas().validateMyFitStockSizeSaga);
  } catch (error) {
    yield* put(actions.addMyFitSizeFailure(error));
  }
}

export function* updateMyFitSizeSaga({
  payload,
}: ReturnType<typeof actions.updateMyFitSizeRequest>): Saga {
  try {
    // The account call takes a style id even for a size; here it gets '0', and the data holds the
    // size alone.
    const saved = yield* store(payload, (size) =>
      injectNetworkService().updateMyFitData({ styleId: '0', data: { size } }),
    );
    yield* put(actions.updateMyFitSizeSuccess(saved));
    yield* call(validateMyFitStockSizeSaga);
  } catch (error) {
    yield* put(actions.updateMyFitSizeFailure(error));
  }
}

export function* deleteMyFitSizeSaga({
  payload,
}: ReturnType<typeof actions.deleteMyFitSizeRequest>): Saga {
  try {
    // If the account refuses, the success action is skipped and the size is not reported as
    // deleted.
    if (yield* select(selectIsUserAuthorized))
      yield* call(injectNetworkService().removeMyFitData, { styleId: 0, isRemoveSize: true });
    yield* put(actions.deleteMyFitSizeSuccess(payload));
  } catch (error) {
    yield* put(actions.deleteMyFitSizeFailure(error));
  }
}

export function* fetchMyFitRecommendationsSaga({
  payload,
}: ReturnType<typeof actions.fetchMyFitRecommendationsRequest>): Saga {
  try {
    // `isSizeInStock` decides whether the size filters the products. When it is undefined, the
    // default of sizeParams applies and the size is used.
    yield* put(
      actions.fetchMyFitRecommendationsSuccess(
        yield* firstProducts(payload.categoryId, yield* sizeParams(payload.isSizeInStock)),
      ),
    );
  } catch (error) {
    yield* put(actions.fetchMyFitRecommendationsFailure(error));
  }
}
