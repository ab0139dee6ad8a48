/*
 * Issues and renews tokens for guests and customers. A login checks the brand, guest bag and place
 * before it authenticates, then moves the guest's bag to the customer and opens a session.
 * Changing market or language and refreshing both issue new tokens for the same subject, which
 * keeps the shopper's bag.
 */
import type {
  AuthTokenRequest,
  AuthTokenResponse,
  MarketAndLanguage,
} from '@framework/services/api/auth.types';

import { takeOverGuestBag } from '../data/cart/merge.ts';
import { findLanguage, findMarket, MARKETS } from '../data/markets.ts';
import { bodyOf, createRoutes, customerOf, isGuest, sessionOf } from '../http/context.ts';
import { invalid, refuse } from '../http/errors.ts';
import { checkBrand } from '../http/guards.ts';
import { authenticators, deviceKeysOf } from '../world/authenticate.ts';
import type { World } from '../world/World.ts';

const placeOf = ({ market, language }: Partial<MarketAndLanguage>) => ({
  market: findMarket(market)?.code ?? invalid('Unknown market'),
  language: findLanguage(language) ?? invalid('Unknown language'),
});

/**
 * A login without a guest token has no bag to bring along. With one, the token must be a guest's
 * and the merge mode must be known, or the login is refused.
 */
function guestBagOf(world: World, { guestToken, mergeCartType }: AuthTokenRequest) {
  if (guestToken === undefined) return undefined;
  const guest = world.tokens.read(guestToken);
  if (!guest || !isGuest(guest)) invalid('guestToken is not the token of a guest');
  if (mergeCartType !== 'MERGE' && mergeCartType !== 'SUBSTITUTE') invalid('Unknown mergeCartType');
  return { shopperId: guest.sub, market: MARKETS[guest.market], mode: mergeCartType };
}

export const authRoutes = createRoutes()
  .post('/auth/token', async (c) => {
    const { world } = c.env;
    const login = await bodyOf<AuthTokenRequest & { brand: string }>(c, 'loginType');
    checkBrand(login.brand);
    const guest = guestBagOf(world, login);
    const place = placeOf(login);
    const authenticate = authenticators[login.loginType] ?? invalid('Unknown login type');
    const { email: customerEmail, isNewCustomer = false } = authenticate(world, login);
    const customer = world.findCustomer(customerEmail ?? '');
    // Needs both sides: a login that finds no customer leaves the guest's bag where it is.
    if (guest && customer) takeOverGuestBag(world, guest, customer.id, guest.mode);
    const { accessToken, refreshToken, email } = world.issueSession({
      ...place,
      email: customerEmail,
    });
    return c.json<AuthTokenResponse>({ accessToken, refreshToken, email, isNewCustomer });
  })
  .post('/auth/key', async (c) => {
    const { email } = customerOf(c);
    const body = await bodyOf<Record<'device_id' | 'public_key', string>>(
      c,
      'device_id',
      'public_key',
    );
    // Keyed by device, so registering a device again replaces its key and its owner.
    deviceKeysOf(c.env.world).set(body.device_id, { email, publicKey: body.public_key });
    return c.json(true);
  })
  .put('/auth/token', async (c) => {
    // The subject is carried over and only the place changes.
    const sub = sessionOf(c).shopperId;
    const place = placeOf(await bodyOf<MarketAndLanguage>(c));
    return c.json<AuthTokenResponse>(c.env.world.issueTokens({ sub, ...place }));
  })
  .post('/auth/refreshToken', async (c) => {
    const { world } = c.env;
    const body = await bodyOf<{ refresh_token: string }>(c, 'refresh_token');
    const claims = world.tokens.verify('refresh', body.refresh_token);
    // A valid refresh token is not enough: its customer must still be found, unless it belongs to
    // a guest.
    if (!claims || !(isGuest(claims) || world.customerOf(claims))) {
      refuse(401, 'ERROR_REFRESH_TOKEN_EXPIRED', 'Refresh token has expired');
    }
    return c.json<AuthTokenResponse>(world.issueTokens(claims));
  });
