/*
 * Finds Ilvo members, tells a customer's standing and tier, enrols new members and links existing
 * ones. The search routes are built in a loop from a table, and the other routes are chained onto
 * the result. Enrolment needs a mobile proven by a one-time code, and linking has to pass
 * checkOwnership, which takes a code, an earlier proof or a matching e-mail. Both end in
 * linkMember, and enrolment first appends the new member to the world's list.
 */
import type {
  IlvoCardInfo,
  IlvoEnrolment,
  IlvoLink,
  IlvoMember,
  IlvoNextTier,
  IlvoWidgetInfo,
} from '@framework/services/api/ilvo.types';

import { text } from '../data/catalogue/text.ts';
import * as ilvo from '../data/ilvo.ts';
import {
  bodyOf,
  createRoutes,
  customerOf,
  sessionOf,
  type SandboxContext,
} from '../http/context.ts';
import { invalid, refuse } from '../http/errors.ts';
import { hasProven, spendCode } from '../world/oneTimeCodes.ts';
import type { World } from '../world/World.ts';

/**
 * The keys are part of the URLs: phone gives /customer/search/phone/:text, so renaming a key moves
 * its route. Each code is the error sent when that search finds nobody.
 */
const SEARCHES = {
  phone: {
    // The path carries the number without its plus sign, while the lookup wants it: 97150 is
    // searched as +97150.
    find: (world: World, digits: string) => ilvo.memberByMobile(world, `+${digits}`),
    code: 'PHONE_NUMBER_ERROR_MSG',
  },
  email: { find: ilvo.memberByEmail, code: 'EMAIL_ERROR_MSG' },
  ostrelleNumber: { find: ilvo.memberByNumber, code: 'OSTRELLE_IDENTIFIER_NUMBER_ERROR_MSG' },
};

const SUSPENDED = text(
  'This Ilvo card is suspended. Please contact customer care.',
  'بطاقة إلفو هذه موقوفة. يرجى التواصل مع خدمة العملاء.',
);

/**
 * Yields no value, so it can stand after ?? and leave the caller with a member that is certain to
 * exist.
 */
const noSuchCard = () => refuse(404, SEARCHES.ostrelleNumber.code, 'No such card');
const unproven = () => refuse(403, 'ERROR_PHONE_NOT_VERIFIED', 'No code has confirmed this member');

/**
 * Ends the request unless the member is shown to be the shopper's. Codes are filed under the
 * mobile without its plus sign, +97150 as 97150, or under the e-mail when the member has no
 * mobile.
 */
function checkOwnership(c: SandboxContext, member: ilvo.Member, otp?: string) {
  const { world } = c.env;
  const { shopperId, market, customer } = sessionOf(c);
  const recipient = member.mobile?.slice(1) ?? member.email;
  // When a code is sent, neither the e-mail match nor an earlier proof is looked at. An empty text
  // counts as sent, since the test is for undefined.
  if (otp !== undefined) return spendCode(world, recipient, otp);
  // A matching e-mail is enough only while the toggle is off for the market. A guest has no
  // customer, so this is false and an earlier proof is needed.
  const isTrustedByEmail =
    customer?.email === member.email &&
    !world.isToggleOn('isFeatureIlvoLinkOtpEnabled', market.code);
  if (!isTrustedByEmail && !hasProven(world, shopperId, recipient)) unproven();
}

/**
 * Every step adds one route and hands the extended object to the next, starting from an empty
 * createRoutes().
 */
const searchRoutes = Object.entries(SEARCHES).reduce(
  (routes, [type, { find, code }]) =>
    routes.get(`/customer/search/${type}/:text`, (c) => {
      const member = find(c.env.world, c.req.param('text')) ?? refuse(404, code, 'No such member');
      // A suspended member is answered with an error flag in an ordinary response, not refused,
      // and none of the member's record is included.
      return c.json<IlvoMember>(
        member.isSuspended
          ? { error: true, message: SUSPENDED[sessionOf(c).language] }
          : ilvo.memberRecord(member),
      );
    }),
  createRoutes(),
);

