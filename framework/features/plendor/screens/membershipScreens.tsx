/*
 * Draws the membership ID and the membership article. The ID screen only passes its hook's result
 * on, while the article is loaded as HTML and CSS by page url and shown in a web view.
 */
import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';
import { useConstantsService } from '@framework/services/hooks';

import { ARTICLE_PROPS } from '../templates/PointsDetailsTemplate';

export function MembershipIdScreen(): ReactNode {
  const MembershipIdTemplate = useTemplate('MembershipIdTemplate');
  return <MembershipIdTemplate {...useHook('useMembershipId')()} />;
}

export function MembershipInfoScreen(): ReactNode {
  const WebViewTemplate = useTemplate('WebViewTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const pageUrl = useConstantsService().simplePageUrls.membershipInfo;
  const page = useHook('useSimplePageData')({ pageUrl });

  // ARTICLE_PROPS is spread first, so the source, style and navigation handler given here win over
  // equal names in it.
  return (
    <SuspenseView loading={page.loading} error={page.error} onTryAgainPress={page.onTryAgainPress}>
      <WebViewTemplate
        {...ARTICLE_PROPS}
        source={{ html: page.html }}
        customStyle={page.css}
        onWebviewNavigationHandle={page.onWebviewNavigationHandle}
      />
    </SuspenseView>
  );
}
