/*
 * Keeps the fetched card styles and the buyer's personalisation. Success actions fill the fetched
 * parts, the set actions replace one personalisation part at a time, and clearing resets the
 * personalisation alone.
 */
import { createReducer } from '@reduxjs/toolkit';

import type { GiftCardPersonalisation } from '@framework/core/constants/shopping';

import * as actions from './actions';
import type { EGiftCardStyle, ForMePersonalisation, GiftPersonalisation } from './types';

export interface EGiftDetailsState {
  /**
   * Null until the styles have arrived, which differs from an empty list.
   */
  cardDetails: EGiftCardStyle[] | null;
  topUpCardDetails: EGiftCardStyle | null;
  /**
   * Stored as chosen, even while its form is unfinished; selectCurrentEGiftPersonalisationOption
   * makes that check.
   */
  personalisationOption: GiftCardPersonalisation | null;
  /**
   * The two forms are stored apart, so switching the option loses neither.
   */
  personalisationOptionOther: GiftPersonalisation;
  personalisationOptionForMe: ForMePersonalisation;
}

const initialState: EGiftDetailsState = {
  cardDetails: null,
  topUpCardDetails: null,
  personalisationOption: null,
  personalisationOptionOther: { from: '', recipientName: '', recipientEmail: '', message: '' },
  personalisationOptionForMe: { name: '', email: '' },
};

export const eGiftDetails = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.eGiftDetailsSuccess, (state, { payload }) => {
      // createReducer runs this on an Immer draft, so the assignment yields a new state and leaves
      // the old one unchanged.
      state.cardDetails = payload;
    })
    .addCase(actions.getGiftCardTopUpDataSuccess, (state, { payload }) => {
      state.topUpCardDetails = payload;
    })
    .addCase(actions.setGiftCardPersonalisationOption, (state, { payload }) => {
      state.personalisationOption = payload;
    })
    .addCase(actions.setGiftCardPersonalisationOther, (state, { payload }) => {
      state.personalisationOptionOther = payload;
    })
    .addCase(actions.setGiftCardPersonalisationForMeEmail, (state, { payload }) => {
      state.personalisationOptionForMe = payload;
    })
    .addCase(actions.clearGiftCardPDPPersonalisation, ({ cardDetails, topUpCardDetails }) => ({
      ...initialState,
      cardDetails,
      topUpCardDetails,
    })),
);
