/*
 * Offers the contact form's options and checks a submitted form, answering true once it passes.
 */
import type { ContactUsBody } from '@framework/services/api/customer.types';

import { contactOptions } from '../data/contactOptions.ts';
import { bodyOf, createRoutes, sessionOf } from '../http/context.ts';
import { refuse } from '../http/errors.ts';

/**
 * Returns the first fault found, which becomes the end of the error code: a form lacking both
 * names reports EMPTY_FIRST_NAME.
 */
function findFault(form: ContactUsBody) {
  if (!form.first_name) return 'EMPTY_FIRST_NAME';
  if (!form.last_name) return 'EMPTY_LAST_NAME';
  if (!form.email) return 'EMPTY_EMAIL';
  if (!/^[^@\s]+@[^@\s]+$/.test(form.email)) return 'INVALID_EMAIL';
  // The number is optional: the group may match nothing, otherwise a plus sign and 9 to 15 digits
  // are needed.
  return /^(\+\d{9,15})?$/.test(form.mobile_number_full) ? undefined : 'INVALID_MOBILE_NUMBER';
}

export const contactUsRoutes = createRoutes()
  .get('/contact-us/options/drupal', (c) => c.json(contactOptions(sessionOf(c).language)))
  .post('/contact-us/drupal', async (c) => {
    const form = await bodyOf<ContactUsBody>(c, 'webform_id', 'message', 'feedback', 'type');
    const fault = findFault(form);
    if (fault) refuse(400, `ERROR_CONTACT_US_${fault}`, 'The form was not accepted');
    const { reason1, reason2, reason3, reason4 } = form;
    // Missing and empty reasons are dropped before counting, so none or two of them are refused.
    if ([reason1, reason2, reason3, reason4].filter(Boolean).length !== 1)
      refuse(400, 'ERROR_CONTACT_US_INVALID_REASON', 'Exactly one reason must be given');
    return c.json(true);
  });
