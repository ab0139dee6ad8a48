/*
 * Defines the account menu as data and builds its sections. Items are looked up by key, while a
 * config lists the keys of each section in display order, one config for guests and one for
 * registered customers. An item that is absent simply drops out of its section.
 */
import { hasStatus } from '@framework/core/errors/RequestError';
import type { RouteName } from '@framework/core/navigation/routeNames';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import type { PlainEventName } from '@framework/features/analytics/model/events';
import type { IconName } from '@framework/ui/theme/iconNames';

export type MyAccountMenuKey =
  | 'about'
  | 'addressBook'
  | 'changePassword'
  | 'helpSupport'
  | 'membershipInfo'
  | 'myBenefits'
  | 'myDetails'
  | 'myEGift'
  | 'myOrders'
  | 'myPoints'
  | 'myReturns'
  | 'myReviews'
  | 'paymentMethods'
  | 'settings'
  | 'signOut'
  | 'storeLocator';

export interface MyAccountMenuItem {
  id: number;
  title: string;
  /**
   * `signOut` is an action rather than a screen, so code that navigates by this field has to
   * handle it apart.
   */
  route: RouteName | 'signOut';
  params?: object;
  iconName: IconName;
  analyticsMetadata?: { eventName: PlainEventName; buttonName: string };
  /** Disabled while the loyalty service is down. */
  isLoyaltyRoute?: boolean;
}

/**
 * Partial, so a menu can leave out a row without changing the config.
 */
export type MyAccountMenuItems = Partial<Record<MyAccountMenuKey, MyAccountMenuItem>>;

/** The rows of each section. */
export type MyAccountMenuConfig = readonly (readonly MyAccountMenuKey[])[];

export interface MyAccountItemsConfig {
  guestUserConfig: MyAccountMenuConfig;
  registeredUserConfig: MyAccountMenuConfig;
}

export interface MyAccountMenuSection {
  id: number;
  section: string;
  rows: MyAccountMenuItem[];
}

/**
 * Numbering comes before filtering, so an id is the position in the config. If the second of three
 * sections has no items, the result holds `section0` and `section2`, and the others keep their ids
 * when it comes back.
 */
export const prepareItemsSections = (
  items: MyAccountMenuItems,
  config: MyAccountMenuConfig,
): MyAccountMenuSection[] =>
  config
    .map((keys, id) => ({
      id,
      section: `section${id}`,
      rows: keys.flatMap((key) => items[key] ?? []),
    }))
    .filter(({ rows }) => rows.length > 0);

/**
 * Looks at the original error behind the texts and at status 500 alone; missing texts hand
 * undefined to `hasStatus`.
 */
export const isApiDowntimeError = (errorTexts?: ErrorTexts | null) =>
  hasStatus(errorTexts?.originalError, 500);
