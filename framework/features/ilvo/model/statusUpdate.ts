/*
 * Builds the request that marks a card as linked, with phone number and one-time code where given.
 */
import type { IlvoLink } from '@framework/services/api/ilvo.types';

export const prepareOstrelleStatusUpdateRequestPayload = (
  ostrelleIdentifierId = '',
  phoneNumber?: string,
  otp?: string,
): IlvoLink => ({
  statusUpdate: { ostrelleIdentifierId, link: 'Y', phoneNumber, otp },
});