export const ilvoMemberRoutes = searchRoutes
  .get('/phone/prefixes', (c) => c.json({ items: ilvo.PHONE_PREFIXES }))
  .get('/customer/loyalty/ilvo-widget-info', (c) => {
    const { member, link } = ilvo.standingOf(c.env.world, customerOf(c));
    // With no member, or a link of 1 or less, the spread gets a value without keys and the answer
    // holds ostrelle_link alone.
    return c.json<IlvoWidgetInfo>({
      ostrelle_link: link,
      ...(member &&
        link > 1 && {
          ostrelle_first_name: member.firstName,
          ostrelle_last_name: member.lastName,
          ostrelle_points: member.points,
          tier_info: ilvo.TIERS[member.tier].name[sessionOf(c).language],
        }),
    });
  })
  .get('/customer/loyalty/ilvo/card-info', (c) => {
    const member = ilvo.standingOf(c.env.world, customerOf(c)).member ?? noSuchCard();
    // The next_level_points figure has the opposite sign to the one in the next-tier route: a
    // pointsToNextTier of 300 goes out here as -300 and there as 300.
    return c.json<IlvoCardInfo>({
      ostrelle_identifier_number: member.number,
      ostrelle_first_name: member.firstName,
      ostrelle_last_name: member.lastName,
      ostrelle_email: member.email,
      ostrelle_points: member.points,
      phone_number: member.mobile ?? '',
      tier_code: member.tier,
      next_level_points: -ilvo.pointsToNextTier(member),
    });
  })
  .get('/customer/loyalty/ilvo/next-tier', (c) => {
    const member = ilvo.standingOf(c.env.world, customerOf(c)).member ?? noSuchCard();
    // A tier without a next one is answered with an empty object, not an error.
    const { next } = ilvo.TIERS[member.tier];
    return c.json<IlvoNextTier>(
      next
        ? {
            name: ilvo.TIERS[next.code].name[sessionOf(c).language],
            points: ilvo.pointsToNextTier(member),
          }
        : {},
    );
  })
  .post('/customer/loyalty/ilvo-quick-enrollment', async (c) => {
    const { world } = c.env;
    const { shopperId, customer } = sessionOf(c);
    const { first_name, last_name, email, mobile } = (await bodyOf<IlvoEnrolment>(c, 'customer'))
      .customer;
    if (!first_name || !last_name || !email || !mobile) invalid('The customer is incomplete');
    // Looks the proof up in the form checkOwnership uses, so the mobile must arrive with its
    // leading plus sign or a digit would be cut off.
    if (!hasProven(world, shopperId, mobile.slice(1))) unproven();
    // Both uniqueness checks stand before the push, so a refused enrolment adds no member. If both
    // are taken, the mobile is the one reported.
    if (ilvo.memberByMobile(world, mobile))
      refuse(400, 'USE_UNIQUE_MOBILE_NUMBER', 'The mobile is taken');
    if (ilvo.memberByEmail(world, email)) refuse(400, 'USE_UNIQUE_EMAIL', 'The e-mail is taken');

    const members = ilvo.ilvoMembersOf(world);
    // The number follows from the list's length: with 7 members the new one gets cardNumberOf(8).
    // Taking members out of the list could make a number repeat.
    const member: ilvo.Member = {
      number: ilvo.cardNumberOf(members.length + 1),
      firstName: first_name,
      lastName: last_name,
      email: email.toLowerCase(),
      mobile,
      tier: 'Tier1',
      points: 0,
      link: 3,
    };
    members.push(member);
    // The customer is undefined for a guest, as enrolment asks for no sign-in.
    ilvo.linkMember(world, member, customer);
    // The nulls follow the spread so that they replace the record's own values.
    return c.json<IlvoMember>({
      ...ilvo.memberRecord(member),
      ostrelle_link: null,
      ostrelle_points: null,
      tier_code: null,
    });
  })
  .post('/customer/loyalty/ilvo-status-update', async (c) => {
    const { ostrelleIdentifierId, link, otp } = (await bodyOf<IlvoLink>(c, 'statusUpdate'))
      .statusUpdate;
    if (link !== 'Y') invalid('Only linking is offered');
    const member = ilvo.memberByNumber(c.env.world, ostrelleIdentifierId) ?? noSuchCard();
    // Must stand before linkMember, because it is what stops a shopper who has not shown that the
    // card is theirs.
    checkOwnership(c, member, otp);
    ilvo.linkMember(c.env.world, member, sessionOf(c).customer);
    return c.json(true);
  });
