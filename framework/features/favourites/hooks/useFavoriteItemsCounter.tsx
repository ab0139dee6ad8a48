/*
 * Keeps the number of favourites in the header of the current screen, taking it from the store and
 * setting it as a navigation option.
 */
import { useLayoutEffect, type ReactNode } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';

import { IS_NARROW_SCREEN } from '@framework/core/constants/layout';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useAtom, useAtomStyles } from '@framework/core/registry';

import { selectFavoriteProductsQuantity } from '../model/selectors';

/**
 * A component of its own, because the registry hooks cannot run in the plain headerRight callback.
 */
function HeaderCounter({ count }: { count: number }): ReactNode {
  const ListItemsCounter = useAtom('ListItemsCounter');
  const { counterHeaderWrapper } = useAtomStyles('listItemsCounterStylesCreator');
  // On a narrow screen, a count in the size of header buttons would run into the title.
  const { text } = useAtomStyles('headerButtonStylesCreator');

  return (
    <View style={counterHeaderWrapper}>
      <ListItemsCounter count={count} textStyle={!IS_NARROW_SCREEN && text} />
    </View>
  );
}

export function useFavoriteItemsCounter(isHidden: boolean): void {
  const navigation = useAppNavigation();
  const count = useSelector(selectFavoriteProductsQuantity);

  // A layout effect runs before the frame is painted, so an outdated count does not flash up.
  // Returning null for 0 or a hidden counter clears the one set earlier.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (count === 0 || isHidden ? null : <HeaderCounter count={count} />),
    });
  }, [navigation, count, isHidden]);
}
