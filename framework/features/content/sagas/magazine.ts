/*
 * Loads magazine content in three forms: the block of a configurable page, more teasers for a
 * list, and a single article. Each answer is run through the model's preparation helpers, and a
 * failed load ends in a failure action instead of an exception. The block saga hands its block
 * back to the caller, so the store only hears that the load succeeded, while the other two put
 * their content into the success action.
 */
import { call, put } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import type { BlockSlot } from '../model/blocks';
import { plainText } from '../model/html';
import { prepareMagazineItems, withPlainTexts } from '../model/pageBlocks';

export function* fetchMagazineDataSaga(): Saga<BlockSlot> {
  try {
    const block = yield* call(injectNetworkService().getMagazineBlock);
    const data = { ...block, items: prepareMagazineItems(block.items) };
    yield* put(actions.fetchMagazineSuccess());
    return { type: 'magazine', data };
  } catch (error) {
    yield* put(actions.fetchMagazineFailure(error));
    // The error has already gone to the store, so the caller just gets no block.
    return undefined;
  }
}

export function* fetchMagazineItemsSaga({
  payload,
}: ReturnType<typeof actions.fetchMagazineItemsRequest>): Saga {
  const { page, offset } = payload;
  try {
    const teasers = yield* call(injectNetworkService().getMagazineItems, payload);
    const magazineItemsBlock = { ...teasers, items: prepareMagazineItems(teasers.items) };
    yield* put(actions.fetchMagazineItemsSuccess({ magazineItemsBlock, page, offset }));
  } catch (error) {
    yield* put(actions.fetchMagazineItemsFailure(error));
  }
}

export function* fetchMagazineDetailsSaga({
  payload: { url, page },
  meta,
}: ReturnType<typeof actions.fetchMagazineDetailsRequest>): Saga {
  try {
    const article = yield* call(injectNetworkService().getMagazineDetails, { url });
    // `name` comes after the spread so that the plain text replaces any name that the spread
    // brings in.
    const magazineDetails = { ...withPlainTexts(article), name: plainText(article.name) };
    yield* put(actions.fetchMagazineDetailsSuccess({ magazineDetails, page, url }, meta));
  } catch (error) {
    yield* put(actions.fetchMagazineDetailsFailure(error, meta));
  }
}
