/*
 * Looks for traces of a customer in the store, and in the next customer's requests, when answers
 * arrive after she has signed out. A first pass through her screens records which requests they
 * make and which values end up in the store. The test then repeats those requests in rounds, each
 * holding back routes that no earlier round has held, until a round finds none.
 */
import type { Action } from '@reduxjs/toolkit';
import { act, waitFor } from '@testing-library/react-native';
import { take } from 'typed-redux-saga';

import { navigationService } from '@framework/core/navigation/navigationService';
import type { RouteName } from '@framework/core/navigation/routeNames';
import { getRequestPhase } from '@framework/core/requests/requestKey';
import type { Saga } from '@framework/core/sagas/types';
import { logoutRequest, signInWithEmailRequest } from '@framework/core/user/actions';
import { selectIsAuthorized, selectIsGuestAuthorized } from '@framework/core/user/selectors';
import { demoSignIns } from '@sandbox/data/demo.ts';
import type { RecordedRequest } from '@sandbox/world/Traffic.ts';

import { renderApp, startApp, type TestApp } from '../app';
import { nameOf, runningRequests } from './road';

const { member, newcomer } = demoSignIns;

/**
 * The requests repeated below are those that these screens make, so a screen has to be listed here
 * for its own requests to be tried.
 */
const HER_SCREENS: RouteName[] = [
  'myAccountHome',
  'myOrders',
  'addressBook',
  'paymentMethods',
  'myEGift',
  'myBenefits',
  'myPoints',
  'membershipId',
  'myIlvo',
  'favourites',
  'myReviews',
  'notificationInbox',
  'myFit',
  'shoppingCart',
];

const signInWith = ({ email: login, password }: typeof member) =>
  signInWithEmailRequest({ login, password });

// These are told, not asked: they have no outcome.
const ORDERS = ['SYNC_NOTIFICATION_INBOX', 'UPDATE_NOTIFICATION_PERMISSION_STATUS'];

const isQuiet = (app: TestApp) =>
  app.until((state) => runningRequests(state).every((name) => ORDERS.includes(name)));

/** The texts and long numbers in a record, at any depth. */
function valuesIn(record: unknown, found = new Set<string>()): Set<string> {
  // Keys are not collected, and neither are values of four characters or fewer, which would match
  // by chance: 1234 is passed over, while 12345 is kept as a text.
  if (typeof record === 'object' && record)
    Object.values(record).forEach((value) => valuesIn(value, found));
  else if (['string', 'number'].includes(typeof record) && String(record).length > 4)
    found.add(String(record));
  return found;
}

function stateOf({ store }: TestApp) {
  const state = store.getState();
  // Ilvo remembers the last address, in memory only, so as not to invite her twice.
  return { ...state, ilvo: { ...state.ilvo, usedLoginEmail: null } };
}

/** Opens her screens one after the other, and gives what they asked for and what the store then held. */
async function visit(customer: string) {
  const app = await renderApp({ customer });
  // Keyed by the action's JSON, so a request that two screens make alike is repeated once.
  const asked = new Map<string, Action>();
  // This listener has no end of its own. It must be running before the first screen opens, or that
  // screen's requests would be missed.
  app.runSaga(function* (): Saga {
    for (;;) {
      const action = yield* take('*');
      if (getRequestPhase(action) === 'REQUEST') asked.set(JSON.stringify(action), action);
    }
  });
  await app.until(navigationService.getCurrentStateData);
  for (const screen of HER_SCREENS) {
    await act(() => navigationService.dispatch({ type: 'NAVIGATE', payload: { name: screen } }));
    await isQuiet(app);
  }
  return { asked: [...asked.values()], values: valuesIn(stateOf(app)) };
}

test('an answer that comes after the sign-out reaches nobody', async () => {
  const { asked, values } = await visit(member.email);
  const common = (await visit(newcomer.email)).values;
  // What the newcomer's visit leaves in the store as well, such as texts that both are shown, says
  // nothing about the member and would look like a leak.
  const hers = new Set([...values].filter((value) => !common.has(value)));
  const tracesIn = (record: unknown) => [...valuesIn(record)].filter((value) => hers.has(value));
  expect(hers).toContain(member.email);

  const app = await startApp({ customer: member.email });
  const tried = new Set<string>();
  for (;;) {
    // Routes tried in earlier rounds are answered at once, which lets requests that depend on
    // their answers come up in a later round.
    const isNew = (request: RecordedRequest) => !tried.has(nameOf(request));
    const answer = app.world.hold('* *', { when: isNew });
    const before = app.world.requests().length;
    const open = () =>
      app.world
        .requests()
        .slice(before)
        .filter(({ status }) => status === undefined);
    for (const action of asked) await app.dispatch(action);
    let count = -1;
    // The number of held requests has to be the same on two looks in a row. With counts of 3, 5
    // and 5 the third look passes; starting from -1 makes the first one fail.
    await waitFor(() => {
      const last = count;
      count = open().length;
      expect(count).toBe(last);
    });
    const late = open().map(nameOf);
    if (late.length === 0) break;

    await app.dispatch(logoutRequest());
    // The answers are let go once she is signed out. The guest session is awaited only after that,
    // as its own request may be among those held.
    await app.until((state) => !selectIsAuthorized(state));
    late.forEach((name) => tried.add(name));
    answer();
    await app.until(selectIsGuestAuthorized);
    await isQuiet(app);
    // The names stand on both sides so that a failure prints which requests were late.
    expect({ late, traces: tracesIn(stateOf(app)) }).toEqual({ late, traces: [] });

    const next = app.world.requests().length;
    await app.request(signInWith(newcomer));
    await isQuiet(app);
    expect(tracesIn(app.world.requests().slice(next))).toEqual([]);
    await app.request(logoutRequest());
    await app.until(selectIsGuestAuthorized);
    await app.request(signInWith(member));
    await isQuiet(app);
  }
  // Guards against a loop that ends early because hardly anything was held.
  expect(tried.size).toBeGreaterThan(20);
}, 300_000);
