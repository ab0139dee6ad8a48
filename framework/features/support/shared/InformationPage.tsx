import type { ReactNode } from 'react';

import { type Hooks, useHook, useOrganism, useTemplate } from '@framework/core/registry';
import { injectConstantsService } from '@framework/services/inject';

type Page = ReturnType<Hooks['useSimplePageData']>;

interface InformationPageProps {
  name: keyof ReturnType<typeof injectConstantsService>['simplePageUrls'];
  /** Draws the loaded page, in place of the plain web view. */
  children?: (page: Page) => ReactNode;
}

/** One of the brand's content pages, with its loading and error views. */
export function InformationPage({ name, children }: InformationPageProps): ReactNode {
  const SuspenseView = useOrganism('SuspenseView');
  const PlainPage = useTemplate('PrivacyPolicyAndTermsTemplate');
  const page = useHook('useSimplePageData')({
    pageUrl: injectConstantsService().simplePageUrls[name],
  });

  return (
    <SuspenseView
      testID="suspenseView"
      loading={page.loading}
      error={page.error}
      onTryAgainPress={page.onTryAgainPress}
    >
      {children?.(page) ?? (
        <PlainPage
          html={page.html}
          css={page.css}
          onWebviewNavigationHandle={page.onWebviewNavigationHandle}
        />
      )}
    </SuspenseView>
  );
}
