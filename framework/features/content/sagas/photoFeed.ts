/*
 * Fills the photo feed of a department page in two steps. The first saga returns a loading slot at
 * once and spawns the second, which fetches the media and hands the finished block to the shared
 * background job. The feed argument carries the block's place through both, so the result can find
 * its slot.
 */
import { call, put, spawn } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { guarded } from '@framework/core/sagas/watchers';
import {
  fetchInstagramFeedCategoryMediaRequest,
  initInstagramFeedDepartmentPageStore,
} from '@framework/features/photo-feed/model/actions';

import type { BlockSlot } from '../model/blocks';
import type { BlockPlace } from './data';

type DepartmentFeed = BlockPlace & { categoryPageName: string };

export function* fetchInstagramFeedBlockSaga(feed: DepartmentFeed): Saga<BlockSlot> {
  // `spawn` detaches the job, so the rest of the chunk does not wait for the photos.
  yield* spawn(guarded(injectSagas().fetchInstagramFeedBlockInBackgroundSaga), feed);
  return { type: 'instagramLoading', data: { loading: true, title: '' } };
}

export function* fetchInstagramFeedBlockInBackgroundSaga({
  categoryPageName,
  ...place
}: DepartmentFeed): Saga {
  const sagas = injectSagas();
  const { page } = place;

  // The `put` stands in here, because one before the job would make it miss that its chunk is stored.
  function* getBlockDataSaga(): Saga<BlockSlot> {
    yield* put(initInstagramFeedDepartmentPageStore({ page }));
    return yield* call(
      sagas.fetchOlapicCategoryMediaSaga,
      fetchInstagramFeedCategoryMediaRequest({ page, categoryPageName }),
    );
  }
  yield* call(sagas.fetchBlockInBackgroundSaga, { ...place, getBlockDataSaga });
}
