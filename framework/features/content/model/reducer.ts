/*
 * Holds the state of each content page under its url: its structure, its drawn blocks, its
 * magazine lists and its loading flags. Each handler turns an action into changes, pairs of a url
 * and the fields to set, and the reducer merges them into the pages. Structure comes first, then a
 * data request empties the blocks, and chunks are added in page order. Single blocks can later be
 * replaced by position, so places must stay stable, and empty ones are only filtered out in the
 * selectors.
 */
import type { Reducer, UnknownAction } from '@reduxjs/toolkit';

import { configurableHomeScreenSettings } from '@framework/core/constants/content';
import { sessionEnded } from '@framework/core/sagas/session';
import { isDeepEqual } from '@framework/core/utils/isDeepEqual';

import * as actions from './actions';
import { inPlace, keepShownBlock, refreshBlocks } from './pageBlocks';
import type { ConfigurablePageState, PageEntry } from './types';

/**
 * It has no hasStructure, so spreading it over an existing page does not clear that field.
 */
const FRESH_PAGE: PageEntry = {
  name: '',
  structureBlocks: [],
  dataBlocks: [],
  isStructureLoading: false,
  isDataLoading: false,

  magazineItemsBlock: {
    current_page_count: 0,
    items: [],
    total_view_count: 0,
    type: '',
    view_title: '',
  },
};

const STRUCTURE_LOADING = { isStructureLoading: true, structureError: undefined };
/**
 * The error is named although it is undefined: the merge keeps whatever a change does not name, so
 * an old error would otherwise stay.
 */
const STRUCTURE_LOADED = {
  isStructureLoading: false,
  structureError: undefined,
  hasStructure: true,
};

/**
 * The fields are a partial page. A missing field keeps its value, while one set to undefined is
 * cleared.
 */
type Change = [url: string, fields: PageEntry];

function structureChanges(
  state: ConfigurablePageState,
  action: UnknownAction,
): Change[] | undefined {
  if (actions.fetchConfigurablePageStructureRequest.match(action)) {
    const { url, pageName: requestedPageName } = action.payload;
    // Blocks and hasStructure are left alone, so a page that is already shown stays while its
    // structure loads again.
    return [[url, { ...STRUCTURE_LOADING, requestedPageName }]];
  }
  if (actions.fetchConfigurablePageStructureSuccess.match(action)) {
    const { page, pageName: name, structureBlocks } = action.payload;
    return [[page, { ...STRUCTURE_LOADED, name, structureBlocks }]];
  }
  if (actions.fetchConfigurablePageStructureFailure.match(action)) {
    const { page, error } = action.payload;
    return [[page, { isStructureLoading: false, structureError: error }]];
  }
  if (actions.skipConfigurablePageStructure.match(action)) {
    return [[action.payload.page, { isStructureLoading: false }]];
  }
  if (actions.refreshConfigurablePageStructureRequest.match(action)) {
    // Sets no loading flag, as the page stays on view during a refresh. For an unknown url, it
    // creates an empty entry.
    return [[action.payload.url, {}]];
  }
  if (actions.refreshConfigurablePageStructureSuccess.match(action)) {
    const { page, pageName: name, structureBlocks } = action.payload;
    return [[page, { name, structureBlocks, hasStructure: true, structureError: undefined }]];
  }
  // Here the pages start over, blocks included. hasStructure must be reset by name: if an old true
  // survived, a failure would be taken for one behind a shown page and its error would be dropped.
  if (actions.fetchMultipleConfigurablePagesStructureRequest.match(action)) {
    return action.payload.urls.map((url) => [
      url,
      { ...FRESH_PAGE, ...STRUCTURE_LOADING, hasStructure: false },
    ]);
  }
  if (actions.retryConfigurablePages.match(action)) {
    return action.payload.urls.map((url) => [url, { structureError: undefined }]);
  }
  if (actions.fetchMultipleConfigurablePagesStructureSuccess.match(action)) {
    return action.payload.map(({ url, name, categoryPageName, structureBlocks }) => [
      url,
      { ...STRUCTURE_LOADED, name, categoryPageName, structureBlocks },
    ]);
  }
  if (actions.fetchMultipleConfigurablePagesStructureFailure.match(action)) {
    const { urls, error } = action.payload;
    return urls.map((url) => [
      url,
      // The error must not replace a page that is shown.
      { isStructureLoading: false, structureError: state[url]?.hasStructure ? undefined : error },
    ]);
  }
  return undefined;
}

