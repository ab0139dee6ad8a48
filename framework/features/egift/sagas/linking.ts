/*
 * Links an eGift card to the account, reads the linked card and removes it. Linking from the
 * account takes two sagas, one that asks for a code and one that sends it back and reads the new
 * card. `readLinkedCard` supplies the card for the store and is also the check that `doOnce` gets
 * to find out whether a change has taken place. The checkout saga differs from the rest: it
 * reports nothing and lets its errors reach the caller.
 */
import { call, put, select } from 'typed-redux-saga';

import { createLinkedEGiftNotFoundError, RequestError } from '@framework/core/errors/RequestError';
import { doOnce } from '@framework/core/sagas/sendOnce';
import type { Saga } from '@framework/core/sagas/types';
import {
  selectLinkedEGiftCard,
  selectWillBePaidByLinkedCard,
} from '@framework/features/checkout/model/selectors/eGift';
import { takeEGiftCardOff } from '@framework/features/checkout/shared/takeEGiftCardOff';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { formatEGiftLinkedCardBalanceResponse, prepareEGiftCardNumber } from '../model/cards';

/**
 * Gives null when there is no answer or its card number is empty. The number is repeated after the
 * spread because TypeScript does not carry the check on it into a spread object.
 */
async function readLinkedCard() {
  const card = await injectNetworkService().getLinkedGiftCard();
  return card?.card_number
    ? formatEGiftLinkedCardBalanceResponse({ ...card, card_number: card.card_number })
    : null;
}

export function* eGiftFetchLinkedSaga(): Saga {
  try {
    const card = yield* call(readLinkedCard);
    if (!card) {
      // Comes before the throw, so the store drops an outdated card even though the saga then ends
      // in the failure action through its own `catch`.
      yield* put(actions.eGiftClearLinkedCard());
      throw new RequestError(createLinkedEGiftNotFoundError('Linked e-gift card not found'));
    }
    yield* put(actions.eGiftFetchLinkedSuccess(card));
  } catch (error) {
    yield* put(actions.eGiftFetchLinkedFailure(error));
  }
}

/** Only asks for the code; `eGiftSendLinkedCardOTPSaga` makes the link. */
export function* eGiftLinkToAccountSaga({
  payload,
}: ReturnType<typeof actions.eGiftLinkToAccountRequest>): Saga {
  try {
    const cardNumber = prepareEGiftCardNumber(payload.cardNumber);
    yield* call(injectNetworkService().linkGiftCard, { cardNumber });
    yield* put(actions.eGiftLinkToAccountSuccess());
  } catch (error) {
    yield* put(actions.eGiftLinkToAccountFailure(error));
  }
}

export function* eGiftSendLinkedCardOTPSaga({
  payload,
}: ReturnType<typeof actions.eGiftSendLinkedCardOTPRequest>): Saga {
  try {
    const cardNumber = prepareEGiftCardNumber(payload.cardNumber);
    yield* doOnce(
      `link of card ${cardNumber}`,
      () => injectNetworkService().sendLinkedEGiftOTP({ ...payload, cardNumber }),
      async () => (await readLinkedCard())?.cardNumber === cardNumber,
    );
    // The code is used up by now, so a failed reading is worth another try.
    const card = yield* call(() => readLinkedCard().catch(readLinkedCard));
    // `card` is null if the reading finds no linked card: only a rejected reading is repeated, not
    // an empty one. A second rejection leads to the failure action.
    yield* put(actions.eGiftSendLinkedCardOTPSuccess(card));
  } catch (error) {
    yield* put(actions.eGiftSendLinkedCardOTPFailure(error));
  }
}

export function* eGiftLinkOnCheckoutSaga(cardNumber: string): Saga {
  // The card is linked already. Once removed, it could not be linked again without a one-time code.
  if ((yield* select(selectLinkedEGiftCard))?.cardNumber === cardNumber) return;
  const network = injectNetworkService();
  yield* call(network.deleteLinkedGiftCard);
  // Follows the removal at once and does not wait for the new link. If card A was linked and
  // linking B then fails, the store no longer shows A, which the account has lost.
  yield* put(actions.eGiftClearLinkedCard());
  yield* call(network.linkVerifiedEGiftCard, cardNumber);
}

export function* eGiftUnlinkCardSaga(): Saga {
  try {
    // Read up front, while the store still has the linked card; once that is cleared, the answer
    // could differ.
    const isRedeemed = yield* select(selectWillBePaidByLinkedCard);
    yield* doOnce(
      'removal of the linked eGift card',
      injectNetworkService().deleteLinkedGiftCard,
      async () => !(await readLinkedCard()),
    );
    yield* put(actions.eGiftClearLinkedCard());
    // The redemption goes only after the link is gone, so a failed removal leaves the cart as it
    // was.
    if (isRedeemed) yield* takeEGiftCardOff();
    yield* put(actions.eGiftUnlinkCardSuccess());
  } catch (error) {
    yield* put(actions.eGiftUnlinkCardFailure(error));
  }
}
