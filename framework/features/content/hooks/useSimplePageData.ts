import { useCallback, useLayoutEffect, useMemo, useState } from 'react';
import { useDispatch } from 'react-redux';

import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import type { SimplePageContent } from '@framework/services/api/content.types';
import { useLocale } from '@framework/services/hooks';

import { fetchSimplePageRequest } from '../model/actions';
import { collapseWhiteSpace, defaultHtmlFormatter } from '../model/html';
import { useCommonCssStyles } from '../shared/useCommonCssStyles';
import { useWebViewNavigationHandler } from '../shared/useWebViewNavigationHandler';

interface SimplePageOptions {
  pageUrl?: string;
  htmlFormatter?: (html: string) => string;
  cssFormatter?: (css: string) => string;
  shouldLoadData?: boolean;
}

export function useSimplePageData({
  pageUrl = '',
  htmlFormatter,
  cssFormatter,
  shouldLoadData = true,
}: SimplePageOptions) {
  const dispatch = useDispatch();
  const request = useMemo(() => fetchSimplePageRequest({ url: pageUrl }), [pageUrl]);
  const [shown, setShown] = useState<{ url: string; name: string; html: string; css: string }>();
  const page = shown?.url === pageUrl ? shown : undefined;

  useOnRequestSuccess<{ data: SimplePageContent }>(request, ({ data }) => {
    const { name = '', html = '', js = '', css = '' } = data;
    setShown({
      url: pageUrl,
      name,
      html: htmlFormatter?.(html) ?? defaultHtmlFormatter(html, js),
      css: cssFormatter?.(css) ?? css,
    });
  });

  const load = useCallback(() => {
    if (pageUrl) dispatch(request);
  }, [dispatch, pageUrl, request]);
  useLayoutEffect(() => {
    if (shouldLoadData) load();
  }, [shouldLoadData, load]);

  const { loading } = useRequestLoading(request);
  const { errorTexts } = useOnRequestError(request, '');

  // The fonts are read from files, and may come after the page.
  const fontFaces = useHook('useBase64Fonts')();
  const css = useMemo(
    () => (page ? collapseWhiteSpace(page.css + fontFaces) : ''),
    [page, fontFaces],
  );

  const commonCssStyle = useCommonCssStyles();
  const contentDirection = useHook('useDirectionSupport')();
  const { isRTL } = useLocale();

  return {
    html: page?.html ?? '',
    css,
    pageName: page?.name ?? '',
    // The same page may load in another tab, which must not replace what the shopper reads here.
    loading: loading && !page,
    error: page ? null : errorTexts,
    onTryAgainPress: load,
    onWebviewNavigationHandle: useWebViewNavigationHandler(),
    commonCssStyle,
    contentDirection,
    /** The page's own styles with the layout's direction and the app's colours and fonts. */
    pageStyle: css + (isRTL ? contentDirection : '') + commonCssStyle,
  };
}
