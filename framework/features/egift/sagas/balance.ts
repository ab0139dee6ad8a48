/*
 * Checks the balance of a card in two requests: the first asks for a one-time code, the second
 * fetches the balance and formats it for the store. Each saga turns an error into its failure
 * action, so none reaches the caller.
 */
import { call, put } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { formatEGiftCardBalanceResponse, prepareEGiftCardNumber } from '../model/cards';

export function* eGiftSendBalanceOTPSaga({
  payload,
}: ReturnType<typeof actions.eGiftGetBalanceOTPRequest>): Saga {
  try {
    const cardNumber = prepareEGiftCardNumber(payload.cardNumber);
    const receipt = yield* call(injectNetworkService().sendEGiftBalanceOTP, { cardNumber });
    yield* put(actions.eGiftGetBalanceOTPSuccess(receipt));
  } catch (error) {
    yield* put(actions.eGiftGetBalanceOTPFailure(error));
  }
}

export function* eGiftGetBalanceSaga({
  payload,
}: ReturnType<typeof actions.eGiftGetBalanceRequest>): Saga {
  try {
    const card = yield* call(injectNetworkService().getEGiftBalance, payload);
    // Formatting stays inside the `try`, so an answer that makes it throw also ends in the failure
    // action.
    yield* put(actions.eGiftGetBalanceSuccess(formatEGiftCardBalanceResponse(card)));
  } catch (error) {
    yield* put(actions.eGiftGetBalanceFailure(error));
  }
}
