/*
 * Pins down the edge cases of the small text, number, list, date and comparison helpers. Helpers
 * with one argument run through `table`, one test per row; the others have tests of their own
 * below.
 */
import { checkIfCurrentDateIsInBetweenTheRange } from './dates';
import { decodeHTMLEntities } from './decodeHTMLEntities';
import { getHashedKey } from './getHashedKey';
import { isDeepEqual } from './isDeepEqual';
import { excludeAt, patchByCondition, replaceByCondition } from './lists';
import { divideNumberOnRanks, extractNumberFromString, isNumberLike } from './numbers';
import {
  isValidUrl,
  secondToMMSS,
  separateIdWithSpaceBySymbols,
  shortDescriptionFromDescription,
} from './text';

/**
 * Compares with `toBe`, so expected values must be primitives. The helper's own name goes into
 * each test title.
 */
const table = <Input>(helper: (input: Input) => unknown, cases: [Input, unknown][]) =>
  it.each(cases)(`${helper.name}(%j) is %j`, (input, expected) =>
    expect(helper(input)).toBe(expected),
  );

// The full stop that ends a sentence is no part of the number, and grouping commas are removed.
table(extractNumberFromString, [
  ['You can redeem up to 12.500 KWD.', '12.500'],
  ['K.D. 1,250.', '1250'],
  ['No amount', undefined],
]);
table(divideNumberOnRanks, [
  [999, '999'],
  [-123456, '-123,456'],
  ['1234567', '1,234,567'],
]);
table(isNumberLike, [
  ['+965 (2) 224-2000', true],
  ['Ask in store 2', false],
]);
table(separateIdWithSpaceBySymbols, [
  ['1234', '1234'],
  ['123456789', '1234 5678 9'],
]);
// Fractions are cut, not rounded, and whole hours are dropped: 3675 seconds are 61:15, shown as
// 01:15.
table(secondToMMSS, [
  [0, '00:00'],
  [59.9, '00:59'],
  [3675, '01:15'],
]);
// The point in 4.5 must not pass for the end of a sentence. Long text without a sentence end is
// cut with an ellipsis, and a comma before the cut goes too.
table(shortDescriptionFromDescription, [
  ['One. Two; three. Four.', 'One. Two; three.'],
  ['Done. Unfinished', 'Done.'],
  ['The band is 4.5 cm wide. Cut on the bias', 'The band is 4.5 cm wide.'],
  ['عرض الشريط ٤.٥ سم', 'عرض الشريط ٤.٥ سم'],
  [`${'x'.repeat(183)} 4.5 cm`, `${'x'.repeat(183)}…`],
  ['Do not tumble dry', 'Do not tumble dry'],
  ['Wash by hand, '.repeat(14), `${'Wash by hand, '.repeat(12)}Wash by hand…`],
]);
// Decoding happens once: `&amp;lt;` becomes `&lt;`, not "<".
table(decodeHTMLEntities, [
  ['Lace &amp; Satin &#8211; Ros&eacute;', 'Lace & Satin – Rosé'],
  ['Mix & Match&trade; &nothing; &amp;lt;', 'Mix & Match™ &nothing; &lt;'],
]);
table(getHashedKey, [['abc', '900150983cd24fb0d6963f7d28e17f72']]);
table(isValidUrl, [
  ['HTTPS://shop.example.com:8080/a/b.html?x=1#top', true],
  ['10.0.0.1/path', true],
  ['-shop.example.com', false],
  // Would not finish with a pattern that backtracks.
  ['a'.repeat(200), false],
]);

it('changes the first match of a list, in a copy', () => {
  const list = [1, 2, 2];
  expect(
    patchByCondition(
      list,
      (n) => n === 2,
      (n) => n * 10,
    ),
  ).toEqual([1, 20, 2]);
  // `toBe` demands the same array back when nothing matches, not an equal copy.
  expect(
    patchByCondition(
      list,
      (n) => n === 9,
      (n) => n * 10,
    ),
  ).toBe(list);
  expect(replaceByCondition(list, (n) => n === 9, 0)).toEqual([1, 2, 2]);
  // The numbers after the list are positions: dropping 0 and 2 leaves the middle item.
  expect(excludeAt(list, 0, 2)).toEqual([2]);
});

it('opens a date window only strictly between both its ends', () => {
  // The frozen time, 12:00 UTC, is 15:00 at +03:00, so the first start lies one second back and
  // the second falls exactly on it.
  jest.useFakeTimers({ now: new Date('2030-05-01T12:00:00Z') });
  const isOpen = checkIfCurrentDateIsInBetweenTheRange;
  expect(isOpen('2030-05-01T14:59:59+03:00', '2030-06-01')).toBe(true);
  expect(isOpen('2030-05-01T15:00:00+03:00', '2030-06-01')).toBe(false);
  expect(isOpen('2030-01-01', undefined)).toBe(false);
  jest.useRealTimers();
});

it('isDeepEqual compares plain data by content, and anything else by identity', () => {
  // A key holding undefined counts as absent.
  expect(isDeepEqual({ a: [1], b: undefined }, { a: [1] })).toBe(true);
  expect(isDeepEqual({ a: [1] }, { a: [2] })).toBe(false);
  expect(isDeepEqual(new Set([1]), new Set([2]))).toBe(false);
});
