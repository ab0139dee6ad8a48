/*
 * Gives the analytics events their compile-time shape and holds no run-time code. Names are drawn
 * from the name sets, EventData fixes the data of those whose handlers read it, and the remaining
 * names become PlainEventName with optional data. AnalyticsEvent adds the events that are told
 * apart by type instead of name. A new name goes into its set, and into EventData too if a handler
 * needs its data.
 */
import type { RouteData } from '@framework/core/navigation/getRouteData';
import type { PlpProduct } from '@framework/features/catalogue/model/types';

import type {
  behaviouralEventNames,
  dynamicBehaviouralEventPrefixes,
} from './eventNames/behavioural';
import type * as features from './eventNames/features';
import type { dynamicMyFitEventPrefixes, generalEventNames } from './eventNames/general';
import type { NameIn } from './eventNames/nameSet';
import type { plendorEventNames } from './eventNames/plendor';
import type * as services from './eventNames/services';
import type {
  BannerInteraction,
  DyAddToCartData,
  EcommerceData,
  ItemListAttributes,
  PageData,
  PurchaseData,
} from './types';

export type DynamicEventPrefix =
  (typeof dynamicMyFitEventPrefixes)[number] | (typeof dynamicBehaviouralEventPrefixes)[number];

/**
 * For features and services each export is looked at, and one that is not a set, such as
 * getAlgoliaEventName, adds nothing because NameIn turns it into never.
 */
type NameSets =
  | typeof generalEventNames
  | typeof behaviouralEventNames
  | typeof plendorEventNames
  | (typeof features)[keyof typeof features]
  | (typeof services)[keyof typeof services];

/** A name outside the tables would be dropped in silence, so it does not compile. */
export type EventName = NameIn<NameSets> | `${DynamicEventPrefix}_${string}` | 'log_screen_view';

export type EcommerceEventName = NameIn<typeof services.ecommerceEventNames>;

/** The events whose handlers read their data. Whatever else the data holds is passed on. */
interface EventData extends Record<EcommerceEventName, EcommerceData> {
  /**
   * Replaces the inherited EcommerceData, which compiles only while PurchaseData is assignable to
   * it.
   */
  purchase: PurchaseData;
  search: { search_term: string };
  login: { method: string };
  sign_up: { method: string; emailOptIn?: boolean };
  e_coupon_added: { coupon: string; coupon_status?: string };
  e_remove_from_wishlist: { item_id?: string; item_name?: string; ecommerceData?: EcommerceData };
  'Add to Cart': DyAddToCartData;
  consent: { action: 'accept' | 'reject'; category: string };
  view_category: ItemListAttributes & { productIds: string[]; pageData?: PageData };
  log_screen_view: RouteData;
}

/**
 * The condition always holds and is there to spread a union: EventOf<'login' | 'search'> becomes
 * two members, each tying a name to its own data. Without it, one member would allow a login with
 * the data of a search.
 */
export type EventOf<Name extends keyof EventData> = Name extends unknown
  ? { name: Name; data: EventData[Name] }
  : never;

/** The names whose data, if there is any, goes out as it is. */
export type PlainEventName = Exclude<EventName, keyof EventData>;

/**
 * Names from EventData must come with data; for the others it may be left out.
 */
export type NamedEvent = EventOf<keyof EventData> | { name: PlainEventName; data?: object };

export type TypedEvent =
  | { type: 'bannerInteraction'; data: BannerInteraction }
  | { type: 'productClick'; data: { product: Pick<PlpProduct, 'analyticsMetadata'> } };

export type AnalyticsEvent = NamedEvent | TypedEvent;
