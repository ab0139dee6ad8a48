/*
 * Turns a change of consents into the forms that others need: the new channel list, the customer
 * update for the back end and the categories for the push service. A change names just the
 * channels that were switched, and a channel it leaves out keeps its state.
 */
import {
  COMMUNICATION_CONSENT_ATTRIBUTE_CODE,
  CommunicationConsentType,
} from '@framework/core/constants/account';
import type { UserDetails } from '@framework/core/user/types';
import type { CustomerUpdate } from '@framework/services/api/customer.types';

import { toCustomerIdentity } from './profile';

type ConsentChange = Partial<Record<CommunicationConsentType, boolean>>;

/**
 * A channel missing from this map is not passed on to the push service.
 */
const PUSH_CATEGORIES: Partial<Record<string, string>> = {
  email: 'newsletter',
  mobile: 'sms',
  whatsapp: 'whatsapp',
};

/**
 * With `email` and `mobile` stored, a change of `mobile` to false and `whatsapp` to true keeps
 * `email`, adds `whatsapp` and returns those two.
 */
export function getUpdatedUserCommunicationConsentList(current: string[], change: ConsentChange) {
  const changes = new Map(Object.entries(change));
  // "No consents" is stored as a blank, which reads back as a channel without a name.
  const kept = current.filter((channel) => channel && changes.get(channel) !== false);
  const granted = [...changes.keys()].filter((channel) => changes.get(channel));
  // The set matters when a channel is granted that was already stored, as it would otherwise
  // appear twice.
  return [...new Set([...kept, ...granted])];
}

/**
 * The subscription flag goes out only if the email consent was part of the change, so a change of
 * another channel does not touch it.
 */
export const prepareUpdateCommunicationConsentsPayload = (
  value: string,
  profile: UserDetails,
  isEmailTouched: boolean,
): CustomerUpdate => ({
  ...toCustomerIdentity(profile),
  attributes: [{ code: COMMUNICATION_CONSENT_ATTRIBUTE_CODE, value }],
  ...(isEmailTouched && {
    extension_attributes: { is_subscribed: value.includes(CommunicationConsentType.Email) },
  }),
});

export const convertToExponeaConsents = (change: ConsentChange): Record<string, boolean> =>
  Object.fromEntries(
    Object.entries(change).flatMap(([channel, isGiven]) => {
      const category = PUSH_CATEGORIES[channel];
      return category ? [[category, isGiven]] : [];
    }),
  );
