/*
 * Shows, updates and deletes the signed-in customer, and tells whether an account exists for an
 * e-mail. The stored customer is changed in place, and toCustomerRecord turns it into the shape
 * the API sends, which registration uses too.
 */
import type { Customer as CustomerRecord } from '@framework/core/user/types';
import type { CustomerUpdate } from '@framework/services/api/customer.types';

import type { Customer } from '../data/customers.ts';
import { bodyOf, createRoutes, customerOf, queryOf } from '../http/context.ts';
import { refuse } from '../http/errors.ts';

export const toCustomerRecord = (customer: Customer): CustomerRecord => ({
  email: customer.email,
  first_name: customer.firstName,
  last_name: customer.lastName,
  dob: customer.dob,
  is_subscribed: customer.isSubscribed,
  attributes: Object.entries(customer.attributes).map(([code, value]) => ({ code, value })),
  extension_attributes: { customer_gender: customer.gender },
});

export const customerRoutes = createRoutes()
  // Hono hands HEAD requests to the GET route; here HEAD asks whether an account exists.
  .get('/customer', (c) => {
    // GET needs a signed-in customer, while the HEAD case below looks at the e-mail in the query.
    if (c.req.method === 'GET') return c.json(toCustomerRecord(customerOf(c)));
    return c.env.world.findCustomer(queryOf(c, 'email'))
      ? c.body(null)
      : refuse(404, 'ERROR_CUSTOMER_NOT_FOUND', 'No account has this e-mail');
  })
  .put('/customer', async (c) => {
    const update = await bodyOf<CustomerUpdate>(c, 'first_name', 'last_name', 'email');
    const customer = customerOf(c);
    customer.firstName = update.first_name;
    customer.lastName = update.last_name;
    // Only null or undefined keeps the old value here and below, so a false is_subscribed is
    // stored.
    customer.dob = update.dob ?? customer.dob;
    customer.gender = update.extension_attributes?.customer_gender ?? customer.gender;
    customer.isSubscribed = update.extension_attributes?.is_subscribed ?? customer.isSubscribed;
    // Merges by code: attributes the update doesn't name stay as they are.
    for (const { code, value } of update.attributes ?? []) customer.attributes[code] = value;
    return c.json(toCustomerRecord(customer));
  })
  .delete('/customer', (c) => {
    const { customers } = c.env.world;
    // indexOf compares objects, so customerOf has to return the very entry of this list. A copy
    // would give -1, and splice would then remove the last customer.
    customers.splice(customers.indexOf(customerOf(c)), 1);
    return c.json(true);
  });
