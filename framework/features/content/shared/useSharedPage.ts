import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import type { ConfigurablePageSettings } from '@framework/core/constants/content';
import type { RootState } from '@framework/core/registry';

import { fetchConfigurablePageStructureRequest } from '../model/actions';
import type { ConfigurablePageBlock } from '../model/blocks';
import { selectConfigurablePageDataBlocks, selectConfigurablePages } from '../model/selectors';

const NO_BLOCKS: ConfigurablePageBlock[] = [];

/**
 * Loads a page that several screens share, each with a `pageName` of its own. It loads again for each new
 * `subject`, and when another screen has used the page meanwhile. Null loads nothing.
 */
export function useSharedPage(
  settings: ConfigurablePageSettings,
  pageName: string | undefined,
  subject: object | string | null,
) {
  const { url } = settings;
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const page = useSelector((state: RootState) => selectConfigurablePages(state)[url]);
  const blocks = useSelector((state: RootState) => selectConfigurablePageDataBlocks(state, url));

  const isLoading = Boolean(page?.isStructureLoading || page?.isDataLoading);
  const isOwn = page?.requestedPageName === pageName;
  const askedFor = useRef<typeof subject>(null);

  useEffect(() => {
    if (!isFocused && !isOwn) askedFor.current = null;
    // A request is dropped while the page's data load, so it waits for them.
    if (subject === null || !isFocused || isLoading || askedFor.current === subject) return;
    askedFor.current = subject;
    dispatch(fetchConfigurablePageStructureRequest({ ...settings, pageName }));
  }, [dispatch, settings, subject, pageName, isFocused, isLoading, isOwn]);

  // Until a structure arrives, the blocks are still those of the page's last load.
  const isCurrent = isOwn && !page?.isStructureLoading && !page?.structureError;
  return { blocks: isCurrent ? blocks : NO_BLOCKS, isLoading };
}
