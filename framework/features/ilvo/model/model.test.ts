/*
 * Checks the model without a running store. The reducer is folded over short lists of actions,
 * each time from the same initial state, and the helpers for points, countries, sign-in and record
 * age are called directly.
 */
import dayjs from 'dayjs';

import * as actions from './actions';
import { prepareCountryList } from './countries';
import { prepareSignInWithIlvoValidationScheme } from './forms';
import { getPointsPerUnit, prepareConvertedPoints } from './points';
import { ilvo, ilvoOstrelleCheckTransform } from './reducer';

const huda = { ostrelle_identifier_number: '1', mobile: '+96550020003', email: 'huda@example.com' };
/**
 * Makes the success action of a lookup. By default the reducer puts the record in use at once;
 * with false it holds the record back.
 */
const found = (fields: object, shouldCacheOSTRELLEInfo = true) =>
  actions.fetchOstrelleInfoSuccess({ ...fields, shouldCacheOSTRELLEInfo });
/**
 * An undefined state and an action that no case handles make the reducer return its initial state.
 */
const initial = ilvo(undefined, { type: 'start' });
const after = (...steps: { type: string }[]) => steps.reduce(ilvo, initial);

test.each([
  [huda, '96550020003', true],
  [huda, '96555501234', false],
  [{ ...huda, mobile: undefined }, huda.email, true],
])('a held-back record is promoted only by its own code (%#)', (member, recipient, isPromoted) => {
  // In the last row the member has no mobile, so her e-mail is the recipient that must match.
  const state = after(found(member, false), actions.storeOstrelleInfo(recipient));
  // Both slots are checked, because a promotion must also empty the held one and a refusal must
  // leave it filled.
  expect([!!state.ostrelleInfo, !!state.notCachedOstrelleInfo]).toEqual([isPromoted, !isPromoted]);
});

test('an answer that reports an error leaves the record alone', () => {
  expect(after(found(huda), found({ error: true })).ostrelleInfo).toMatchObject(huda);
});

test('a reset leaves nothing of the member but the last e-mail', () => {
  // Both record slots, the cart points, the next tier and the points to earn are filled before the
  // reset, so `toEqual` fails if one of them survives it.
  expect(
    after(
      found(huda),
      found(huda, false),
      actions.fetchIlvoCartPointsSuccess({
        ostrelle_points: 1,
        ostrelle_points_to_expire: 0,
        ostrelle_on_hold_points: 2,
      }),
      actions.fetchIlvoNextTierInfoSuccess({ name: 'Ilvo VIP' }),
      actions.fetchIlvoPointsInfoSuccess({ money_amount: 5 }),
      actions.resetIlvoData(),
    ),
  ).toEqual({ ...initial, usedLoginEmail: huda.email });
});

test.each([
  [23, true],
  [24, false],
])('a record of %i hours survives a restart: %s', (hours, survives) => {
  // Ages are counted in whole hours and must be below 24, so 23 and 24 lie on either side of the
  // limit.
  const record = {
    ...huda,
    shouldCacheOSTRELLEInfo: true,
    timestamp: dayjs().subtract(hours, 'hour').unix(),
  };
  expect(ilvoOstrelleCheckTransform(record)).toBe(survives ? record : null);
});

test.each([
  ['AED', 6.25],
  ['QAR', 0.5],
  ['EGP', null],
])('125 points in %s are worth %s', (currency, worth) => {
  // QAR is not listed, so the first entry applies: 125 / 250 = 0.5. The text '20' is read as a
  // number, giving 125 / 20 = 6.25, and a value of 0 gives null instead of a division by zero.
  const items = [
    { code: 'KWD', value: 250 },
    { code: 'AED', value: '20' },
    { code: 'EGP', value: 0 },
  ];
  expect(prepareConvertedPoints(getPointsPerUnit({ items }, currency), 125)).toBe(worth);
});

test('calling codes come in their order, with flags', () => {
  // The entry without a code must vanish: `toMatchObject` also compares the lengths of arrays.
  expect(
    prepareCountryList([
      { code: '+965', countryName: {}, countryCode: 'kw', order: 2 },
      { code: '+971', countryName: {}, order: 1 },
      { countryName: {}, order: 3 },
    ]),
  ).toMatchObject([
    { code: '971', countryFlag: null },
    { code: '965', countryFlag: '🇰🇼' },
  ]);
});

test.each([
  ['mobileNumber', { mobile: '50012345', email: 'no' }, true],
  ['mobileNumber', { mobile: '500' }, false],
  ['emailAddress', { mobile: '50012345', email: 'no' }, false],
  ['accountNumber', { accountNumber: '4242 4242 4242 4242' }, true],
  ['accountNumber', { accountNumber: '4242 4242 4242 4241' }, false],
] as const)('signing in by %s with %j is valid: %s', (type, values, isValid) => {
  // The e-mail 'no' is invalid but fails only the sign-in that uses it. The two card numbers
  // differ in their last digit alone.
  expect(prepareSignInWithIlvoValidationScheme('965', type).isValidSync(values)).toBe(isValid);
});
