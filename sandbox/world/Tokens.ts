import { Buffer } from 'node:buffer';
import { createHmac, randomUUID } from 'node:crypto';

import type { Language, MarketCode } from '../data/markets.ts';

export interface Identity {
  /** A customer's id, or "guest-" and a random id. */
  sub: string;
  market: MarketCode;
  language: Language;
}

export type TokenKind = 'access' | 'refresh';

export interface Claims extends Identity {
  kind: TokenKind;
  exp: number;
  /** Rises whenever a test outdates the tokens issued so far. */
  generation: number;
}

const LIFETIME_SECONDS = { access: 60 * 60, refresh: 30 * 24 * 60 * 60 };

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');

// The key guards nothing. It is fixed so that a browser's session outlives a restart of the sandbox.
const sign = (text: string) => createHmac('sha256', 'sandbox').update(text).digest('base64url');

export class Tokens {
  private generation = 0;
  private readonly oldestValid = { access: 0, refresh: 0, cart: 0 };

  issue(kind: TokenKind, { sub, market, language }: Identity, lifetime = LIFETIME_SECONDS[kind]) {
    const exp = Math.floor(Date.now() / 1000) + lifetime;
    const claims: Claims = { sub, market, language, kind, exp, generation: this.generation };
    const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode({ ...claims, jti: randomUUID() })}`;
    return `${text}.${sign(text)}`;
  }

  /** The claims of a token that this sandbox signed, whatever its age. */
  read(token: string): Claims | undefined {
    const [header, payload = '', signature] = token.split('.');
    if (signature !== sign(`${header}.${payload}`)) return undefined;
    return JSON.parse(Buffer.from(payload, 'base64url').toString());
  }

  verify(kind: TokenKind, token: string) {
    const claims = this.read(token);
    const isValid =
      claims?.kind === kind &&
      claims.exp * 1000 >= Date.now() &&
      claims.generation >= this.oldestValid[kind];
    return isValid ? claims : undefined;
  }

  hasLostCart(claims: Claims) {
    return claims.generation < this.oldestValid.cart;
  }

  outdate(use: TokenKind | 'cart') {
    this.oldestValid[use] = ++this.generation;
  }
}
