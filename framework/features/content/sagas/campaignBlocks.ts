/*
 * Loads a page chunk whose banners and recommendations come from personalised choices. The chunk's
 * structure is turned into loaders, which run side by side, and their results are put back in page
 * order before storeChunk stores them. Recommendations and tabs answer with a placeholder and
 * fetch their content in a spawned task once the chunk is stored. Banner failures are handled
 * differently on a first load and on a refresh.
 */
import { all, call, spawn } from 'typed-redux-saga';

import { patience } from '@framework/core/constants/patience';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { guarded } from '@framework/core/sagas/watchers';

import { refreshConfigurablePageDataChunkSuccess, type ChunkRequestAction } from '../model/actions';
import type { BannerOriginType, BlockSlot, DyBlock } from '../model/blocks';
import {
  isBannerOriginType,
  prepareDyApiBlockFromChoice,
  prepareDyBlocksChunkChoices,
  type BannerChoice,
  type BannerSlot,
} from '../model/choices';
import {
  prepareDyApiLoadingRecommendationsBlock,
  prepareDyApiLoadingTabbedRecommendationsBlock,
} from '../model/recommendationBlocks';
import type { PageDataRequest, StructureBlock } from '../model/types';
import type { DyChoice } from '@framework/services/api/personalisation.types';
import { loadCommonBlock } from './cmsBlocks';
import { loadBriefly, storeChunk, type BlockPlace } from './data';
import type { CampaignRequest } from './recommendations';

/**
 * Takes the data type out of the DyChoice that BannerChoice is built on, to type the request's
 * answer.
 */
type BannerData = BannerChoice extends DyChoice<infer Data> ? Data : never;
type BackgroundBlock = BlockPlace & { block: StructureBlock; pageName: string };

/** One request that fills the given positions of the page, in order. */
interface BlockLoader {
  originalIndices: number[];
  loader: () => Saga<BlockSlot[]>;
}

export function* loadDyApiBlocksStructureSaga(loaders: BlockLoader[]): Saga<BlockSlot[]> {
  // If one loader throws, the others are cancelled and the error goes up to storeChunk, which
  // reports the whole chunk as failed.
  const results = yield* all(loaders.map(({ loader }) => call(loader)));
  const blocks: BlockSlot[] = [];
  // With originalIndices [0, 2] and the result [A, B], A goes to position 0 and B to position 2. A
  // shorter result such as [null] puts null at 0 and undefined at 2.
  loaders.forEach(({ originalIndices }, index) =>
    originalIndices.forEach((position, offset) => (blocks[position] = results[index]?.[offset])),
  );
  return blocks;
}

function* loadBlock(
  block: StructureBlock,
  place: BlockPlace,
  request: PageDataRequest,
): Saga<BlockSlot> {
  const sagas = injectSagas();
  const job = { ...place, block, pageName: request.pageName };
  switch (block.originType) {
    case 'recommendations':
      return yield* call(sagas.fetchDyApiRecommendationsInBackgroundSaga, job);
    case 'tabbedRecommendations':
      return yield* call(sagas.fetchDyApiTabbedRecommendationsInBackgroundSaga, job);
    case 'tabs':
      return yield* call(sagas.fetchTabsInBackgroundSaga, job);
    case 'ilvoWidget':
      return yield* call(sagas.fetchIlvoWidgetBlockDataSaga);
    case 'taxonomyCategories':
    case 'filterBar':
      // No request is made for these two; the slot only tells which kind of block stands there.
      return { type: 'external', data: { originType: block.originType } };
    default:
      return yield* loadCommonBlock(block, place, request);
  }
}

/** All banners of the page share one request; every other block has a loader of its own. */
function createDyApiBlocksChunkStructure({ payload: request, meta }: ChunkRequestAction) {
  // The success action creator shows which kind of request this is. On a first load the banners go
  // through the saga that catches errors, so the other blocks are stored even without them. On a
  // refresh the error is let through and the chunk fails as a whole.
  const isRefresh = meta.successAction === refreshConfigurablePageDataChunkSuccess;
  const { page, pageName, index: chunkIndex, structureBlocks } = request;
  const banners: (BannerSlot & { index: number })[] = [];
  const loaders: BlockLoader[] = [];

  structureBlocks.forEach((block, index) => {
    const { name, originType } = block;
    if (!isBannerOriginType(originType)) {
      // This path gets the whole page as chunk 0, so the position in the chunk is also the
      // position in the page.
      const place = { page, chunkIndex, index };
      // Nothing is requested yet: the loader runs when loadDyApiBlocksStructureSaga calls it. The
      // one-element all wraps the single block in a list, the shape that every loader has to
      // return.
      const loader = () => all([loadBriefly(place, () => loadBlock(block, place, request))]);
      // A banner without a name cannot be requested, so it joins no loader and its position is
      // never filled.
      loaders.push({ originalIndices: [index], loader });
    } else if (name) banners.push({ name, originType, index });
  });
  if (banners.length > 0) {
    const loader = () =>
      isRefresh
        ? fetchBanners(banners, pageName)
        : injectSagas().fetchBlocksChunkByDyApiSaga(banners, pageName);
    loaders.push({ originalIndices: banners.map(({ index }) => index), loader });
  }
  return loaders;
}

