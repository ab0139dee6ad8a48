/*
 * Two sets of request, success and failure actions: one fetches the feedback options and starts
 * without a payload, the other sends the contact form and repeats the sent body on success.
 */
import { requestActions } from '@framework/core/store/actions';
import type { ContactUsBody, ContactUsOptions } from '@framework/services/api/customer.types';

export const [getFeedbackOptionsRequest, getFeedbackOptionsSuccess, getFeedbackOptionsFailure] =
  requestActions<void, Partial<ContactUsOptions>>('GET_FEEDBACK_OTIONS');

export const [sendContactUsFormRequest, sendContactUsFormSuccess, sendContactUsFormFailure] =
  requestActions<ContactUsBody, ContactUsBody>('SEND_CONTACT_US_FORM');
