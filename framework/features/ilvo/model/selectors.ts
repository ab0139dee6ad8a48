/*
 * Reads the programme's slice, along with the balance kept in the checkout's slice, and shapes
 * both for display. Plain selectors hand out stored values; those that build new objects do so in
 * `createSelector`, from inputs picked out of the state. Membership data goes through the helpers
 * in `membership`, which choose between the account's data and the guest's record. Most missing
 * data is replaced with empty text or zero, so where unknown differs from empty, a null or a
 * separate selector tells them apart.
 */
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import { selectIsUserAuthorized, selectUserCurrencyEn } from '@framework/core/user/selectors';
import { toFiniteNumber } from '@framework/core/utils/toFiniteNumber';

import { prepareCountryList } from './countries';
import { prepareIlvoWidgetData, prepareMyIlvoData } from './membership';
import { getPointsPerUnit, prepareConvertedPoints } from './points';
import type { IlvoWidgetModel } from './types';

/**
 * One shared object, so that `selectIlvoCartPoints` returns the same reference while the balance
 * is unknown. A fresh literal on each call would look like a change to a comparison by reference.
 */
const NO_POINTS = {
  ilvo_points: 0,
  ilvo_points_to_expire: 0,
  ilvo_points_expiry_date: '',
  ilvo_on_hold_points: 0,
};

export const selectOstrelleInfo = ({ ilvo }: RootState) => ilvo.ostrelleInfo;
export const selectOstrellePoints = ({ ilvo }: RootState) => ilvo.ostrellePoints;
export const selectRedeemedInfo = ({ ilvo }: RootState) => ilvo.redemptionInfo;
export const selectIlvoUsedLoginEmail = ({ ilvo }: RootState) => ilvo.usedLoginEmail;
export const selectShowIlvoLoyaltyScreen = ({ ilvo }: RootState) => ilvo.showIlvoLoyaltyScreen;
const selectCountryListWithCode = ({ ilvo }: RootState) => ilvo.countryList;
const selectIlvoPointsInfo = ({ ilvo }: RootState) => ilvo.ostrellePointsInfo;
const selectEarnIlvoPointsData = ({ ilvo }: RootState) => ilvo.earnIlvoPoints;
const selectIlvoNextTierInfo = ({ ilvo }: RootState) => ilvo.nextTierInfo;
/**
 * The guest's card as it was last looked up. Until then, or if that was another card, the member record in
 * use.
 */
function selectIlvoCustomer({ ilvo: { ilvoCustomer: found, ostrelleInfo: inUse } }: RootState) {
  // With card 1 in use and card 2 found, the find is out of date and record 1 is returned. With no
  // record in use, there is nothing to contradict the find.
  const isHers = !inUse || found?.ostrelle_identifier_number === inUse.ostrelle_identifier_number;
  // Before any lookup `found` is null, so `||` falls back to the record in use.
  return (isHers && found) || inUse;
}
const selectIlvoCardInfo = ({ ilvo }: RootState) => ilvo.ilvoCardInfo;
export const selectOstrelleCashbackRedemptionRatio = ({ ilvo }: RootState) =>
  ilvo.ostrelleCashbackRedemptionRatio;
const selectIlvoBalance = ({ secureCheckout }: RootState) => secureCheckout.ilvo.points;
export const selectIsIlvoBalanceKnown = (state: RootState) => selectIlvoBalance(state) !== null;
/**
 * An unknown balance reads as zeros here. Use `selectIsIlvoBalanceKnown` to tell it from a balance
 * that is really 0.
 */
export const selectIlvoCartPoints = (state: RootState) => selectIlvoBalance(state) ?? NO_POINTS;
export const selectIlvoCartPointsBalance = (state: RootState) =>
  selectIlvoCartPoints(state).ilvo_points;
export const selectIlvoOstrelleIdentifier = (state: RootState) =>
  selectOstrelleInfo(state)?.ostrelle_identifier_number;