export function* fetchConfigurablePageDataChunkByDyApiSaga(
  action: ChunkRequestAction,
): Saga<unknown> {
  return yield* storeChunk(action, () =>
    injectSagas().loadDyApiBlocksStructureSaga(createDyApiBlocksChunkStructure(action)),
  );
}

/** Throws if the banners cannot be read, so that a refresh keeps those that the page has. */
function* fetchBanners(blocks: BannerSlot[], pageName: string): Saga<(DyBlock | null)[]> {
  const { choices } = yield* call(injectSagas().fetchDyChoiceSaga<BannerData>, {
    choices: blocks.map(({ name }) => name),
    pageName,
  });
  return prepareDyBlocksChunkChoices(blocks, choices);
}

export function* fetchBlocksChunkByDyApiSaga(
  blocks: BannerSlot[],
  pageName: string,
): Saga<(DyBlock | null)[]> {
  const startedAt = Date.now();
  try {
    return yield* fetchBanners(blocks, pageName);
  } catch {
    // A failure that took longer than patience.ms is not tried again, as the chunk has waited long
    // enough. With a limit of 3000, one after 5000 ends here and one after 200 goes on to the
    // second attempt.
    if (Date.now() - startedAt > patience.ms) return [null];
  }
  // One answer holds most of the page, so after a quick failure it is asked for once more.
  try {
    return yield* fetchBanners(blocks, pageName);
  } catch {
    return [null];
  }
}

/**
 * Fetches a single banner. A failure gives null, so the caller has no error to catch.
 */
export function* fetchDataByDyApiSaga({
  blockName,
  pageName,
  originType,
}: CampaignRequest & { originType: BannerOriginType }): Saga<DyBlock | null> {
  try {
    const { choices } = yield* call(injectSagas().fetchDyChoiceSaga<BannerData>, {
      choices: [blockName],
      pageName,
    });
    return prepareDyApiBlockFromChoice(choices[0], originType);
  } catch {
    return null;
  }
}

/**
 * Starts the fetch without waiting for it, so that the caller can return its placeholder. The task
 * has to be spawned before the chunk is stored, because fetchBlockInBackgroundSaga listens for
 * that action and sends the request only after it.
 */
function* loadInBackground(
  { block, pageName, ...place }: BackgroundBlock,
  load: (request: CampaignRequest) => Saga<BlockSlot>,
): Saga {
  const getBlockDataSaga = () =>
    load({ blockName: block.name ?? '', originType: block.originType, pageName });
  yield* spawn(guarded(injectSagas().fetchBlockInBackgroundSaga), { ...place, getBlockDataSaga });
}

export function* fetchDyApiRecommendationsInBackgroundSaga(job: BackgroundBlock): Saga<BlockSlot> {
  yield* loadInBackground(job, injectSagas().fetchRecommendationsBlockByDyApiSaga);
  return prepareDyApiLoadingRecommendationsBlock();
}

export function* fetchDyApiTabbedRecommendationsInBackgroundSaga(
  job: BackgroundBlock,
): Saga<BlockSlot> {
  yield* loadInBackground(job, injectSagas().fetchTabbedRecommendationsBlockByDyApiSaga);
  return prepareDyApiLoadingTabbedRecommendationsBlock();
}

/**
 * Tabs share the loading placeholder of the tabbed recommendations until their own block replaces
 * it.
 */
export function* fetchTabsInBackgroundSaga(job: BackgroundBlock): Saga<BlockSlot> {
  yield* loadInBackground(job, injectSagas().fetchTabsBlockByDyApiSaga);
  return prepareDyApiLoadingTabbedRecommendationsBlock();
}
