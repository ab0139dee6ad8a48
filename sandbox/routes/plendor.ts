/*
 * Serves the loyalty programme: a member's profile, progress, history and benefits, the points a
 * purchase earns, and the partner pages. Most answers are worked out from two things, the member
 * behind the signed-in customer and the audience she belongs to. The two point routes also let
 * requests for another programme pass to a later handler by calling next.
 */
import type {
  BenefitLists,
  BenefitRecord,
  PlendorHistory,
  PlendorPointsInfo,
  PlendorQuote,
} from '@framework/services/api/plendor.types';

import { sum } from '../data/cart/money.ts';
import { viewerOf } from '../data/catalogue/viewer.ts';
import { audienceOf } from '../data/content/audience.ts';
import { benefitsOf, BIRTHDAY_BENEFIT_ID } from '../data/plendor/benefits.ts';
import {
  historyOf,
  memberNumberOf,
  membershipOf,
  pointsFor,
  pointsRateOf,
  profileOf,
  progressOf,
} from '../data/plendor/members.ts';
import { partnerPage, PARTNERS } from '../data/plendor/partnerPage.ts';
import {
  bodyOf,
  createRoutes,
  customerOf,
  queryOf,
  sessionOf,
  type SandboxContext,
} from '../http/context.ts';
import { invalid, refuse } from '../http/errors.ts';

interface Sale {
  program_code: string;
  sales: { products: { amount: number }[] };
}

const PROFILE = '/customer/loyalty/profile';

/**
 * Ends the request for any other project, unlike the point routes below, which pass it on.
 */
function checkProject(c: SandboxContext) {
  if (queryOf(c, 'project_code') !== 'plendor') invalid('Unknown project');
}

/**
 * The customer is spread in last, so a membership field of the same name could not replace her.
 */
function memberOf(c: SandboxContext) {
  const customer = customerOf(c);
  return { ...membershipOf(c.env.world, customer.email), customer };
}

const audience = (c: SandboxContext) => audienceOf(viewerOf(c));
const benefits = (c: SandboxContext) => benefitsOf(memberOf(c), audience(c));
/**
 * The presence of the key decides, not its value, so an offer must not carry expiry_date at all.
 */
const isVoucher = (benefit: BenefitRecord) => 'expiry_date' in benefit;
const missing = () => refuse(404, 'ERROR_BENEFIT_NOT_FOUND', 'No such benefit');

export const plendorRoutes = createRoutes()
  .get(PROFILE, (c) => {
    checkProject(c);
    return c.json(profileOf(memberOf(c)));
  })
  .get(`${PROFILE}/progress`, (c) => {
    checkProject(c);
    return c.json(progressOf(memberOf(c), audience(c)));
  })
  .get(`${PROFILE}/history`, (c) => {
    checkProject(c);
    // Rows count from 1, and 0 means the first too.
    const start = Math.max(Number(queryOf(c, 'first_result')) - 1, 0);
    // A first_result of 11 with a page_size of 10 gives the slice from 10 to 20, which is rows 11
    // to 20. A start beyond the end gives an empty list.
    const end = start + Number(queryOf(c, 'page_size'));
    return c.json<PlendorHistory>({
      ostrelle_transactions: historyOf(memberOf(c), audience(c)).slice(start, end),
    });
  })
  .get('/customer/loyalty/benefits', (c) => {
    // One list is split by isVoucher, so a benefit appears among the vouchers or the offers but
    // not in both.
    const all = benefits(c);
    return c.json<BenefitLists>({
      coupons: [],
      vouchers: all.filter(isVoucher),
      offers: all.filter((benefit) => !isVoucher(benefit)),
    });
  })
  .get('/customer/loyalty/benefits/birthday_voucher', (c) => {
    const gift = benefits(c).find(({ id }) => id === BIRTHDAY_BENEFIT_ID);
    // The end date serves as the expiry date unless the gift has its own, which wins because it is
    // spread later. A member without the gift gets an empty object and not a 404.
    return c.json(gift ? { expiry_date: gift.end_date, ...gift } : {});
  })
  .get('/customer/loyalty/coupons/:id/details', (c) =>
    c.json(benefits(c).find(({ id }) => String(id) === c.req.param('id')) ?? missing()),
  )
  .get('/customer/loyalty/offers/:code/details', (c) =>
    c.json(benefits(c).find(({ code }) => code === c.req.param('code')) ?? missing()),
  )
  .get('/member/point/info', (c, next) => {
    // Compared here and not through checkProject, which would refuse the request before next could
    // be called.
    if (c.req.query('project_code') !== 'plendor') return next();
    return c.json<PlendorPointsInfo>({
      items: [{ value: String(pointsRateOf(sessionOf(c).market)) }],
    });
  })
  .post('/member/point/:number/sales', async (c, next) => {
    const { program_code, sales } = await bodyOf<Sale>(c, 'sales');
    if (program_code !== 'plendor') return next();
    // The number in the path must be that of the signed-in customer, so she cannot get a quote for
    // another member.
    if (c.req.param('number') !== memberNumberOf(customerOf(c))) invalid('Not her member number');
    // The amounts are added up before the conversion, so pointsFor works on the whole purchase and
    // not on single products.
    const spent = sum(sales.products.map(({ amount }) => amount));
    return c.json<PlendorQuote>({ pdr_points: pointsFor(spent, sessionOf(c).market) });
  });

/**
 * Needs no customer. An unknown partner gets the same 404 as an unknown benefit, and a language
 * other than ar means English.
 */
export const partnerPageRoutes = createRoutes().get('/partners/:name', (c) =>
  c.html(
    partnerPage(
      PARTNERS[c.req.param('name')] ?? missing(),
      c.req.query('lang') === 'ar' ? 'ar' : 'en',
    ),
  ),
);
