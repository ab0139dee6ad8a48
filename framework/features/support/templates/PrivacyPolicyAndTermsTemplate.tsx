/*
 * Shows a content page's html in a web view, styled by the page's own css and the common css.
 * InformationPage uses it when no child function draws the page.
 */
import { memo, type ReactNode } from 'react';

import { useTemplate } from '@framework/core/registry';
import { useCommonCssStyles } from '@framework/features/content/shared/useCommonCssStyles';
import type { WebViewProps } from '@framework/platform/webView/types';

export interface PageTemplateProps {
  html: string;
  css: string;
  /**
   * Has the type of the web view's message handler, although its name speaks of navigation.
   */
  onWebviewNavigationHandle: WebViewProps['onMessage'];
}

export const PrivacyPolicyAndTermsTemplate = memo(function PrivacyPolicyAndTermsTemplate({
  html,
  css,
  onWebviewNavigationHandle,
}: PageTemplateProps): ReactNode {
  const WebViewTemplate = useTemplate('WebViewTemplate');
  // Joined after the page's css, so at equal specificity the common rules win.
  const commonCssStyle = useCommonCssStyles();

  return (
    <WebViewTemplate
      source={{ html }}
      customStyle={css + commonCssStyle}
      containerAlignment
      disableScrollableContainer={false}
      androidLayerType="hardware"
      automaticallyAdjustContentInsets
      allowsInlineMediaPlayback
      onWebviewNavigationHandle={onWebviewNavigationHandle}
    />
  );
});
