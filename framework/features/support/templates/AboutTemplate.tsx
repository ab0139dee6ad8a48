/*
 * Draws the about page in a web view and hands the social networks block to it as a footer
 * element. Props not picked out by name, such as the social buttons and the link handlers, are
 * collected and passed to that footer.
 */
import { memo, type ReactNode } from 'react';

import { useTemplate } from '@framework/core/registry';
import type { WebViewProps } from '@framework/platform/webView/types';

import type { PageTemplateProps } from './PrivacyPolicyAndTermsTemplate';
import { SocialNetworks, type SocialNetworksProps } from './SocialNetworks';

interface AboutTemplateProps
  extends
    PageTemplateProps,
    SocialNetworksProps,
    Pick<WebViewProps, 'onShouldStartLoadWithRequest'> {}

/**
 * memo skips a render while the props are shallowly equal, so a new socialButtons array or a new
 * handler draws the page again.
 */
export const AboutTemplate = memo(function AboutTemplate({
  html,
  css,
  onWebviewNavigationHandle,
  onShouldStartLoadWithRequest,
  ...footer
}: AboutTemplateProps): ReactNode {
  const WebViewTemplate = useTemplate('WebViewTemplate');

  // The page's css goes in alone, without the common styles that PrivacyPolicyAndTermsTemplate
  // appends.
  return (
    <WebViewTemplate
      source={{ html }}
      customStyle={css}
      scrollEnabled={false}
      disableScrollableContainer={false}
      automaticallyAdjustContentInsets
      allowsInlineMediaPlayback
      onWebviewNavigationHandle={onWebviewNavigationHandle}
      onShouldStartLoadWithRequest={onShouldStartLoadWithRequest}
      rednerFooter={<SocialNetworks {...footer} />}
    />
  );
});
