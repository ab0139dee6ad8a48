/*
 * Shows the size guide, a page that arrives as HTML, inside a web view. `useSimplePageData`
 * supplies the markup, the styles, the loading and error state and the handlers. `SuspenseView`
 * takes the state and the retry handler, and the template takes the rest, so the screen keeps no
 * state itself.
 */
import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';
import { injectConstantsService } from '@framework/services/inject';

export function SizeGuideScreen(): ReactNode {
  const SuspenseView = useOrganism('SuspenseView');
  const WebViewTemplate = useTemplate('WebViewTemplate');
  const page = useHook('useSimplePageData')({
    pageUrl: injectConstantsService().simplePageUrls.sizeGuide,
  });

  return (
    <SuspenseView
      testID="size_guide_view"
      loading={page.loading}
      error={page.error}
      onTryAgainPress={page.onTryAgainPress}
    >
      <WebViewTemplate
        source={{ html: page.html }}
        customStyle={page.css + page.commonCssStyle}
        androidLayerType="hardware"
        automaticallyAdjustContentInsets
        allowsInlineMediaPlayback
        disableScrollableContainer={false}
        containerAlignment
        onWebviewNavigationHandle={page.onWebviewNavigationHandle}
      />
    </SuspenseView>
  );
}
