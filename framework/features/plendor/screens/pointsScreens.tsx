/*
 * Draws the member's points and the article on how they are collected. Both screens leave loading,
 * errors and retry to SuspenseView and give the template only what it displays.
 */
import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';
import { useConstantsService } from '@framework/services/hooks';

export function MyPointsScreen(): ReactNode {
  const MyPointsTemplate = useTemplate('MyPointsTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  // These three are taken out because SuspenseView uses them; a retry runs loadMyPoints again.
  const { fetchLoading, fetchError, loadMyPoints, ...points } = useHook('useMyPoints')();

  return (
    <SuspenseView loading={fetchLoading} error={fetchError} onTryAgainPress={loadMyPoints}>
      <MyPointsTemplate {...points} />
    </SuspenseView>
  );
}

export function PointsDetailsScreen(): ReactNode {
  const PointsDetailsTemplate = useTemplate('PointsDetailsTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const pageUrl = useConstantsService().simplePageUrls.howAreMyPointsCollected;
  // The page is chosen by its url from the constants service, so the hook itself is not tied to
  // this article.
  const page = useHook('useSimplePageData')({ pageUrl });

  return (
    <SuspenseView loading={page.loading} error={page.error} onTryAgainPress={page.onTryAgainPress}>
      <PointsDetailsTemplate
        html={page.html}
        css={page.pageStyle}
        onWebviewNavigationHandle={page.onWebviewNavigationHandle}
      />
    </SuspenseView>
  );
}
