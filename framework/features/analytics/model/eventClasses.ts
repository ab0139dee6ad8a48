/*
 * Sorts analytics events into classes by their name alone. Each predicate is made by eventClass
 * from a set of names, and two of them also take prefixes for names that are put together at run
 * time. The predicates answer independently, so nothing here stops one event from belonging to
 * several classes.
 */
import { behaviouralEventNames, dynamicBehaviouralEventPrefixes } from './eventNames/behavioural';
import {
  customerFacingErrorEventNames,
  notificationInboxEventNames,
  onlineReturnsEventNames,
  productReviewEventNames,
  staticPagesEventNames,
} from './eventNames/features';
import { dynamicMyFitEventPrefixes, generalEventNames } from './eventNames/general';
import { plendorEventNames } from './eventNames/plendor';
import {
  algoliaEventNames,
  dyEventNames,
  ecommerceEventNames,
  exponeaEventNames,
} from './eventNames/services';
import type { NamedEvent } from './events';

function eventClass(names: ReadonlySet<string>, prefixes: readonly string[] = []) {
  // The underscore after the prefix is part of the test: with 'e_myfit_shop', the name
  // 'e_myfit_shop_lace' matches at once, while 'e_myfit_shopmysize' passes because it is listed.
  return ({ name }: Pick<NamedEvent, 'name'>) =>
    names.has(name) || prefixes.some((prefix) => name.startsWith(`${prefix}_`));
}

export const isEcommerceEvent = eventClass(ecommerceEventNames);
export const isGeneralEvent = eventClass(generalEventNames, dynamicMyFitEventPrefixes);
export const isBehaviouralEvent = eventClass(
  behaviouralEventNames,
  dynamicBehaviouralEventPrefixes,
);
export const isCustomerFacingErrorEvent = eventClass(customerFacingErrorEventNames);
export const isDYEvent = eventClass(dyEventNames);
/**
 * EventName also spells this name out by hand, so the two must change together.
 */
export const isScreenTrackingEvent = eventClass(new Set(['log_screen_view']));
export const isExponeaEvent = eventClass(exponeaEventNames);
export const isOnlineReturnsEvent = eventClass(onlineReturnsEventNames);
export const isPlendorEvent = eventClass(plendorEventNames);
export const isStaticPagesEvent = eventClass(staticPagesEventNames);
export const isAlgoliaEvent = eventClass(algoliaEventNames);
export const isNotificationInboxEvent = eventClass(notificationInboxEventNames);
export const isProductReviewEvent = eventClass(productReviewEventNames);
