import { doOnce } from '@framework/core/sagas/sendOnce';
import type { Saga } from '@framework/core/sagas/types';
import { injectNetworkService } from '@framework/services/inject';

import { getEnrolment } from '../model/membership';
import { prepareOstrelleStatusUpdateRequestPayload } from '../model/statusUpdate';

async function isLinked(cardNumber?: string) {
  const network = injectNetworkService();
  const { ostrelle_link: link } = await network.getIlvoWidgetInfo();
  // The card on her e-mail is given before it is linked, too.
  if (!getEnrolment(Number(link)).isEnrolled) return false;
  return (await network.getIlvoCardInfo()).ostrelle_identifier_number === cardNumber;
}

/** Links a customer's card. After a lost answer, its one-time code would be refused. */
export function* linkIlvoCard(cardNumber?: string, phoneNumber?: string, otp?: string): Saga {
  const link = prepareOstrelleStatusUpdateRequestPayload(cardNumber, phoneNumber, otp);
  yield* doOnce(
    `link of Ilvo card ${cardNumber}`,
    () => injectNetworkService().ilvoStatusUpdate(link),
    () => isLinked(cardNumber),
  );
}
