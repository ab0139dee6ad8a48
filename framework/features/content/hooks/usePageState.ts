import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import type { RootState } from '@framework/core/registry';
import { getErrorTexts } from '@framework/core/requests/errorTexts';
import { useLocale } from '@framework/services/hooks';

import * as selectors from '../model/selectors';

export function usePageState(url: string | readonly string[]) {
  const locale = useLocale();
  const usePage = <Value>(selector: (state: RootState, urls: typeof url) => Value) =>
    useSelector((state: RootState) => selector(state, url));
  const pageBlocks = usePage(selectors.selectConfigurablePageDataBlocks);
  const failure = usePage(selectors.selectConfigurablePageError);
  // A failed reload does not replace the blocks that are shown.
  const error = pageBlocks.length > 0 ? null : failure;

  return {
    pageBlocks,
    isStructureLoading: usePage(selectors.selectConfigurablePageStructureLoading),
    isDataLoading: useSelector(selectors.selectConfigurablePageDataLoading(url)),
    isPageLoaded: usePage(selectors.selectIsConfigurablePageLoaded),
    errorTexts: useMemo(() => (error ? getErrorTexts(error, '', locale) : null), [error, locale]),
  };
}
