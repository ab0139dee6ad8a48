/*
 * Checks the model's pure functions directly, without a store or a rendered screen. The tables
 * cover member progress, the mapping of benefit records and the address helper; single tests cover
 * sorting, id grouping and the profile update.
 */
import type { BenefitRecord } from '@framework/services/api/plendor.types';

import { prepareMemberIdentifier, transformBenefit, transformBenefits } from './benefits';
import { withEmail } from './links';
import { preparePlendorDetailsData } from './member';
import { prepareUpdateMyDetailsPlendorData } from './profile';

/**
 * There is no PROLONG_PL here, so the scale is the highest max_value, 500. One value is text and
 * the other a number, so both forms are covered.
 */
const BASIC = [
  { code: 'GET_PLUS', max_value: '500' },
  { code: 'NEW_COUPON', max_value: 250 },
];
/**
 * PROLONG_PL stands second, which makes a Plus member who has not reached the voucher limit. Its
 * 900 has no effect on the result, because the interval is the scale for Plus.
 */
const PLUS = [
  { code: 'NEW_COUPON', max_value: 500 },
  { code: 'PROLONG_PL', max_value: 900 },
];

// After the name come steps, interval, total, expected percent and expected marks. For Plus, 1234
// points at an interval of 500 leave 234, which is 46.8 percent, while exactly 500 is not reduced
// and gives 100. The slice moves PROLONG_PL to the front, so even 10 points show 100.
test.each([
  ['a member', BASIC, 250, 300, 60, [50]],
  ['a member beyond the last step', BASIC, 200, 600, 120, [40, 80]],
  ['a Plus member', PLUS, 500, 1234, 46.8, []],
  ['a Plus member whose points come as text', PLUS, '500', '1234', 46.8, []],
  ['a Plus member at exactly one interval', PLUS, 500, 500, 100, []],
  ['the voucher limit', PLUS.slice(1), 500, 10, 100, []],
  ['no steps', [], 250, 300, 0, []],
  ['no interval', PLUS, 0, 300, 0, []],
])('progress of %s', (_, steps, interval, total, progressPercents, intermediatePointsPercents) => {
  const details = preparePlendorDetailsData(
    { extension_attributes: { member_points_earned: { total } } },
    { tier_progress_tracker: steps, extension_attributes: { interval } },
  );
  expect(details).toMatchObject({
    pointsTotalValue: Number(total),
    progressPercents,
    intermediatePointsPercents,
  });
});

// The first record has the expiry_date key, though null, so its end_date must be ignored. The
// other two lack the key and go by benefit_type.
test.each<[Omit<BenefitRecord, 'code'>, object]>([
  [
    { expiry_date: null, end_date: '2024-01-01' },
    { isCoupon: true, benefitType: 'Voucher', expireDate: null },
  ],
  [
    { benefit_type: 'Offer', end_date: '2024-01-01' },
    { isCoupon: false, expireDate: '2024-01-01' },
  ],
  [
    { benefit_type: 'Voucher', tag: 'I' },
    { isCoupon: true, hideExpireDate: true },
  ],
])('the benefit of %j', (record, benefit) => {
  expect(transformBenefit({ code: 'A', ...record })).toMatchObject(benefit);
});

// The information record has the earliest date and must still come last. Three benefits share 15
// January, so the category orders them, ignoring case and with the one that has no category at the
// end.
test('benefits go by expiry and then category, the undated and information last', () => {
  const sorted = transformBenefits([
    { code: 'information', tag: 'I', end_date: '2020-01-01' },
    { code: 'undated', expiry_date: null },
    { code: 'spa', category_name: 'Spa', end_date: '2024-03-01' },
    { code: 'nameless', end_date: '2024-01-15' },
    { code: 'beauty', category_name: 'Beauty', end_date: '2024-01-15' },
    { code: 'apparel', category_name: 'apparel', end_date: '2024-01-15' },
  ]);
  expect(sorted.map(({ code }) => code).join(' ')).toBe(
    'apparel beauty nameless spa undated information',
  );
});

// The empty text has no group of characters to match, so undefined is expected for it.
test('a member id is grouped by four, also one that is sent as a number', () => {
  const grouped = ['123456789', 123456789, ''].map((id) => prepareMemberIdentifier(id));
  expect(grouped).toEqual(['1234 5678 9', '1234 5678 9', undefined]);
});

// In the second address the old email goes, the id stays and the fragment remains at the end. A
// plus and an ampersand have meanings of their own in a query, so they must come out encoded.
test.each([
  ['https://a.example/win', 'https://a.example/win?email=a%2Bb%26c%40d.example'],
  [
    'https://a.example/win?id=1&email=x#top',
    'https://a.example/win?id=1&email=a%2Bb%26c%40d.example#top',
  ],
])('the e-mail joins %s as one encoded parameter', (address, expected) => {
  expect(withEmail(address, 'a+b&c@d.example')).toBe(expected);
});

test('a profile update calls only a changed number verified', () => {
  const details = { dateOfBirth: '21/03/1994', gender: 'f', telephone: '+96550012345' };
  // toEqual overlooks keys that are undefined but not an extra is_verified, so this fails if an
  // unchanged number is marked as verified.
  expect(prepareUpdateMyDetailsPlendorData(details)).toEqual({
    dob: '1994-03-21',
    extension_attributes: { customer_gender: 'f' },
  });
  // The empty birth date must become null here rather than be passed to the date formatter.
  expect(
    prepareUpdateMyDetailsPlendorData({ ...details, dateOfBirth: '', isPhoneNumberUpdate: true }),
  ).toMatchObject({ dob: null, extension_attributes: { is_verified: true } });
});