function dataChanges(state: ConfigurablePageState, action: UnknownAction): Change[] | undefined {
  const blocksOf = (page: string) => state[page]?.dataBlocks ?? [];

  if (
    actions.initConfigurablePageData.match(action) ||
    actions.fetchConfigurablePageDataRequest.match(action)
  ) {
    // Chunks append to this list, so it has to be emptied first, or a second load would add its
    // blocks after the old ones.
    return [[action.payload.page, { dataBlocks: [], isDataLoading: true }]];
  }
  if (
    actions.fetchConfigurablePageDataSuccess.match(action) ||
    actions.fetchConfigurablePageDataFailure.match(action) ||
    actions.restartConfigurablePageData.match(action)
  ) {
    return [[action.payload.page, { isDataLoading: false }]];
  }
  if (actions.fetchConfigurablePageDataChunkSuccess.match(action)) {
    const { page, blocks } = action.payload;
    // With 4 blocks held, a chunk of 2 gets the places 4 and 5. Blocks held before keep their
    // places and so stay the same objects.
    return [[page, { dataBlocks: inPlace([...blocksOf(page), ...blocks]) }]];
  }
  // The background jobs of later chunks write by position, so a failed chunk keeps its places.
  if (actions.fetchConfigurablePageDataChunkFailure.match(action)) {
    const { page, blockCount } = action.payload;
    // null means that nothing is to be drawn here, whereas undefined means that the block is not
    // there yet.
    const emptySlots = Array.from({ length: blockCount }, () => null);
    return [[page, { dataBlocks: [...blocksOf(page), ...emptySlots] }]];
  }
  if (actions.refreshConfigurablePageDataChunkSuccess.match(action)) {
    const { page, structureBlocks, blocks } = action.payload;
    // The new structure is compared with the one still in the state, so this action must come
    // before refreshConfigurablePageStructureSuccess. Stored first, the new structure would match
    // itself, and an old block could stay in the place of a different one.
    return [[page, { dataBlocks: inPlace(refreshBlocks(state[page], blocks, structureBlocks)) }]];
  }
  if (actions.setConfigurablePageDataBlock.match(action)) {
    const { page, blockIndex, block } = action.payload;
    const dataBlocks = [...blocksOf(page)];
    // A null is written as it is and empties the place; undefined reports a failed read. An index
    // past the end leaves holes in the list, which inPlace fills with undefined.
    dataBlocks[blockIndex] = block === undefined ? keepShownBlock(dataBlocks[blockIndex]) : block;
    return [[page, { dataBlocks: inPlace(dataBlocks) }]];
  }
  return undefined;
}

function magazineChanges(
  state: ConfigurablePageState,
  action: UnknownAction,
): Change[] | undefined {
  if (actions.fetchMagazineDetailsSuccess.match(action)) {
    const { page, url, magazineDetails } = action.payload;
    return [[page, { articles: { ...state[page]?.articles, [url]: magazineDetails } }]];
  }
  if (!actions.fetchMagazineItemsSuccess.match(action)) return undefined;

  const { page, offset, magazineItemsBlock } = action.payload;
  const held = state[page]?.magazineItemsBlock;
  // An offset of 0, or none, is the first portion of the list and replaces what is held, except in
  // the case below.
  if (!offset) {
    const { items = [] } = magazineItemsBlock;
    // If the first articles have not changed, those that another tab has loaded after them stay.
    const isHeld = items.length > 0 && isDeepEqual(items, held?.items?.slice(0, items.length));
    // With 30 items held and the same first 10 coming in, the 30 stay, while the total and the
    // other fields are taken from the new answer.
    const kept = isHeld ? { items: held?.items } : undefined;
    return [[page, { magazineItemsBlock: { ...magazineItemsBlock, ...kept } }]];
  }
  // A portion is accepted only if it starts where the held list ends. With 20 held, a repeated
  // answer for offset 10 or an early one for 30 is ignored, so the list gets neither duplicates
  // nor gaps.
  if (held?.items?.length !== offset) return undefined;
  const items = [...held.items, ...(magazineItemsBlock.items ?? [])];
  return [[page, { magazineItemsBlock: { ...held, items } }]];
}

/** The end of the session cancels all loads, so a page that was only half loaded must load anew. */
function sessionChanges(state: ConfigurablePageState, action: UnknownAction): Change[] | undefined {
  if (!sessionEnded.match(action)) return undefined;
  // Half-loaded pages lose their blocks and count as never loaded. In the others, placeholders are
  // removed, as the jobs that would have filled them are gone.
  return Object.entries(state).map(([url, page = {}]) => [
    url,
    {
      isStructureLoading: false,
      isDataLoading: false,
      ...(page.isDataLoading
        ? { hasStructure: false, dataBlocks: undefined }
        : { dataBlocks: page.dataBlocks?.map(keepShownBlock) }),
    },
  ]);
}

const initialState: ConfigurablePageState = { [configurableHomeScreenSettings.url]: FRESH_PAGE };

export const configurablePage: Reducer<ConfigurablePageState> = (state = initialState, action) => {
  // A handler gives undefined for an action it does not know, which passes it on to the next. An
  // empty list of changes also ends the search.
  const changes =
    structureChanges(state, action) ??
    dataChanges(state, action) ??
    magazineChanges(state, action) ??
    sessionChanges(state, action);
  // Returning the same object tells subscribers that nothing has changed.
  if (!changes) return state;
  const entries = changes.map(([url, fields]) => [url, { ...state[url], ...fields }] as const);
  return { ...state, ...Object.fromEntries(entries) };
};
