/*
 * Gives the account area its menus, its navigation header and a few styles by wrapping entries of
 * the late tables. The hook replacements call the base hook and adjust its arguments or its
 * result, while the menu hook ignores the base and returns a constant. Colours are read from the
 * theme at call time, so no colour value is fixed here.
 */
import { hooksMap, organismsStylesMap, templatesStylesMap } from '@framework/assembly/lateTables';
import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import type { MyAccountItemsConfig } from '@framework/features/account/model/menu';
import { useTheme } from '@framework/ui/theme/useTheme';
import { useMemo } from 'react';

import { onWhite } from './onWhite';

/**
 * Both menus hold this same array, so a change here reaches guests and registered users alike.
 */
const GENERAL_ROWS = ['helpSupport', 'storeLocator', 'about', 'settings'] as const;

/**
 * Each inner array is one group of rows, and the order of groups and names is the order handed on.
 * The guest menu is just the general group; the registered one puts it third of four.
 */
const MENUS: MyAccountItemsConfig = {
  guestUserConfig: [GENERAL_ROWS],
  registeredUserConfig: [
    [
      'myOrders',
      'myReturns',
      'myDetails',
      'myReviews',
      'changePassword',
      'addressBook',
      'paymentMethods',
    ],
    ['myEGift'],
    GENERAL_ROWS,
    ['signOut'],
  ],
};

export const accountOverrides: Overrides = {
  customOrganismStyles: {
    // The band continues the header's colour.
    headerWithAvatarStylesCreator: extendStyles(
      organismsStylesMap.headerWithAvatarStylesCreator,
      (theme) => ({
        container: { backgroundColor: theme.getColors().background.option2 },
      }),
    ),
  },
  customTemplatesStyles: {
    myDetailsStylesCreator: extendStyles(templatesStylesMap.myDetailsStylesCreator, onWhite),
  },
  customHooksMap: {
    // Returns the same module-level object on every call, so its identity is stable across
    // renders.
    useMyAccountItemsConfig: () => MENUS,

    // Copies the base items and swaps only the address book's icon, leaving the base object
    // unmutated. Where the base has no addressBook, the && keeps that absent value instead of
    // building an entry with nothing but an icon.
    useMyAccountSupportedItems() {
      const { myAccountSupportedItems: items } = hooksMap.useMyAccountSupportedItems();
      // The result is rebuilt only when the base hook hands back a different items object, so
      // consumers that compare by reference do not see a change on each render.
      return useMemo(
        () => ({
          myAccountSupportedItems: {
            ...items,
            addressBook: items.addressBook && { ...items.addressBook, iconName: 'Home Delivery' },
          },
        }),
        [items],
      );
    },

    // Takes no arguments from its caller: the favourites button is always requested and the
    // background follows the current theme.
    useMyAccountNavigationHeader() {
      return hooksMap.useMyAccountNavigationHeader({
        withFavouritesButton: true,
        backgroundColor: useTheme().colors.background.option2,
      });
    },
  },
};
