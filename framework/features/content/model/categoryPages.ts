import type { RootState } from '@framework/core/registry';
import {
  selectSelectedL2Category,
  selectSelectedRootCategory,
} from '@framework/features/catalogue/model/selectors';

import {
  selectConfigurablePageDataBlocks,
  selectConfigurablePageError,
  selectIsConfigurablePageLoaded,
} from './selectors';

export const selectCurrentPageUrl = (state: RootState) =>
  selectSelectedRootCategory(state)?.url_path ?? '';

export const selectCurrentL2PageUrl = (state: RootState) =>
  selectSelectedL2Category(state)?.url_path || selectCurrentPageUrl(state);

type UrlSelector = (state: RootState) => string;

const blocksAt = (selectUrl: UrlSelector) => (state: RootState) =>
  selectConfigurablePageDataBlocks(state, selectUrl(state));

/** Also true before the page's load begins: the pages of other departments load after the selected one's. */
const isLoadingAt = (selectUrl: UrlSelector) => (state: RootState) => {
  const url = selectUrl(state);
  const isSettled =
    selectIsConfigurablePageLoaded(state, url) || !!selectConfigurablePageError(state, url);
  return !!url && !isSettled;
};

const errorAt = (selectUrl: UrlSelector) => (state: RootState) =>
  selectConfigurablePageError(state, selectUrl(state));

export const selectCurrentPageDataBlocks = blocksAt(selectCurrentPageUrl);
export const selectCurrentPageDataBlocksLoadingState = isLoadingAt(selectCurrentPageUrl);
export const selectCurrentPageError = errorAt(selectCurrentPageUrl);
export const selectCurrentL2PageDataBlocks = blocksAt(selectCurrentL2PageUrl);
export const selectCurrentL2PageDataBlocksLoadingState = isLoadingAt(selectCurrentL2PageUrl);
export const selectCurrentL2PageError = errorAt(selectCurrentL2PageUrl);
