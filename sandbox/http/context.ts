import { Hono, type Context } from 'hono';

import type { Customer } from '../data/customers.ts';
import { MARKETS, type Language, type Market } from '../data/markets.ts';
import type { Claims } from '../world/Tokens.ts';
import type { World } from '../world/World.ts';
import { invalid, Refusal, refuse } from './errors.ts';

export interface SandboxEnv {
  Bindings: { world: World };
}

export type SandboxContext = Context<SandboxEnv>;

/** An area's routes. They are shared by all worlds; a handler finds its own in `c.env.world`. */
export const createRoutes = () => new Hono<SandboxEnv>();

export interface Session {
  /** Stays the same through refreshes and renewals: the key of a shopper's bag. */
  shopperId: string;
  market: Market;
  language: Language;
  customer?: Customer;
  claims: Claims;
}

export const isGuest = ({ sub }: Claims) => sub.startsWith('guest-');

export function sessionOf(c: SandboxContext): Session {
  const { world } = c.env;
  const token = c.req.header('Authorization')?.match(/^Bearer (.+)$/)?.[1];
  const claims = world.tokens.verify('access', token ?? '');
  const customer = claims && world.customerOf(claims);
  // No `message`: that is how the app tells an expired token from a refusal.
  if (!claims || !(customer || isGuest(claims))) throw new Refusal(401);
  return {
    shopperId: claims.sub,
    market: MARKETS[claims.market],
    language: claims.language,
    customer,
    claims,
  };
}

export const customerOf = (c: SandboxContext) =>
  sessionOf(c).customer ?? refuse(403, 'ERROR_CUSTOMER_REQUIRED', 'Sign in to continue');

/** The JSON body, refused unless it has the required fields. */
export async function bodyOf<Body extends object>(
  c: SandboxContext,
  ...required: (keyof Body & string)[]
) {
  const body = await c.req.json<Body>().catch(() => invalid('The body is not JSON'));
  if (typeof body !== 'object' || body === null) invalid('The body is not a record');
  const missing = required.filter((field) => body[field] == null || body[field] === '');
  if (missing.length > 0) invalid(`The body lacks ${missing.join(', ')}`);
  return body;
}

export const queryOf = (c: SandboxContext, name: string) =>
  c.req.query(name) || invalid(`The query lacks ${name}`);
