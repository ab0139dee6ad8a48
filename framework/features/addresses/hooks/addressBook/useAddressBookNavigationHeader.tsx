/*
 * Changes the header buttons when the address book runs under the route name `manageAddressBook`:
 * the left side goes empty and a cross on the right leads back. Under other names the header is
 * left alone.
 */
import { useRoute } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useAtom } from '@framework/core/registry';

/** Over the checkout, the address book is closed rather than gone back from. */
export function useAddressBookNavigationHeader(): void {
  const HeaderButton = useAtom('HeaderButton');
  const navigation = useAppNavigation();
  const { name } = useRoute();

  // A layout effect, so the usual back button does not flash up before the cross.
  useLayoutEffect(() => {
    if (name !== 'manageAddressBook') return;
    const closeButton = (
      <HeaderButton testID="headerButton" name="Cross" onPress={() => navigation.goBack()} />
    );
    navigation.setOptions({ headerLeft: renderNothing, headerRight: () => closeButton });
  }, [HeaderButton, navigation, name]);
}

/**
 * An empty view is needed, as an undefined `headerLeft` would bring back the default back button.
 */
const renderNothing = () => <View />;
