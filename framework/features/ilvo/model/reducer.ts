/*
 * Keeps the programme's data in the store. The answer to a lookup or an enrolment is stamped with
 * its time and goes into one of two slots: the record in use, or the one held back.
 * `storeOstrelleInfo` later moves a held record into use if the code's recipient matches it. Many
 * other actions simply replace one field with their payload. The time stamp lets
 * `ilvoOstrelleCheckTransform` drop an old record when the stored state is restored.
 */
import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import dayjs from 'dayjs';

import type {
  IlvoCardInfo,
  IlvoMember,
  IlvoNextTier,
  IlvoWidgetInfo,
  PhonePrefix,
  PointsRatio,
  RedeemResponse,
} from '@framework/services/api/ilvo.types';

import * as actions from './actions';
import { isCodeRecipient } from './membership';
import { preparePointsInfo } from './points';
import type { OstrelleInfo } from './types';

export interface IlvoState {
  countryList: { items?: PhonePrefix[] } | null;
  /** The member record in use. */
  ostrelleInfo: OstrelleInfo | null;
  /** A record that was looked up, held back until its owner has entered a one-time code. */
  notCachedOstrelleInfo: OstrelleInfo | null;
  /** What the bag would earn. */
  ostrellePoints: { ostrelle_points: number | null } | null;
  ostrelleCashbackRedemptionRatio: PointsRatio | null;
  /** Null while no points are applied to the cart. */
  redemptionInfo: RedeemResponse | null;
  ostrellePointsInfo: ReturnType<typeof preparePointsInfo> | null;
  widgetData: IlvoWidgetInfo | null;
  ilvoCardInfo: IlvoCardInfo | null;
  ilvoCustomer: IlvoMember | null;
  nextTierInfo: IlvoNextTier | null;
  /** Despite its name, the amount is in points. */
  earnIlvoPoints: { money_amount: number | string } | null;
  usedLoginEmail: string | null;
  showIlvoLoyaltyScreen: boolean;
}

/**
 * The fields that `resetIlvoData` clears. A new field that belongs to one member must be added
 * here; one that stands only in `initialState` outlives the reset, as the last e-mail and the
 * screen flag do.
 */
const sessionState = {
  countryList: null,
  ostrelleInfo: null,
  notCachedOstrelleInfo: null,
  ostrellePoints: null,
  ostrelleCashbackRedemptionRatio: null,
  redemptionInfo: null,
  ostrellePointsInfo: null,
  widgetData: null,
  ilvoCardInfo: null,
  ilvoCustomer: null,
  nextTierInfo: null,
  earnIlvoPoints: null,
};
const initialState: IlvoState = {
  ...sessionState,
  usedLoginEmail: null,
  showIlvoLoyaltyScreen: false,
};

/**
 * Hours are cut down to whole ones, so a record aged 23 hours and 59 minutes still counts as 23
 * and is kept. One without a time stamp is dropped.
 */
const RECORD_LIFETIME_HOURS = 24;

/** Drops a stored member record that is too old to be trusted. */
export const ilvoOstrelleCheckTransform = (record: OstrelleInfo | null) =>
  record?.timestamp && dayjs().diff(dayjs.unix(record.timestamp), 'hour') < RECORD_LIFETIME_HOURS
    ? record
    : null;

/**
 * Makes a case that replaces a field with the whole payload, merging nothing. `Field` ties the two
 * together, so a payload of the wrong type for its field does not compile.
 */
const set =
  <Field extends keyof IlvoState>(field: Field) =>
  (state: IlvoState, { payload }: { payload: IlvoState[Field] }) => {
    state[field] = payload;
  };

/**
 * Redux Toolkit wants the `addCase` calls before the first `addMatcher` and throws otherwise.
 */
export const ilvo = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.fetchCountryListSuccess, set('countryList'))
    .addCase(actions.fetchOstrellePointsSuccess, set('ostrellePoints'))
    .addCase(actions.fetchIlvoWidgetInfoSuccess, set('widgetData'))
    .addCase(actions.fetchIlvoCardInfoSuccess, set('ilvoCardInfo'))
    .addCase(actions.fetchIlvoCustomerByOstrelleIdentifierSuccess, set('ilvoCustomer'))
    .addCase(actions.fetchRedemptionRatioSuccess, set('ostrelleCashbackRedemptionRatio'))
    .addCase(actions.fetchIlvoNextTierInfoSuccess, set('nextTierInfo'))
    .addCase(actions.fetchIlvoPointsInfoSuccess, set('earnIlvoPoints'))
    .addCase(actions.setIlvoUsedLoginEmail, set('usedLoginEmail'))
    .addCase(actions.setShowIlvoLoyaltyScreen, set('showIlvoLoyaltyScreen'))
    .addCase(actions.fetchIlvoCartPointsSuccess, (state, { payload }) => {
      state.ostrellePointsInfo = preparePointsInfo(payload);
    })
    .addCase(actions.applyIlvoPointsSuccess, (state, { payload }) => {
      // An answer without a redemption clears the previous one, since null stands for no points
      // applied.
      state.redemptionInfo = payload.responsePayload.redeem_response ?? null;
    })
    .addCase(actions.storeOstrelleInfo, (state, { payload: recipient }) => {
      const held = state.notCachedOstrelleInfo;
      // A newer lookup may have replaced the held record while a code was being entered. The match
      // keeps a code sent to one member from putting another member's record in use.
      if (!held || !isCodeRecipient(held, recipient)) return;
      state.ostrelleInfo = held;
      state.notCachedOstrelleInfo = null;
    })
    .addCase(actions.resetIlvoOstrelleInfo, (state) => {
      // The held record goes too, or a code entered later could still bring it into use.
      state.ostrelleInfo = null;
      state.notCachedOstrelleInfo = null;
    })
    .addCase(actions.resetIlvoData, (state) => ({ ...state, ...sessionState }))
    .addMatcher(
      isAnyOf(actions.fetchOstrelleInfoSuccess, actions.joinIlvoSuccess),
      (state, { payload }) => {
        // A success action can still carry an error. The records and the last e-mail then stay as
        // they were.
        if (payload.error) return;
        // Only the chosen slot is written. A new record that is held back leaves the one in use
        // untouched.
        const field = payload.shouldCacheOSTRELLEInfo ? 'ostrelleInfo' : 'notCachedOstrelleInfo';
        // Seconds, not milliseconds, because the age check reads the stamp with `dayjs.unix`.
        state[field] = { ...payload, timestamp: dayjs().unix() };
        // Set for a held record as well, so the e-mail is known before the code has been entered.
        state.usedLoginEmail = payload.email ?? null;
      },
    )
    .addMatcher(
      isAnyOf(actions.removeAppliedIlvoPointsSuccess, actions.resetIlvoRedemptionInfo),
      (state) => {
        state.redemptionInfo = null;
      },
    ),
);
