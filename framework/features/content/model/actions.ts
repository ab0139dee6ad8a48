import { createAction } from '@reduxjs/toolkit';

import { metaAction, requestActions, type RequestMeta } from '@framework/core/store/actions';
import type {
  MagazineArticle,
  MagazineTeasers,
  SimplePageContent,
} from '@framework/services/api/content.types';

import type { BlockSlot } from './blocks';
import type { PageDataRequest, PageRequest, PageStructure, StructureBlock } from './types';

interface OfPage {
  page: string;
}

type PageFailure = OfPage & { error: unknown };

/** Like `requestActions`, for a failure that also says which pages it concerns. */
const pageActions = <Payload, Result, Failure = PageFailure>(base: string) =>
  [
    metaAction<Payload>(`${base}_REQUEST`),
    metaAction<Result>(`${base}_SUCCESS`),
    metaAction<Failure>(`${base}_FAILURE`),
  ] as const;

export const [
  fetchConfigurablePageStructureRequest,
  fetchConfigurablePageStructureSuccess,
  fetchConfigurablePageStructureFailure,
] = pageActions<PageRequest, PageDataRequest>('FETCH_CONFIGURABLE_PAGE_STRUCTURE');

/** Ends a structure request that found its page's data still loading. */
export const skipConfigurablePageStructure = createAction<OfPage>(
  'SKIP_CONFIGURABLE_PAGE_STRUCTURE',
);

export const [
  refreshConfigurablePageStructureRequest,
  refreshConfigurablePageStructureSuccess,
  refreshConfigurablePageStructureFailure,
] = pageActions<PageRequest, PageDataRequest>('REFRESH_CONFIGURABLE_PAGE_STRUCTURE');

export const [
  fetchMultipleConfigurablePagesStructureRequest,
  fetchMultipleConfigurablePagesStructureSuccess,
  fetchMultipleConfigurablePagesStructureFailure,
] = pageActions<
  { urls: string[]; dyPageLayoutChoiceSelectorName?: string },
  PageStructure[],
  { urls: string[]; error: unknown }
>('FETCH_MULTIPLES_CONFIGURABLE_PAGES_STRUCTURE');

/** Clears the errors of pages that are read again. */
export const retryConfigurablePages = createAction<{ urls: string[] }>('RETRY_CONFIGURABLE_PAGES');

export const initConfigurablePageData = createAction<OfPage>('INIT_CONFIGURABLE_PAGE_DATA');

/** Begins a refresh of a page: it ends any earlier load, and the blocks stay up meanwhile. */
export const restartConfigurablePageData = createAction<OfPage>('RESTART_CONFIGURABLE_PAGE_DATA');

export const [
  fetchConfigurablePageDataRequest,
  fetchConfigurablePageDataSuccess,
  fetchConfigurablePageDataFailure,
] = pageActions<PageDataRequest, OfPage>('FETCH_CONFIGURABLE_PAGE_DATA');

/** The request is never dispatched: it is handed to a chunk loader, which puts what `meta` names. */
function chunkActions(base: string) {
  type OfChunk = OfPage & { chunkIndex: number };
  const successAction = createAction<
    OfChunk & { blocks: BlockSlot[]; structureBlocks?: StructureBlock[] }
  >(`${base}_SUCCESS`);
  const failureAction = createAction<OfChunk & { error: unknown; blockCount: number }>(
    `${base}_FAILURE`,
  );
  const request = (payload: PageDataRequest & { index: number }) => ({
    type: `${base}_REQUEST`,
    payload,
    meta: { successAction, failureAction },
  });
  return [request, successAction, failureAction] as const;
}

export const [
  fetchConfigurablePageDataChunkRequest,
  fetchConfigurablePageDataChunkSuccess,
  fetchConfigurablePageDataChunkFailure,
] = chunkActions('FETCH_CONFIGURABLE_PAGE_DATA_CHUNK');

export const [
  refreshConfigurablePageDataChunkRequest,
  refreshConfigurablePageDataChunkSuccess,
  refreshConfigurablePageDataChunkFailure,
] = chunkActions('REFRESH_CONFIGURABLE_PAGE_DATA_CHUNK');

export type ChunkRequestAction = ReturnType<typeof fetchConfigurablePageDataChunkRequest>;

export const setConfigurablePageDataBlock = createAction<
  OfPage & { blockIndex: number; block: BlockSlot }
>('SET_CONFIGURABLE_PAGE_DATA_BLOCK');

export const [, fetchMagazineSuccess, fetchMagazineFailure] = requestActions('FETCH_MAGAZINE');

export const [fetchMagazineItemsRequest, fetchMagazineItemsSuccess, fetchMagazineItemsFailure] =
  requestActions<
    OfPage & { offset: number; limit: number },
    OfPage & { offset: number; magazineItemsBlock: MagazineTeasers }
  >('FETCH_MAGAZINE_ITEMS');

/** Each address has a request state of its own, so that a failure shows only on the page that it concerns. */
const perUrl = <Payload extends { url: string }, Action>(
  request: ((payload: Payload, meta: RequestMeta) => Action) & { type: string },
) =>
  Object.assign((payload: Payload) => request(payload, { reducerId: payload.url }), {
    type: request.type,
  });

type OfArticle = OfPage & { url: string };

const [articleRequest, fetchMagazineDetailsSuccess, fetchMagazineDetailsFailure] = requestActions<
  OfArticle,
  OfArticle & { magazineDetails: MagazineArticle }
>('FETCH_MAGAZINE_DETAILS');
export const fetchMagazineDetailsRequest = perUrl(articleRequest);
export { fetchMagazineDetailsFailure, fetchMagazineDetailsSuccess };

const [simplePageRequest, fetchSimplePageRequestSuccess, fetchSimplePageRequestFailure] =
  requestActions<{ url: string }, { url: string; data: SimplePageContent }>('FETCH_SIMPLE_PAGE');
export const fetchSimplePageRequest = perUrl(simplePageRequest);
export { fetchSimplePageRequestFailure, fetchSimplePageRequestSuccess };
