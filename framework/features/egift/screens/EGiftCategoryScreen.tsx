/*
 * Builds a gift card landing page from content blocks found by the route's url. Content and card
 * data come from two hooks; SuspenseView covers the loading of either and the errors of the
 * content. The snackbar sits outside it, so its messages do not depend on the blocks being shown.
 */
import { useEffect, useLayoutEffect, useState, type ReactNode } from 'react';

import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, useMolecule, useOrganism, useTemplate } from '@framework/core/registry';
import { EmptyPage } from '@framework/features/content/shared/EmptyPage';
import { useTimeout } from '@framework/ui/hooks/useTimeout';

/** The page's web views would make the opening transition stutter. */
const TRANSITION_MS = 300;

export function EGiftCategoryScreen(): ReactNode {
  const Template = useTemplate('GiftCardLandingTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const Snackbar = useMolecule('Snackbar');
  const navigation = useAppNavigation();
  const { url = '' } = useRouteParams('eGiftCategory');
  const page = useHook('useAdvancedPageData')({ url });
  const { snackBarProps, isDataLoading, ...handlers } = useHook('useEGiftCategoryLogic')({
    pageUrl: url,
  });

  // A layout effect sets the title before the screen is painted, and again when the page name
  // changes.
  useLayoutEffect(
    () => navigation.setOptions({ title: page.pageName }),
    [navigation, page.pageName],
  );

  const [isShown, setIsShown] = useState(false);
  const { start } = useTimeout();
  useEffect(() => start(() => setIsShown(true), TRANSITION_MS), [start]);
  // The hooks above run from the first render, so their work goes on during the 300 ms. A hook
  // placed below this return would break React's fixed hook order.
  if (!isShown) return null;

  return (
    <>
      <SuspenseView
        testID="suspenseView"
        loading={isDataLoading || page.isStructureLoading}
        error={page.errorTexts}
        onTryAgainPress={page.onTryAgainPress}
      >
        {page.pageBlocks.length > 0 ? (
          <Template {...handlers} pageBlocks={page.pageBlocks} />
        ) : (
          <EmptyPage />
        )}
      </SuspenseView>
      <Snackbar {...snackBarProps} />
    </>
  );
}
