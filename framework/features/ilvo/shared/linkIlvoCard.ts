import { doOnce } from '@framework/core/sagas/sendOnce';
import type { Saga } from '@framework/core/sagas/types';
import { injectNetworkService } from '@framework/services/inject';

import { getEnrolment } from '../model/membership';
import { prepareOstrelleStatusUpdateRequestPayload } from '../model/statusUpdate';

async function isLinked(cardNumber?: string) {
  const network = injectNetworkService();
  const { ostrelle_link: link } = await network.getIlvoWidgetInfo();
  // The gateway returns the card on the customer's e-mail even before it is linked.
  if (!getEnrolment(Number(link)).isEnrolled) return false;
  return (await network.getIlvoCardInfo()).ostrelle_identifier_number === cardNumber;
}

/**
 * Links a customer's card. A one-time code works only once, so after a lost answer the gateway is asked
 * whether the card is linked.
 */
export function* linkIlvoCard(cardNumber?: string, phoneNumber?: string, otp?: string): Saga {
  const link = prepareOstrelleStatusUpdateRequestPayload(cardNumber, phoneNumber, otp);
  yield* doOnce(
    `link of Ilvo card ${cardNumber}`,
    () => injectNetworkService().ilvoStatusUpdate(link),
    () => isLinked(cardNumber),
  );
}
