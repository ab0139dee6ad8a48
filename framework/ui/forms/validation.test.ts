/*
 * Tables of inputs and expected results for the patterns, the two date of birth tests and the
 * input masks. Each row is a test of its own, so a new case needs only a new row.
 */
import { testDOBisAdult, testDOBisValid } from './dateOfBirth';
import { applyMask, CARD_NUMBER_MASK, caretAfterEdit, DATE_MASK, EXPIRY_DATE_MASK } from './masks';
import * as patterns from './patterns';

// Each row holds the export's name, the texts it must match and the texts it must not.
it.each<[keyof typeof patterns, string[], string[]]>([
  [
    'EMAIL_VALIDATE_REGEX',
    ['noor.o’hara+x@mail.example.com'],
    ['a@b', 'a@b.c', 'a..b@c.de', 'a@-b.com', `${'a'.repeat(65)}@b.com`],
  ],
  [
    'NAME_VALIDATION_REGEX',
    ['N', 'Anne-Marie O’Neil', 'نور الهدى'],
    // The last would not finish with a pattern that backtracks.
    ['-Noor', "Noor'", 'Noor  Ali', 'Noor2', 'Mohammed Abdulrahman Khalid '.repeat(4)],
  ],
  ['PASSWORD_VALIDATION_REGEX', ['Secret1!', 'A1\\'], ['Secret12', 'secret1!', 'Secret 1!']],
  ['EXPIRY_DATE_VALIDATION_REGEX', ['12/28', '0128'], ['13/28', '00/28', '12/2028']],
  ['NUMBER_WITHOUT_DOT', ['5550123'], ['12.5']],
  ['noEmojiesRegex', ['شكرًا، كل عام وأنت بخير، Zoë! $5 + <3 `~^|=\n'], ['Hi 😀', '❤️', '1️⃣', '٣']],
])('%s', (name, accepted, refused) => {
  // One comparison covers both lists: a refused text that matches makes the result longer, and an
  // accepted one that fails makes it shorter.
  expect([...accepted, ...refused].filter((text) => patterns[name].test(text))).toEqual(accepted);
});

// A text can fail one test and pass the other: 31/02/2000 is no date but is not reported as under
// age, and 01/01/2040 is a date but not an adult's. Empty text passes both.
it.each([
  ['', true, true],
  ['15/06/2012', true, true],
  ['16/06/2012', true, false],
  ['31/02/2000', false, true],
  ['1/2/2000', false, true],
  ['01/01/2040', true, false],
  ['12/0', false, false],
])('on 15 June 2030 the date of birth %j is valid: %s, adult: %s', (text, isValid, isAdult) => {
  // Months count from 0, so 5 is June. One minute past local midnight, whoever was born on
  // 15/06/2012 is 18 already, and whoever was born a day later is not.
  jest.useFakeTimers({ now: new Date(2030, 5, 15, 0, 1) });
  expect([testDOBisValid(text), testDOBisAdult(text)]).toEqual([isValid, isAdult]);
  jest.useRealTimers();
});

describe('masks', () => {
  // The dot stands outside the brackets and is left out of the extracted text: 1212.5 gives 12125.
  // The slashes of the date masks are kept in both.
  const AMOUNT_MASK = '[99999999999].[000]';

  // Columns: mask, typed text, formatted text, extracted text. For the expiry date, 1/ is padded
  // to 01/, a four-digit year keeps its last two digits, and 112/8 moves its third digit on to
  // give 11/28.
  it.each([
    [CARD_NUMBER_MASK, 'No. 4242-4242-4242-4242-99', '4242 4242 4242 4242', '4242424242424242'],
    [CARD_NUMBER_MASK, '4242', '4242', '4242'],
    [EXPIRY_DATE_MASK, '1228', '12/28', '12/28'],
    [EXPIRY_DATE_MASK, '12/', '12/', '12/'],
    [EXPIRY_DATE_MASK, '12/2028', '12/28', '12/28'],
    [EXPIRY_DATE_MASK, '122028', '12/28', '12/28'],
    [EXPIRY_DATE_MASK, '1 / 28', '01/28', '01/28'],
    [EXPIRY_DATE_MASK, '2028-01', '01/28', '01/28'],
    [EXPIRY_DATE_MASK, '1/', '01/', '01/'],
    [EXPIRY_DATE_MASK, '112/8', '11/28', '11/28'],
    [DATE_MASK, '٠١٠٢١٩٩٠', '01/02/1990', '01/02/1990'],
    [DATE_MASK, '1.2.1990', '01/02/1990', '01/02/1990'],
    [AMOUNT_MASK, '1,212.5', '1212.5', '12125'],
    [AMOUNT_MASK, '۱۲٫۵', '12.5', '125'],
    [AMOUNT_MASK, '12,5', '12.5', '125'],
    [AMOUNT_MASK, '125', '125', '125'],
    [AMOUNT_MASK, '12..50009', '12.500', '12500'],
  ])('%s writes %j as %j', (mask, typed, formatted, extracted) => {
    expect(applyMask(mask, typed)).toEqual({ formatted, extracted });
  });

  // The last two columns are the caret before the edit and after formatting. A 9 typed at 4 in
  // "1234 5678" gives "1234 9567 8", with the caret behind the 9 and the new gap, at 6. In the
  // last row the text alone cannot tell which 9 is new.
  it.each([
    ['a digit typed before a gap', '1234 5678', '12349 5678', 4, 6],
    ['a digit deleted', '1234 5678', '124 5678', 3, 2],
    ['a gap deleted', '1234 5678', '12345678', 5, 4],
    ['a digit repeated', '1234 9678', '1234 99678', 6, 7],
  ])('keeps the caret in place after %s', (_edit, previous, typed, before, after) => {
    expect(caretAfterEdit(CARD_NUMBER_MASK, previous, typed, before)).toBe(after);
  });
});
