import { randomInt, randomUUID } from 'node:crypto';

import type { MarketConfiguration } from '@framework/core/app/types';

import { globalConfiguration, marketConfiguration } from '../data/configuration.ts';
import { seedCustomers, type Customer } from '../data/customers.ts';
import { LANGUAGES, MARKETS, type Language, type MarketCode } from '../data/markets.ts';
import type { Toggle } from '../data/toggles.ts';
import { errorBody, type ErrorFields } from '../http/errors.ts';
import { Tokens, type Identity } from './Tokens.ts';
import { matches, Traffic, type Route, type RuleOptions } from './Traffic.ts';

export interface SentMessage {
  /** An e-mail address or a phone number. */
  to: string;
  subject: string;
  code?: string;
  link?: string;
}

interface SessionOptions {
  /** A guest's session without it. */
  email?: string;
  market?: MarketCode;
  language?: Language;
  /** The access token's own `exp` lies in the past. */
  expired?: boolean;
}

/**
 * One sandbox's state and the controls that tests steer it with. The controls that lay a rule over
 * a route return a function that lifts it. Areas keep their own state with `lazyState`.
 */
export class World {
  readonly origin: string;
  readonly traffic = new Traffic();
  readonly tokens = new Tokens();
  readonly customers = seedCustomers();
  readonly languages = [...LANGUAGES];
  readonly markets = Object.values(MARKETS);
  readonly globalConfiguration = globalConfiguration();
  /** Codes and e-mails, oldest first. */
  readonly outbox: SentMessage[] = [];
  /** Requests that no route took, as "METHOD /path". */
  readonly unknownRoutes: string[] = [];
  /** Exceptions of the sandbox's own handlers. */
  readonly crashes: Error[] = [];
  readonly log: (line: string) => void;
  private readonly marketConfigurations: Partial<Record<MarketCode, MarketConfiguration>> = {};

  constructor(origin: string, log: (line: string) => void = () => {}) {
    this.origin = origin;
    this.log = log;
  }

  /** Answers with the gateway's error body; status 500 unless another is given. */
  fail(
    route: Route,
    { once, when, status = 500, ...fields }: RuleOptions & ErrorFields & { status?: number } = {},
  ) {
    return this.traffic.addRule(
      route,
      { kind: 'answer', status, body: ({ path }) => errorBody(status, path, fields) },
      { once, when },
    );
  }

  answer(
    route: Route,
    body: unknown,
    { status = 200, ...options }: RuleOptions & { status?: number } = {},
  ) {
    return this.traffic.addRule(route, { kind: 'answer', status, body: () => body }, options);
  }

  /** Cuts the connection; `drop('* *')` is being offline. */
  drop(route: Route, options: RuleOptions = {}) {
    return this.traffic.addRule(route, { kind: 'drop' }, options);
  }

  /** Carries the request out, and cuts the connection before it is answered. */
  loseAnswer(route: Route, options: RuleOptions = {}) {
    return this.traffic.addRule(route, { kind: 'drop', isCarriedOut: true }, options);
  }

  delay(route: Route, milliseconds: number, options: RuleOptions = {}) {
    const until = () => new Promise((resolve) => setTimeout(resolve, milliseconds));
    return this.traffic.addRule(route, { kind: 'wait', until }, options);
  }

  /** Keeps matching requests open until the returned function is called. */
  hold(route: Route, { isCarriedOut, ...options }: RuleOptions & { isCarriedOut?: boolean } = {}) {
    let release = () => {};
    const released = new Promise<void>((resolve) => (release = resolve));
    const kind = isCarriedOut ? 'answerLater' : 'wait';
    const lift = this.traffic.addRule(route, { kind, until: () => released }, options);
    return () => {
      lift();
      release();
    };
  }

  /** Refuses every gateway request; `globalConfiguration.maintenance` is the announced kind. */
  startMaintenance() {
    return this.fail('* *', {
      status: 503,
      error_code: 'ONGOING_MAINTENANCE',
      message: 'The shop is under maintenance',
      when: ({ apiVersion }) => apiVersion !== undefined,
    });
  }

  /** Lifts every rule. */
  restore() {
    this.traffic.clearRules();
  }

  requests(route: Route = '* *') {
    return this.traffic.requests.filter((request) => matches(route, request));
  }

  expireAccessTokens() {
    this.tokens.outdate('access');
  }

  expireRefreshTokens() {
    this.tokens.outdate('refresh');
  }

  /** Cart routes answer "ERROR_CART_NOT_FOUND" until the token has been renewed. */
  loseCarts() {
    this.tokens.outdate('cart');
  }

  /** The record that is served: a change shows in the next answer. */
  marketConfiguration(market: MarketCode) {
    return (this.marketConfigurations[market] ??= marketConfiguration(
      MARKETS[market],
      this.origin,
    ));
  }

  /** For every market unless one is named. */
  setToggles(toggles: Partial<Record<Toggle, boolean>>, market?: MarketCode) {
    const texts = Object.entries(toggles).map(([toggle, isOn]) => [toggle, String(isOn)]);
    for (const { code } of market ? [MARKETS[market]] : Object.values(MARKETS)) {
      const configuration = this.marketConfiguration(code);
      configuration.featureToggles = {
        ...configuration.featureToggles,
        ...Object.fromEntries(texts),
      };
    }
  }

  isToggleOn(toggle: Toggle, market: MarketCode) {
    return this.marketConfiguration(market).featureToggles?.[toggle] === 'true';
  }

  findCustomer(email: string): Customer | undefined {
    return this.customers.find((customer) => customer.email === email.toLowerCase());
  }

  addCustomer(details: Omit<Customer, 'id'>): Customer {
    // Never an id that was used before: tokens outlive a deleted account, and the sandbox itself.
    const customer = {
      ...details,
      id: randomInt(1000, 2 ** 31),
      email: details.email.toLowerCase(),
    };
    this.customers.push(customer);
    return customer;
  }

  send(message: SentMessage) {
    this.outbox.push(message);
    this.log(`To ${message.to}: ${message.subject} ${message.code ?? message.link ?? ''}`);
  }

  lastSentTo(recipient: string) {
    return this.outbox.findLast((message) => message.to === recipient);
  }

  /** The record that the app keeps in secure storage once it has signed in. */
  issueSession({ email, market = 'kwt', language = 'en', expired }: SessionOptions = {}) {
    const customer = email === undefined ? undefined : this.findCustomer(email);
    if (email !== undefined && !customer) throw new Error(`No customer has the e-mail ${email}`);
    const sub = customer ? String(customer.id) : `guest-${randomUUID()}`;
    return { ...this.issueTokens({ sub, market, language }, expired), market, language };
  }

  issueTokens(identity: Identity, expired = false) {
    return {
      accessToken: this.tokens.issue('access', identity, expired ? -60 : undefined),
      refreshToken: this.tokens.issue('refresh', identity),
      email: this.customerOf(identity)?.email ?? 'GUEST_USER',
    };
  }

  customerOf({ sub }: Identity) {
    return this.customers.find((customer) => String(customer.id) === sub);
  }
}
