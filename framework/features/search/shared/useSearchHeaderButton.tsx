/*
 * Gives a screen a header button that opens the product search. The button comes from the registry
 * and goes into the navigator's options once search is known to be available.
 */
import { useLayoutEffect } from 'react';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useAtom } from '@framework/core/registry';

/** Puts a button in the screen's header that opens an empty search. */
export function useSearchHeaderButton(
  isSearchAvailable: boolean | undefined,
  testID: string,
): void {
  const navigation = useAppNavigation();
  const HeaderButton = useAtom('HeaderButton');

  useLayoutEffect(() => {
    // Availability is undefined until known, which counts as no, so the header options stay
    // untouched.
    if (!isSearchAvailable) return;
    const headerRight = () => (
      <HeaderButton
        testID={testID}
        name="Search"
        shouldIconBeTransformedForRTL={false}
        onPress={() => navigation.navigate('productSearch', { clearInput: true })}
      />
    );
    navigation.setOptions({ headerRight });
  }, [navigation, HeaderButton, isSearchAvailable, testID]);
}
