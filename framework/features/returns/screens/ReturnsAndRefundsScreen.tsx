import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate, useTemplateStyles } from '@framework/core/registry';
import { useConstantsService } from '@framework/services/hooks';

export function ReturnsAndRefundsScreen(): ReactNode {
  const SuspenseView = useOrganism('SuspenseView');
  const WebViewTemplate = useTemplate('WebViewTemplate');
  const styles = useTemplateStyles('webViewTemplateStylesCreator');
  const pageUrl = useConstantsService().simplePageUrls.returnsRefunds;
  const page = useHook('useSimplePageData')({ pageUrl });

  return (
    <SuspenseView
      testID="returns_and_refunds_suspense_view"
      loading={page.loading}
      error={page.error}
      onTryAgainPress={page.onTryAgainPress}
    >
      <WebViewTemplate
        source={{ html: page.html }}
        customStyle={page.css + page.commonCssStyle}
        webviewContainerStyle={styles.selfAlignContainer}
        containerAlignment
        androidLayerType="hardware"
        automaticallyAdjustContentInsets
        allowsInlineMediaPlayback
        scalesPageToFit
        scrollEnabled
        onWebviewNavigationHandle={page.onWebviewNavigationHandle}
      />
    </SuspenseView>
  );
}
