/*
 * Loads page chunks laid out by the CMS, with promo blocks filled by the personalisation service.
 * The blocks of a chunk load side by side, each under the time limit of loadBriefly, and
 * storeChunk stores the result. Blocks that are not promo blocks go through loadCommonBlock, which
 * the campaign path uses as well. A promo block or widget that fails gives undefined, so it does
 * not fail the chunk.
 */
import { all, call, select, spawn } from 'typed-redux-saga';

import {
  selectIsContentPreviewVisible,
  selectMinConfigurablePageBlocksCount,
} from '@framework/core/app/selectors';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { guarded } from '@framework/core/sagas/watchers';
import { refreshMembership } from '@framework/features/ilvo/shared/refreshMembership';
import { fetchInstagramFeedCustomerMediaRequest } from '@framework/features/photo-feed/model/actions';
import type { CmsBlock } from '@framework/services/api/content.types';
import { injectPersonalizationService } from '@framework/services/inject';

import type { ChunkRequestAction } from '../model/actions';
import type { BlockSlot } from '../model/blocks';
import { preparePageDataBlock } from '../model/sdkBlocks';
import { prepareDyBlock, type PromoBlock } from '../model/structure';
import type { PageDataRequest, StructureBlock } from '../model/types';
import { loadBriefly, storeChunk, type BlockPlace } from './data';

/** The blocks that load alike whichever source laid the page out. */
export function* loadCommonBlock(
  block: StructureBlock,
  place: BlockPlace,
  { categoryPageName }: PageDataRequest,
): Saga<BlockSlot> {
  const sagas = injectSagas();
  if (block.originType === 'magazine') return yield* call(sagas.fetchMagazineDataSaga);
  // Every other type ends up here, and resolveStaticBlockSaga gives null for those it does not
  // know.
  if (block.originType !== 'olapic') return yield* call(sagas.resolveStaticBlockSaga, block);
  return categoryPageName
    ? yield* call(sagas.fetchInstagramFeedBlockSaga, { ...place, categoryPageName })
    : yield* call(sagas.fetchOlapicMediaSaga, fetchInstagramFeedCustomerMediaRequest());
}

function* loadBlock(
  block: StructureBlock,
  place: BlockPlace,
  request: PageDataRequest,
): Saga<BlockSlot> {
  // A 'dy' block without data cannot be requested. In the common loader it is neither static nor a
  // widget, so it comes out as null.
  if (block.originType !== 'dy' || !block.data)
    return yield* loadCommonBlock(block, place, request);
  return yield* call(injectSagas().fetchDYDataSaga, {
    ...place,
    block: block.data,
    dyRecommendationsFetchType: request.dyRecommendationsFetchType,
  });
}

export function* fetchConfigurablePageDataChunkSaga(action: ChunkRequestAction): Saga<unknown> {
  const { page, index: chunkIndex, structureBlocks } = action.payload;
  return yield* storeChunk(action, function* () {
    // Turns positions in the chunk into positions in the page: with 4 blocks to a chunk, the
    // second block of chunk 2 gets 2 * 4 + 1 = 9. The count has to be the one that loadChunks
    // split the page by, or a late block would land in the wrong slot.
    const start = chunkIndex * (yield* select(selectMinConfigurablePageBlocksCount));
    return yield* all(
      structureBlocks.map((block, offset) => {
        const place = { page, chunkIndex, index: start + offset };
        return loadBriefly(place, () => loadBlock(block, place, action.payload));
      }),
    );
  });
}

export function* fetchDYDataSaga({
  block,
  dyRecommendationsFetchType,
  ...place
}: BlockPlace & { block: CmsBlock; dyRecommendationsFetchType: string }): Saga<BlockSlot> {
  try {
    const formattedBlock = prepareDyBlock(block, dyRecommendationsFetchType);
    const { dyId, dyType } = formattedBlock;
    // Recommendations are not waited for. The spawned task is already listening when the chunk
    // with this placeholder is stored, and replaces the placeholder afterwards.
    if (dyType === 'recommendation') {
      yield* spawn(guarded(injectSagas().fetchDYRecommendationInBackgroundSaga), {
        ...place,
        formattedBlock,
      });
      return { type: 'carouselLoading', data: { loading: true, title: '' } };
    }
    const service = injectPersonalizationService();
    // Only sliders are asked for with this value; other types are loaded by their id alone.
    const value = (yield* select(selectIsContentPreviewVisible)) ? 'show' : 'hide';
    const answer = yield* call(() =>
      dyType === 'slider'
        ? service.getBannerWithEvaluator({ name: 'isContentTeam', value }, dyId)
        : service.loadBanner(dyId),
    );
    return preparePageDataBlock(dyType, answer);
  } catch {
    // This also covers a block that prepareDyBlock could not read, not just a failed request.
    return undefined;
  }
}

/**
 * Sends no request itself. It hands getBlockDataSaga to fetchBlockInBackgroundSaga, which runs it
 * after the chunk has been stored.
 */
export function* fetchDYRecommendationInBackgroundSaga({
  formattedBlock,
  ...place
}: BlockPlace & { formattedBlock: PromoBlock }): Saga {
  const sagas = injectSagas();
  const {
    dyId: id,
    dyRecommendationsFetchType,
    field_promo_block_seo_text: titles,
  } = formattedBlock;

  function* getBlockDataSaga(): Saga<BlockSlot> {
    const answer = yield* call(sagas.fetchDYRecommendations, {
      id,
      context: { type: dyRecommendationsFetchType || 'OTHER' },
    });
    // Without an answer the empty value itself is returned, so the placeholder gives way to an
    // empty slot and not to a carousel without items. The title is the first text, or blank if
    // there is none.
    return (
      answer && { type: 'carousel', data: { items: answer.items, title: titles?.[0]?.value ?? '' } }
    );
  }
  yield* call(sagas.fetchBlockInBackgroundSaga, { ...place, getBlockDataSaga });
}

export function* resolveStaticBlockSaga({ originType, data }: StructureBlock): Saga<BlockSlot> {
  // The CMS name for the widget that the campaign path calls 'ilvoWidget'; both use the same saga.
  if (originType === 'staticWidget') return yield* call(injectSagas().fetchIlvoWidgetBlockDataSaga);
  if (originType !== 'static' || !data) return null;
  // A reference has to name its target: a first entry with an id but no block_title gives null,
  // and so does an empty list.
  if (data.type === 'block_reference' && !(data[0]?.id && data[0].block_title)) return null;
  return { type: 'static', data };
}

/** The block carries no data: the widget reads the loyalty state. */
export function* fetchIlvoWidgetBlockDataSaga(): Saga<BlockSlot> {
  try {
    // The refresh comes first, so the block is returned only after it has finished.
    yield* refreshMembership();
    return { type: 'ilvoWidget' };
  } catch {
    return undefined;
  }
}
