/*
 * Runs the loading of a configurable page and holds the steps that both page sources share.
 * loadChunks picks the source, and storeChunk reports each chunk through the actions its request
 * carries. A block slower than patience.ms leaves its slot undefined for the time being:
 * loadBriefly passes the running task to fetchBlockInBackgroundSaga, which waits for the chunk's
 * outcome and then sets that one block.
 */
import { isAnyOf, type Action } from '@reduxjs/toolkit';
import { call, delay, join, put, race, select, spawn, take } from 'typed-redux-saga';

import { selectMinConfigurablePageBlocksCount } from '@framework/core/app/selectors';
import { patience } from '@framework/core/constants/patience';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { guarded } from '@framework/core/sagas/watchers';
import { chunk } from '@framework/core/utils/lists';
import { injectPersonalizationService } from '@framework/services/inject';

import * as actions from '../model/actions';
import type { BlockSlot } from '../model/blocks';
import type { PageDataRequest } from '../model/types';
import { selectUsesDyApi } from './choice';
import { untilReloaded } from './untilReloaded';

/** Where a block stands: its page, its chunk, and its position in the page. */
export interface BlockPlace {
  page: string;
  chunkIndex: number;
  /**
   * Counted from the start of the page, not of the chunk, because a late block is set by this
   * number alone.
   */
  index: number;
}

function* loadChunks(request: PageDataRequest): Saga {
  const sagas = injectSagas();
  if (yield* select(selectUsesDyApi)) {
    yield* call(
      sagas.fetchConfigurablePageDataChunkByDyApiSaga,
      actions.fetchConfigurablePageDataChunkRequest({ ...request, index: 0 }),
    );
    return;
  }
  const tellName = () =>
    injectPersonalizationService().setEvaluatorByName('pagename', request.pageName);
  // The SDK can stay silent, and most of a page does without it.
  yield* race([call(tellName), delay(patience.ms)]);
  const chunks = chunk(
    request.structureBlocks,
    yield* select(selectMinConfigurablePageBlocksCount),
  );
  // One chunk is finished before the next begins, so the page fills from the top. With 4 to a
  // chunk, 10 blocks load as 4, 4 and 2. storeChunk returns its error instead of throwing it, so a
  // failed chunk does not stop those after it.
  for (const [index, structureBlocks] of chunks.entries()) {
    yield* call(
      sagas.fetchConfigurablePageDataChunkSaga,
      actions.fetchConfigurablePageDataChunkRequest({ ...request, index, structureBlocks }),
    );
  }
}

export function* fetchConfigurablePageDataSaga({
  payload,
}: ReturnType<typeof actions.fetchConfigurablePageDataRequest>): Saga {
  const { page } = payload;
  try {
    if (yield* untilReloaded(page, () => loadChunks(payload)))
      yield* put(actions.fetchConfigurablePageDataSuccess({ page }));
  } catch (error) {
    // A failed chunk has put its own failure action and does not get here; this is for errors
    // outside storeChunk.
    yield* put(actions.fetchConfigurablePageDataFailure({ error, page }));
  }
}

/** Returns the error if the chunk could not be loaded. */
export function* storeChunk(
  { payload, meta }: actions.ChunkRequestAction,
  loadBlocks: () => Saga<BlockSlot[]>,
): Saga<unknown> {
  const { page, index: chunkIndex, structureBlocks } = payload;
  try {
    const blocks = yield* call(loadBlocks);
    yield* put(meta.successAction({ page, chunkIndex, structureBlocks, blocks }));
    return undefined;
  } catch (error) {
    // There are no blocks to send, so the count tells how many positions the chunk stands for.
    yield* put(meta.failureAction({ page, chunkIndex, error, blockCount: structureBlocks.length }));
    return error;
  }
}

const isChunkSuccess = isAnyOf(
  actions.fetchConfigurablePageDataChunkSuccess,
  actions.refreshConfigurablePageDataChunkSuccess,
);
const isChunkOutcome = isAnyOf(
  isChunkSuccess,
  actions.fetchConfigurablePageDataChunkFailure,
  actions.refreshConfigurablePageDataChunkFailure,
);

/** Loads a slow block once its chunk is stored, so that the placeholder cannot overwrite it. */
export function* fetchBlockInBackgroundSaga({
  page,
  chunkIndex,
  index: blockIndex,
  getBlockDataSaga,
}: BlockPlace & { getBlockDataSaga: () => Saga<BlockSlot> }): Saga {
  // Chunks of other pages, and other chunks of this page, must not end the wait.
  const isOwnOutcome = (action: Action) =>
    isChunkOutcome(action) &&
    action.payload.page === page &&
    action.payload.chunkIndex === chunkIndex;

  yield* untilReloaded(page, function* () {
    // The take has to be waiting before the chunk's outcome is put, so callers spawn this saga
    // while the chunk is still loading. After a failed chunk it stops without fetching.
    if (!isChunkSuccess(yield* take(isOwnOutcome))) return;
    let block: BlockSlot;
    try {
      block = yield* call(getBlockDataSaga);
    } catch {
      // An undefined block is one that could not be read.
    }
    // This is reached after a failure too, so a placeholder does not go on loading for ever.
    yield* put(actions.setConfigurablePageDataBlock({ page, blockIndex, block }));
  });
}

/** Waits a little for a block. One that comes later still gets its place in the page. */
export function* loadBriefly(place: BlockPlace, load: () => Saga<BlockSlot>): Saga<BlockSlot> {
  // Shared by the task that sets it and the two places that read it, which do so only after the
  // task has ended.
  let block: BlockSlot;
  // Spawned and not called, so that losing the race ends only the join while the load itself goes
  // on.
  const task = yield* spawn(
    guarded(function* blockRun(): Saga {
      block = yield* call(load);
    }),
  );
  yield* race([join(task), delay(patience.ms)]);
  if (!task.isRunning()) return block;

  function* getBlockDataSaga(): Saga<BlockSlot> {
    // Waits for the load that is already running, so the block is not requested a second time.
    yield* join(task);
    return block;
  }
  yield* spawn(guarded(injectSagas().fetchBlockInBackgroundSaga), { ...place, getBlockDataSaga });
  // Holds the slot until setConfigurablePageDataBlock fills it.
  return undefined;
}
