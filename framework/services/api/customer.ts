/*
 * Builds the calls for the customer's profile, email subscription, account removal and contact
 * form. The two reads name the shape they expect, and the writes ask for none.
 */
import type { Customer } from '@framework/core/user/types';
import type { ContactUsBody, ContactUsOptions, CustomerUpdate } from './customer.types';
import type { GatewayClient } from './gateway/request';
import { aRecordWith } from './http/shapes';
import { Paths } from './Paths';

export const customerEndpoints = (http: GatewayClient) => ({
  getUserDetails: () => http.get<Customer>(Paths.customer, aRecordWith('email')),

  updateUserDetails: (update: CustomerUpdate) => http.put(Paths.customer, update),

  setEmailSubscriptionStatus: (is_subscribed: boolean) =>
    http.put(`${Paths.customer}/subscription`, { is_subscribed }),

  deleteAccount: () => http.remove(Paths.customer),

  // The type is partial and the shape names no field, so callers must allow for a missing group of
  // options.
  getFeedbackOptions: () =>
    http.get<Partial<ContactUsOptions>>('/contact-us/options/drupal', aRecordWith()),

  sendContactUs: (form: ContactUsBody) => http.post('/contact-us/drupal', form),
});
