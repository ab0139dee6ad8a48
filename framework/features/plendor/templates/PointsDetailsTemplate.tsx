/*
 * Shows an article from an HTML string in the shared web view template, styled by the given CSS.
 * The fixed web view settings come from `ARTICLE_PROPS`, and messages from the page go to the
 * caller's handler.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTemplate, useTemplateStyles } from '@framework/core/registry';
import type { WebViewProps } from '@framework/platform/webView/types';

interface PointsDetailsTemplateProps {
  html: string;
  css: string;
  /**
   * Has the type of the web view's `onMessage`, so it receives message events despite its name.
   */
  onWebviewNavigationHandle: WebViewProps['onMessage'];
}

/** An editorial page that scrolls in a container, as the web view itself does not. */
export const ARTICLE_PROPS = {
  androidLayerType: 'hardware',
  automaticallyAdjustContentInsets: true,
  allowsInlineMediaPlayback: true,
  scrollEnabled: false,
  disableScrollableContainer: false,
} as const;

export function PointsDetailsTemplate({
  html,
  css,
  onWebviewNavigationHandle,
}: PointsDetailsTemplateProps): ReactNode {
  const WebViewTemplate = useTemplate('WebViewTemplate');
  const styles = useTemplateStyles('pointsDetailsTemplateStylesCreator');

  // The shared settings are spread first, so a prop written after them overrides its namesake
  // there.
  return (
    <View style={styles.container}>
      <WebViewTemplate
        {...ARTICLE_PROPS}
        containerAlignment
        source={{ html }}
        customStyle={css}
        onWebviewNavigationHandle={onWebviewNavigationHandle}
      />
    </View>
  );
}