/**
 * A card is new if it has a number but its link, points or tier is null. The comparison is strict:
 * 0 points do not make it new, nor does a field that the answer left out.
 */
export function selectIsNewIlvoAccount(state: RootState) {
  const info = selectOstrelleInfo(state);
  return (
    !!info?.ostrelle_identifier_number &&
    [info.ostrelle_link, info.ostrelle_points, info.tier_code].some((value) => value === null)
  );
}

/** 0 until the ratio is known. */
export const selectIlvoPointsPerCurrencyUnit = (state: RootState) =>
  getPointsPerUnit(selectOstrelleCashbackRedemptionRatio(state), selectUserCurrencyEn(state));

export const selectCountryList = createSelector([selectCountryListWithCode], (list) =>
  prepareCountryList(list?.items ?? []),
);

/**
 * Both values are undefined until the cart points have been fetched.
 */
export const selectIlvoHoldOnInfo = createSelector([selectIlvoPointsInfo], (points) => ({
  holdOnPoints: points?.ilvo_on_hold_points,
  holdOnDate: points?.ilvo_on_hold_points_expiry_date,
}));

/**
 * `||` also turns an amount of 0 or an empty text into null, so a caller has a single case for
 * nothing to earn.
 */
export const selectEarnIlvoPoints = (state: RootState) =>
  selectEarnIlvoPointsData(state)?.money_amount || null;

export const selectTransformedIlvoNextTierInfo = createSelector(
  [selectIlvoNextTierInfo],
  (tier) => ({
    tierInfoName: tier?.name ?? '',
    points: tier?.points ?? 0,
  }),
);

/**
 * `widget &&` keeps the link null until the widget has loaded. `Number` of a missing link would be
 * NaN, which reads as not enrolled rather than unknown.
 */
const selectIlvoWidget = createSelector(
  [({ ilvo }: RootState) => ilvo.widgetData],
  (widget): IlvoWidgetModel => ({
    ostrelleLink: widget && Number(widget.ostrelle_link),
    firstName: widget?.ostrelle_first_name ?? '',
    lastName: widget?.ostrelle_last_name ?? '',
    tierInfo: widget?.tier_info ?? '',
    points: toFiniteNumber(widget?.ostrelle_points),
  }),
);

/**
 * The inputs must stand in the order of the parameters of `prepareIlvoWidgetData`. The last two
 * are both booleans, so the compiler would not notice if they were swapped.
 */
export const selectIlvoWidgetData = createSelector(
  [selectIlvoWidget, selectIlvoCustomer, selectIsNewIlvoAccount, selectIsUserAuthorized],
  prepareIlvoWidgetData,
);

/**
 * The card and the widget serve a signed-in shopper, and the customer serves a guest. The order
 * again follows the helper's parameters.
 */
export const selectMyIlvoData = createSelector(
  [selectIlvoCardInfo, selectIlvoWidget, selectIlvoCustomer, selectIsUserAuthorized],
  prepareMyIlvoData,
);

/** An order drops the record in use. Her card is then still the one that she was shown. */
export const selectKnownCardNumber = (state: RootState) =>
  selectIlvoOstrelleIdentifier(state) ?? selectMyIlvoData(state).ostrelleIdentifier;

/**
 * With 125 points at 20 per unit, the converted value is 6.25. It is null while the ratio is 0,
 * that is, unknown. The card number comes from the record in use alone, so it is empty once that
 * record is dropped.
 */
export const selectIlvoRedemptionData = createSelector(
  [selectIlvoPointsPerCurrencyUnit, selectIlvoCartPointsBalance, selectIlvoOstrelleIdentifier],
  (redemptionRatio, points, cardNumber) => ({
    redemptionRatio,
    points,
    ostrelleIdentifier: cardNumber ?? '',
    convertedCardPoints: prepareConvertedPoints(redemptionRatio, points),
  }),
);
