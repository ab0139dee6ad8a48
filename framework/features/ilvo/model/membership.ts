/*
 * Derives what is shown of a membership from one of two sources: the account's widget and card
 * info for a signed-in shopper, or the member record for a guest. Both paths end in the same
 * shape, so a view need not know which one was taken. The link status becomes a set of enrolment
 * flags on either path. The one-time code's recipient is worked out here as well, both for sending
 * and for matching it to a record.
 */
import { toFiniteNumber } from '@framework/core/utils/toFiniteNumber';
import type { IlvoCardInfo, IlvoMember } from '@framework/services/api/ilvo.types';

import { findTier } from './tiers';
import type { IlvoWidgetModel } from './types';

/**
 * `prepareIlvoWidgetData` assigns `NewAccount` itself; the other values are compared with the
 * number made from `ostrelle_link`.
 */
export const LinkStatus = {
  NewAccount: -1,
  NotEnrolled: 0,
  /** A card has the customer's e-mail, but is not linked to her account. */
  EmailMatch: 1,
  FullyEnrolled: 2,
  /** The shopper has yet to finish her enrolment in the programme's own app. */
  PartiallyEnrolled: 3,
} as const;

/**
 * Null means that the status is unknown, while 0 and NaN both count as not enrolled. `NewAccount`
 * is -1, which is truthy, so it sets none of these flags.
 */
export const getEnrolment = (link: IlvoWidgetModel['ostrelleLink']) => ({
  isUnknown: link === null,
  isEnrolled: link === LinkStatus.FullyEnrolled || link === LinkStatus.PartiallyEnrolled,
  isFullyEnrolled: link === LinkStatus.FullyEnrolled,
  isEmailMatch: link === LinkStatus.EmailMatch,
  isNotEnrolled: link !== null && !link,
});

/**
 * No member gives NaN and a null link gives 0. Both read as not enrolled.
 */
export const linkOf = (member: IlvoMember | null) => Number(member?.ostrelle_link);

export function prepareIlvoWidgetData(
  widget: IlvoWidgetModel,
  customer: IlvoMember | null,
  isNewIlvoAccount: boolean,
  isUserAuthorized: boolean,
): IlvoWidgetModel {
  // The account's own widget wins, even if a member record is also in the store.
  if (isUserAuthorized) return { ...widget };
  return {
    ostrelleLink: isNewIlvoAccount ? LinkStatus.NewAccount : linkOf(customer),
    firstName: '',
    lastName: '',
    tierInfo: findTier(customer?.tier_code)?.name ?? '',
    tierCode: customer?.tier_code,
    points: toFiniteNumber(customer?.ostrelle_points),
  };
}

/**
 * `Math.abs` drops the sign of both figures, so -40 is shown as 40. The tier's name comes from the
 * widget, its code from the card.
 */
const fromAccount = (card: IlvoCardInfo | null, widget: IlvoWidgetModel) => ({
  ostrelleIdentifier: card?.ostrelle_identifier_number ?? '',
  firstName: card?.ostrelle_first_name ?? '',
  lastName: card?.ostrelle_last_name ?? '',
  mobile: card?.phone_number ?? '',
  email: card?.ostrelle_email ?? '',
  points: Math.abs(toFiniteNumber(card?.ostrelle_points)),
  tierInfo: widget.tierInfo || null,
  tierCode: card?.tier_code || null,
  pointsToNextTier: String(Math.abs(toFiniteNumber(card?.next_level_points))),
  ...getEnrolment(widget.ostrelleLink),
});

/**
 * `fromAccount` defines the shape, and `fromRecord` is declared to return it, so a field added to
 * one alone fails to compile.
 */
export type MyIlvoData = ReturnType<typeof fromAccount>;

const fromRecord = (member: IlvoMember | null): MyIlvoData => ({
  ostrelleIdentifier: member?.ostrelle_identifier_number ?? '',
  firstName: '',
  lastName: '',
  mobile: member?.mobile ?? '',
  email: member?.email ?? '',
  points: toFiniteNumber(member?.ostrelle_points),
  tierInfo: findTier(member?.tier_code)?.name ?? null,
  tierCode: member?.tier_code || null,
  pointsToNextTier: '',
  ...getEnrolment(linkOf(member)),
});

export const prepareMyIlvoData = (
  cardInfo: IlvoCardInfo | null,
  widget: IlvoWidgetModel,
  customer: IlvoMember | null,
  isUserAuthorized: boolean,
) => (isUserAuthorized ? fromAccount(cardInfo, widget) : fromRecord(customer));

/** Where a member's one-time code goes: to her mobile, or to her e-mail when she has none. */
export const getVerificationTarget = (member: IlvoMember) => ({
  telephone: member.mobile ? member.mobile.slice(4) : (member.email ?? ''),
  countryCallingCode: member.mobile?.slice(1, 4) ?? '',
  ostrelleIdentifierId: member.ostrelle_identifier_number ?? '',
});

/**
 * The recipient is the calling code and number without the plus sign: +96550020003 is cut into 965
 * and 50020003, then compared as 96550020003. The cut goes by position and so relies on a
 * three-digit calling code. Without a mobile, the e-mail is compared.
 */
export function isCodeRecipient(member: IlvoMember, recipient: string) {
  const { countryCallingCode, telephone } = getVerificationTarget(member);
  return countryCallingCode + telephone === recipient;
}
