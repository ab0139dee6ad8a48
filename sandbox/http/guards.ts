/*
 * Checks that run before a route's handler. Each one either throws a refusal, which ends the
 * request, or passes control on with next.
 */
import type { MiddlewareHandler } from 'hono';

import { BRAND } from '../settings.ts';
import { sessionOf, type SandboxEnv } from './context.ts';
import { invalid, refuse } from './errors.ts';

const REQUIRED_HEADERS = ['Channel', 'AppVersion', 'Timestamp', 'Correlation-ID'].map(
  (name) => `X-Tervalo-${name}`,
);

export function checkBrand(brand: string | undefined) {
  if (brand !== BRAND) invalid(`Unknown brand "${brand}"`);
}

export const requireCommonHeaders: MiddlewareHandler<SandboxEnv> = (c, next) => {
  // Reports the first missing header only. An empty value counts as missing.
  const missing = REQUIRED_HEADERS.find((name) => !c.req.header(name));
  if (missing) invalid(`The header ${missing} is missing`);
  checkBrand(c.req.header('X-Tervalo-Brand'));
  return next();
};

export const requireToken: MiddlewareHandler<SandboxEnv> = (c, next) => {
  // Called for its refusal alone: it throws a 401 when the token gives no session.
  sessionOf(c);
  return next();
};

export const requireCart: MiddlewareHandler<SandboxEnv> = (c, next) => {
  if (c.env.world.tokens.hasLostCart(sessionOf(c).claims)) {
    refuse(404, 'ERROR_CART_NOT_FOUND', 'The shopper has no active cart');
  }
  return next();
};
