/*
 * Gives the empty bag its two ways out, to the home screen and to the favourites, which are a tab
 * or a part of the account depending on the flag.
 */
import { CommonActions } from '@react-navigation/native';

import { useAppNavigation } from '@framework/core/navigation/hooks';

const openFavouritesTab = () =>
  CommonActions.navigate('favouritesNavigator', { screen: 'favourites' });

/**
 * Both routes are put on the stack, so going back from the favourites leads to the account home.
 */
const openFavouritesInAccount = () =>
  CommonActions.navigate('myAccount', {
    state: { routes: [{ name: 'myAccountHome' }, { name: 'favourites' }] },
  });

export function useEmptyShoppingCartData(areFavouritesInAccount = false) {
  const navigation = useAppNavigation();
  return {
    onPressContinueShopping: () => navigation.navigate('home', { screen: 'mainHome' }),
    onPressViewMyFavourites: () =>
      navigation.dispatch(areFavouritesInAccount ? openFavouritesInAccount() : openFavouritesTab()),
  };
}
