/*
 * Sets up the header buttons of the feed's screens through one shared hook, with a back arrow on
 * the left and a cross on the right. The cross goes back either from the current screen or from
 * the parent navigator, which leaves the whole feed in one step. The shared hook returns the
 * cross's handler, which the success screen reuses for its "continue shopping" button.
 */
import { useLayoutEffect } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHeaderButton } from '@framework/ui/hooks/useHeaderButton';

interface FeedHeader {
  /** Whether the cross closes this screen or the whole feed. */
  crossCloses: 'screen' | 'feed';
  hasBack?: boolean;
  testIDs?: [back: string, cross: string];
}

function useFeedHeader({ crossCloses, hasBack = true, testIDs }: FeedHeader) {
  const navigation = useAppNavigation();
  const [backID, crossID] = testIDs ?? ['headerButton', 'headerButton'];
  // getParent gives undefined when there is no enclosing navigator, and the press then does
  // nothing.
  const close = useStaticCallback(() =>
    (crossCloses === 'feed' ? navigation.getParent() : navigation)?.goBack(),
  );
  const back = { testID: backID, name: 'Arrow Left', onPress: () => navigation.goBack() } as const;

  // Called even without a back button, because hooks must not be conditional.
  useHeaderButton('headerLeft', hasBack ? back : undefined);
  useHeaderButton('headerRight', { testID: crossID, name: 'Cross', onPress: close });
  // The swipe follows the arrow. Otherwise a screen without an arrow could still be swiped away,
  // back to the one before it.
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: hasBack }), [navigation, hasBack]);

  return close;
}

const SIDED_IDS: FeedHeader['testIDs'] = ['headerButton_left', 'headerButton_right'];

export function useInstagramFeedCategoryHeader(): void {
  useFeedHeader({ crossCloses: 'screen', testIDs: SIDED_IDS });
}

export function useInstagramFeedCategoriesMediaScreenHeader(): void {
  const navigation = useAppNavigation();
  const { screenName } = useRouteParams('instagramFeedCategoriesMedia');
  // Runs again when the category menu changes screenName through setParams, so the title follows
  // the chosen category.
  useLayoutEffect(() => navigation.setOptions({ title: screenName }), [navigation, screenName]);
  useFeedHeader({ crossCloses: 'screen' });
}

export function useInstagramFeedExploringStyleHeader(): void {
  useFeedHeader({ crossCloses: 'feed', testIDs: SIDED_IDS });
}

export function useInstagramFeedReportPhotoHeader(): void {
  useFeedHeader({ crossCloses: 'feed' });
}

export function useInstagramFeedReportPhotoSuccessHeader() {
  return { onContinueShoppingPress: useFeedHeader({ crossCloses: 'feed', hasBack: false }) };
}
