/*
 * Checks the configuration and session selectors against the real reducers, not against handmade
 * states. `after` replays a list of actions from the initial state, and each test reads the
 * outcome through selectors. A change to an action's payload, a reducer or a selector can
 * therefore fail the same test.
 */
import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';

import { asyncReducers } from '../requests/reducers';
import type { RootState } from '../registry';
import * as user from '../user/actions';
import { userData } from '../user/reducer';
import * as userSelectors from '../user/selectors';
import * as actions from './actions';
import { app, countries, languages } from './reducer';
import * as selectors from './selectors';
import type { GlobalConfiguration, MarketConfiguration } from './types';

/**
 * Holds just the slices that these selectors read, hence the cast to `RootState` below. A selector
 * that reads another slice needs it added here.
 */
const reducer = combineReducers({ ...asyncReducers, app, countries, languages, userData });
/**
 * No reducer is expected to know 'START', so it yields the initial state. The actions are then
 * applied in the order given, and with none the result is the untouched state.
 */
const after = (...history: UnknownAction[]) =>
  history.reduce(reducer, reducer(undefined, { type: 'START' })) as RootState;
const configured = (
  market_configurations: MarketConfiguration,
  global_configs?: GlobalConfiguration,
) =>
  actions.fetchAppConfigurationSuccess({ runtimeData: { market_configurations, global_configs } });

describe('the configuration', () => {
  it('switches a flag on only for exactly "true"', () => {
    // 'TRUE' appears in both halves of the configuration to show that the comparison heeds case
    // for toggles and for maintenance alike.
    const state = after(
      configured({ featureToggles: { a: 'true', b: 'false', c: 'TRUE' } }, { maintenance: 'TRUE' }),
    );
    expect(selectors.selectFeatureToggles(state)).toEqual({ a: true, b: false, c: false });
    expect(selectors.selectIsAppMaintenance(state)).toBe(false);
    // Before a configuration arrives the toggles are null, which differs from a table with
    // everything off.
    expect(selectors.selectFeatureToggles(after())).toBeNull();
  });

  it.each([
    ['3', 3],
    ['0', 2],
    ['', 2],
    ['many', 2],
  ])('reads %j decimals as %i', (currencyDecimal, digits) => {
    // '3' is taken as it is. '0' and 'many' both end at the default of two, because the selector
    // falls back on any falsy number.
    expect(
      selectors.selectAppCurrencyDigitalsAfterDot(after(configured({ currencyDecimal }))),
    ).toBe(digits);
  });

  it.each([
    ['1.9.0', '1.10.0', true],
    ['1.10', '1.10.0', true],
    ['1.10.1', '1.10.0', false],
    ['1.0.0', '', false],
  ])(
    'at version %s with updates up to %j offers one: %s',
    (version, androidNeedUpdateVersion, isOffered) => {
      // Only the Android field is filled, so the rows that expect an offer rely on `isIOS` being
      // false. 1.9.0 against 1.10.0 shows that parts compare as numbers, not as text, and 1.10
      // counts as equal to 1.10.0.
      const state = after(
        actions.setCurrentAppVersion(version),
        configured({}, { androidNeedUpdateVersion }),
      );
      expect(selectors.selectUpdatesAvailable(state)).toBe(isOffered);
    },
  );

  it('drops a broken size table and an incomplete tint table', () => {
    // The size table is cut off in the middle so that parsing fails. The tint table has colours
    // for one language only, and the test expects the whole table to go.
    const state = after(
      configured({
        sizeCalculationConfig: '{"inches":',
        searchCategoriesItemsTintColor: { en: { beauty: '#fff' }, ar: '' },
      }),
    );
    expect(selectors.selectAppSizeCalculationConfig(state)).toBeNull();
    expect(userSelectors.selectSearchCategoriesItemsTintColor(state)).toBeNull();
  });

  it('puts the review sort by date first and drops "none" and blank ones', () => {
    // The date option stands last here and an empty option is put in front below, so the expected
    // order can't come about by chance.
    const sorting_options = ['none', 'Rating:Desc', 'SubmissionTime:Desc'].map((value) => ({
      value,
      label: value,
    }));
    const options = selectors.selectPreparedSortingOptionsForReviews(
      after(actions.fetchProductReviewConfigSuccess({ sorting_options: [{}, ...sorting_options] })),
    );
    expect(options.map(({ id }) => id)).toEqual(['SubmissionTime:Desc', 'Rating:Desc']);
  });
});

