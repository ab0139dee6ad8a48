/*
 * Checks the benefits summary for zero, singular, plural and joined parts, and the filter by tag.
 */
import { filterOutOffersAndVouchers, getBenefitsAppliedInfo } from './benefits';

/**
 * The joint key must be replaced first: once the prefix is stripped, the longer pattern would no
 * longer match.
 */
const t = (key: string | string[]) =>
  String(key).replace('shopping_cart.benefitsJoint', ' & ').replace('shopping_cart.', '');

it.each([
  [{}, ''],
  [{ vouchers: 0, hasOffer: true }, '1 offer applied'],
  [{ vouchers: 1 }, '1 voucher applied'],
  [
    { vouchers: 2, hasOffer: true, hasCoupon: true, selection: true },
    '1 discountCode & 2 vouchers & 1 offer selected',
  ],
])('sums %j up as "%s"', (benefits, summary) => {
  expect(getBenefitsAppliedInfo(benefits, t)).toBe(summary);
});

it('keeps only the benefits that a bag can use', () => {
  const benefits = [{ tag: 'S' }, { tag: 'ER' }, { tag: 'O' }, {}];
  expect(filterOutOffersAndVouchers(benefits)).toEqual([{ tag: 'O' }, {}]);
});
