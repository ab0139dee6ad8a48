/*
 * Sets the error screen's header in one layout effect that merges the route's title and a search
 * button into the navigation options. A missing title or a false flag leaves its key out, so that
 * option is not overwritten with undefined.
 */
import { useLayoutEffect } from 'react';

import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useAtom } from '@framework/core/registry';

export function useDeeplinkErrorNavigationHeader({ isSearchAvailable = false } = {}): void {
  const navigation = useAppNavigation();
  const HeaderButton = useAtom('HeaderButton');
  const title = useRouteParams('deeplinkErrorScreen')?.title;

  useLayoutEffect(() => {
    const searchButton = () => (
      <HeaderButton
        testID="searchButton"
        name="Search"
        shouldIconBeTransformedForRTL={false}
        onPress={() => navigation.navigate('productSearch', { clearInput: true })}
      />
    );
    navigation.setOptions({
      ...(title && { title }),
      ...(isSearchAvailable && { headerRight: searchButton }),
    });
  }, [navigation, HeaderButton, title, isSearchAvailable]);
}
