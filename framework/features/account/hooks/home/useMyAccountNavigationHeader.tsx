/*
 * Sets the header of the account home through the registry's `useHeaderNavigationOptions`: the
 * title, the colour and up to two badge buttons. The favourites button depends on the caller's
 * option and the inbox button on a feature toggle. The two navigation callbacks behind the buttons
 * are also returned, so a caller can open the same screens from elsewhere.
 */
import { useCallback, useMemo } from 'react';
import { useSelector } from 'react-redux';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useAtom, useHook } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import { selectIsUserAuthorized, selectUserNames } from '@framework/core/user/selectors';
import { selectFavoritesTabBarBadge } from '@framework/features/favourites/model/selectors';
import { selectNotificationInboxDataIsRead } from '@framework/features/inbox/model/selectors';
import { useLocale } from '@framework/services/hooks';
import type { HeaderButtonProps } from '@framework/ui/atoms/buttons/HeaderButton';

/**
 * Both fields are optional, and so is the whole object: a call without arguments gives no
 * favourites button and the navigator's colour.
 */
interface HeaderOptions {
  withFavouritesButton?: boolean;
  /** Guests keep the navigator's colour. */
  backgroundColor?: string;
}

/**
 * Visibility comes in as an argument because hooks may not be called conditionally; a hidden
 * button yields false, which React renders as nothing.
 */
function useDotButton(isShown: boolean, { testID, name, badge, onPress }: HeaderButtonProps) {
  const HeaderButton = useAtom('HeaderButton');
  // The memo depends on the single fields, since the callers build a new props object at each
  // render and that object would defeat it.
  return useMemo(
    () =>
      isShown && (
        <HeaderButton
          testID={testID}
          name={name}
          badge={badge}
          badgeWithCounter={false}
          shouldIconBeTransformedForRTL={false}
          onPress={onPress}
        />
      ),
    [HeaderButton, isShown, testID, name, badge, onPress],
  );
}

export function useMyAccountNavigationHeader({
  withFavouritesButton = false,
  backgroundColor,
}: HeaderOptions = {}) {
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const isAuthorized = useSelector(selectIsUserAuthorized);
  const { firstName } = useSelector(selectUserNames);
  const { sendNotificationInboxBellTapEvent } = useHook('useNotificationInboxAnalytics')();

  // Memoised because it is a dependency of the button's memo; a new function at each render would
  // rebuild the button.
  const navigateToFavourites = useCallback(() => navigation.navigate('favourites'), [navigation]);
  const navigateToNotificationInbox = useCallback(() => {
    // The tap is reported before the navigation, and also when the caller uses the returned
    // callback instead of the bell.
    sendNotificationInboxBellTapEvent();
    navigation.navigate('notificationInbox');
  }, [navigation, sendNotificationInboxBellTapEvent]);

  // A member with the first name Ada gets the `myAccount.title` text with that name, while a guest
  // or a member without a first name gets the general title. `Number` makes a numeric badge of the
  // inbox state, so true becomes 1 and false 0. The hooks inside this argument run at every render
  // and must stay unconditional.
  useHook('useHeaderNavigationOptions')({
    navigation,
    navigationTitle:
      isAuthorized && firstName
        ? t('myAccount.title', { name: firstName })
        : t('navigation.myAccountHome'),
    backgroundColor: isAuthorized ? backgroundColor : undefined,
    leftComponent: useDotButton(withFavouritesButton, {
      testID: 'favouritesButton',
      name: 'Favourites',
      badge: useSelector(selectFavoritesTabBarBadge),
      onPress: navigateToFavourites,
    }),
    rightComponent: useDotButton(useIsFeatureEnabled(['notificationInbox']), {
      testID: 'notificationsButton',
      name: 'Notifications',
      badge: Number(useSelector(selectNotificationInboxDataIsRead)),
      onPress: navigateToNotificationInbox,
    }),
  });

  return { navigateToNotificationInbox, navigateToFavourites };
}
