/*
 * Registers customers, changes and resets their passwords, and handles codes sent to a telephone.
 * A reset takes two calls: the first stores a link in the state kept per world and sends it, the
 * second must bring back the same parts and uses the link up. Telephone codes likewise are sent
 * first and spent later, which leaves a proof for the shopper's session. Both ways of replacing a
 * password go through replacePassword, so the same rules hold for them.
 */
import { randomUUID } from 'node:crypto';

import type { PasswordReset, Registration } from '@framework/services/api/auth.types';

import type { Customer } from '../data/customers.ts';
import { findLanguage, findMarket } from '../data/markets.ts';
import { bodyOf, createRoutes, customerOf, sessionOf } from '../http/context.ts';
import { invalid, refuse } from '../http/errors.ts';
import { checkBrand } from '../http/guards.ts';
import { lazyState } from '../world/lazyState.ts';
import { noteProof, sendCode, spendCode } from '../world/oneTimeCodes.ts';
import { toCustomerRecord } from './customer.ts';

/** The unused reset links, as "<customer>/<timestamp>/<token>". */
const resetLinksOf = lazyState(() => new Set<string>());

/**
 * A missing password counts as empty and fails the length rule.
 */
function checkPassword(password = '') {
  // Needs 8 or more characters without spaces, among them a digit, a capital from A to Z and a
  // character that is neither such a letter nor a digit: "Abcdef1!" passes, "Abcdefg1" fails the
  // last rule.
  const isStrong = [/^\S{8,}$/, /\d/, /[A-Z]/, /[^A-Za-z\d]/].every((rule) => rule.test(password));
  return isStrong ? password : invalid('The password is too weak');
}

function replacePassword(customer: Customer, password?: string) {
  if (password === customer.password) invalid('The password has already been used');
  // The check runs before the assignment, so a refused password leaves the old one in force.
  customer.password = checkPassword(password);
}

export const registrationRoutes = createRoutes().post(
  '/customer/:brand/:market{[a-z]{3}}/:language{en|ar}',
  async (c) => {
    const { world } = c.env;
    const { brand, market, language } = c.req.param();
    checkBrand(brand);
    // The route pattern lets any three small letters through, so the market still has to be looked
    // up.
    if (!findMarket(market) || !findLanguage(language)) invalid('Unknown market or language');
    const body = await bodyOf<Registration>(
      c,
      'credentials',
      'user',
      'extension_attributes',
      'custom_attributes',
    );
    const { login, password } = body.credentials;
    if (!login?.includes('@')) invalid('The login is no e-mail address');
    if (world.findCustomer(login))
      refuse(409, 'ERROR_CUSTOMER_EXISTS', 'An account with this e-mail exists');

    // The login is set after the spread, so it wins over an e-mail inside the user part. The list
    // of custom attributes becomes an object, in which the last of two equal codes stays.
    const customer = world.addCustomer({
      ...body.user,
      email: login,
      password: checkPassword(password),
      dob: body.dob ?? undefined,
      gender: body.extension_attributes.customer_gender ?? undefined,
      isSubscribed: body.is_subscribed,
      attributes: Object.fromEntries(
        body.custom_attributes.map(({ attribute_code, value }) => [attribute_code, value]),
      ),
    });
    return c.json(toCustomerRecord(customer));
  },
);

export const credentialRoutes = createRoutes()
  .post('/customer/password/change', async (c) => {
    const customer = customerOf(c);
    const body = await bodyOf<Record<'current_password' | 'new_password', string>>(
      c,
      'current_password',
      'new_password',
    );
    if (body.current_password !== customer.password)
      invalid("The password doesn't match this account");
    replacePassword(customer, body.new_password);
    return c.json(true);
  })
  .put('/customer/password/drupal', async (c) => {
    const { world } = c.env;
    const { email } = await bodyOf<{ email: string }>(c, 'email');
    const customer =
      world.findCustomer(email) ??
      refuse(404, 'ERROR_CUSTOMER_NOT_FOUND', 'No account has this e-mail');
    // This text is both the stored key and part of the link, so its order of parts must match the
    // path rebuilt at the reset.
    const path = `${customer.id}/${Date.now()}/${randomUUID()}`;
    resetLinksOf(world).add(path);
    world.send({
      to: customer.email,
      subject: 'Reset your password',
      link: `halvenor://${sessionOf(c).language}/user/reset/${path}/new/login`,
    });
    return c.json(true);
  })
  .post('/customer/password/drupal', async (c) => {
    const { world } = c.env;
    const reset = await bodyOf<PasswordReset>(
      c,
      'user_id',
      'timestamp',
      'reset_token',
      'new_password',
    );
    // The id comes back from the link as text, hence the conversion.
    const customer = world.customers.find(({ id }) => String(id) === reset.user_id);
    const links = resetLinksOf(world);
    const path = `${reset.user_id}/${reset.timestamp}/${reset.reset_token}`;
    // The rebuilt path must equal a stored one, so a link with a changed id, timestamp or token is
    // refused just like a used one.
    if (!customer || !links.has(path)) invalid('The link has expired or has been used');
    replacePassword(customer, reset.new_password);
    // Deleted only after the new password was accepted, so a customer whose choice was too weak
    // can try again with the same link.
    links.delete(path);
    return c.json(true);
  })
  .on('GET', ['/otp/send/phonenumber/:to', '/otp/send/link/phonenumber/:to'], (c) => {
    sendCode(c.env.world, c.req.param('to'));
    return c.json(true);
  })
  .on(
    'GET',
    ['/otp/verify/phonenumber/:to/code/:code', '/otp/verify/link/phonenumber/:to/code/:code'],
    (c) => {
      spendCode(c.env.world, c.req.param('to'), c.req.param('code'));
      // Follows spendCode, so an error thrown there keeps the proof from being noted.
      noteProof(c.env.world, sessionOf(c).shopperId, c.req.param('to'));
      return c.json(true);
    },
  );
