/*
 * Draws the magazine list and a single article. Both screens take their page from the route, let a
 * data hook load the content, and leave loading, errors and retry to a SuspenseView. When a load
 * ends with nothing to show, EmptyPage takes the template's place.
 */
import type { ReactNode } from 'react';

import { configurableHomeScreenSettings } from '@framework/core/constants/content';
import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, useOrganism, useTemplate } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';

import { EmptyPage } from '../shared/EmptyPage';

export function MagazineListScreen(): ReactNode {
  const MagazineListTemplate = useTemplate('MagazineListTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  // The list can be opened without parameters, and then it uses the home page's url.
  const page = useRouteParams('magazineList')?.page ?? configurableHomeScreenSettings.url;
  const { loading, errorTexts, onTryAgainPress, ...list } = useHook('useMagazineListData')(page);

  // A link leads here even in a market that has no magazine.
  if (!useIsFeatureEnabled(['magazines'])) return <EmptyPage />;
  // The return for a switched-off feature stands after the hooks, because React needs the same
  // hooks in the same order on every render.
  return (
    <SuspenseView
      testID="magazine-list-suspense"
      loading={loading}
      error={errorTexts}
      onTryAgainPress={onTryAgainPress}
    >
      {list.items.length > 0 ? <MagazineListTemplate {...list} /> : <EmptyPage />}
    </SuspenseView>
  );
}

export function MagazineDetailsScreen(): ReactNode {
  const MagazineDetailsTemplate = useTemplate('MagazineDetailsTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  // Unlike the list, an article has no default, so its route must carry parameters.
  const { url, page } = useRouteParams('magazineDetails');
  const article = useHook('useMagazineDetailsData')(url, page);

  return (
    <SuspenseView
      testID="magazine-details-suspense"
      loading={article.isMagazineDetailsLoading}
      error={article.magazineDetailsErrorTexts}
      onTryAgainPress={article.onTryAgainPress}
    >
      {article.magazineDetails ? (
        <MagazineDetailsTemplate data={article.magazineDetails} />
      ) : (
        <EmptyPage />
      )}
    </SuspenseView>
  );
}