describe('the session', () => {
  it('takes the calling code of the market, or of Kuwait for an unknown one', () => {
    // Egypt is the only country in the list. 'egy' leads to 20 through it, while 'xyz' matches
    // nothing and gets 965.
    const list = actions.fetchCountriesSuccess([
      { code: 'egy', name: 'Egypt', twoCharAbbreviation: 'EG', threeCharAbbreviation: 'EGY' },
    ]);
    expect(userSelectors.selectCountryNumberCode(after(list, user.setCountry('egy')))).toBe('20');
    expect(userSelectors.selectCountryNumberCode(after(list, user.setCountry('xyz')))).toBe('965');
  });

  it('reads the profile, and keeps the e-mail through an update', () => {
    const fetched = user.fetchUserDetailsSuccess({
      email: 'a@b.c',
      first_name: 'A',
      last_name: 'B',
      dob: '1990-03-21',
      is_subscribed: true,
      attributes: [{ code: 'phone_number', value: '+96550000000' }],
    });
    const profile = userSelectors.selectUserDetails(after(fetched));
    // The date turns from year-first to day-first, and the telephone comes out of the attribute
    // list.
    expect(profile).toMatchObject({ dateOfBirth: '21/03/1990', telephone: '+96550000000' });

    // The update carries another e-mail on purpose. The final comparison shows that the new first
    // name is stored and the old address stays.
    const updated = after(
      fetched,
      user.updateUserDetailsSuccess({ ...profile, firstName: 'C', email: 'other@b.c' }),
    );
    expect(userSelectors.selectUserDetails(updated)).toEqual({ ...profile, firstName: 'C' });
  });

  it.each([
    [true, 'mobile, whatsapp,email', ['email', 'mobile', 'whatsapp']],
    [false, 'mobile', ['mobile']],
    [false, '', []],
  ])('with e-mails %s and consents %j lists %j', (isSubscribed, consents, list) => {
    // Consents are set twice to show that the later text replaces the earlier: in the row with
    // 'mobile' alone, 'whatsapp' is gone. The first row names e-mail in both sources, yet it is
    // listed once.
    const state = after(
      user.setUserCommunicationConsents('whatsapp'),
      user.setEmailSubscriptionStatus(isSubscribed),
      user.setUserCommunicationConsents(consents),
    );
    expect(userSelectors.selectUserCommunicationsConsentList(state)).toEqual(list);
  });

  it('lists the default card first, with short expiry dates and all four digits', () => {
    // Ids follow the array index, so the second card is the default and has to move to the front.
    // '5/2027' tests the padding to '05/27', and '05/29' has to pass unchanged. The first card's
    // digits come as the number 456, which has lost its leading zero.
    const cards = ['5/2027', '11/2028', '05/29'].map((expiration_date, id) => ({
      id,
      token: `t${id}`,
      is_active: true,
      is_default: id === 1,
      details: { expiration_date, masked_cc: id ? '0456' : 456, type: 'MADA' },
    }));
    const models = userSelectors.selectUserSavedPaymentMethods(
      after(user.fetchSavedPaymentMethodsSuccess(cards)),
    );
    expect(models.map((card) => card.expirationDate)).toEqual(['11/28', '05/27', '05/29']);
    expect(models.map((card) => card.maskedCC)).toEqual(['0456', '0456', '0456']);
  });
});
