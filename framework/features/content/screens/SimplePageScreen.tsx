/*
 * Shows a page's HTML in a web view, with loading, failure and retry handled by the SuspenseView
 * around it. The hook loads the page for the url of the route and also supplies the title, the
 * style and the handler for links pressed inside the HTML.
 */
import type { ReactNode } from 'react';

import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, useOrganism, useTemplate } from '@framework/core/registry';

import { usePageTitle } from '../hooks/usePageTitle';

export function SimplePageScreen(): ReactNode {
  const SuspenseView = useOrganism('SuspenseView');
  const WebViewTemplate = useTemplate('WebViewTemplate');
  // The route parameters have no fallback here, so navigation must supply them.
  const page = useHook('useSimplePageData')({ pageUrl: useRouteParams('simplePage').url });
  usePageTitle(page.pageName);

  return (
    <SuspenseView
      testID="simple_page_suspense"
      loading={page.loading}
      error={page.error}
      onTryAgainPress={page.onTryAgainPress}
    >
      <WebViewTemplate
        source={{ html: page.html }}
        customStyle={page.pageStyle}
        androidLayerType="hardware"
        automaticallyAdjustContentInsets
        allowsInlineMediaPlayback
        scrollEnabled={false}
        disableScrollableContainer={false}
        onWebviewNavigationHandle={page.onWebviewNavigationHandle}
      />
    </SuspenseView>
  );
}
