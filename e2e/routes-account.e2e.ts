// The account's routes that no feature's own journey passes through.
import type { Page } from '@playwright/test';

import { demoSignIns } from '../sandbox/data/demo.ts';
import { BAG_LINK, fillCard, reachPaymentAsGuest } from './support/checkout.ts';
import { expect, test } from './support/fixtures.ts';

const { member, frequent, newMember } = demoSignIns;

/** A text of the content page that a web view shows. */
const inPage = (page: Page, text: string) =>
  page.frameLocator(`iframe[srcdoc*="${text}"]`).getByText(text);

/** The rows that lead from the account to a page, and a text of that page. */
const PAGES: [rows: string[], text: string][] = [
  [['Help & Support', 'FAQs'], 'Is the packaging discreet?'],
  [['Help & Support', 'Delivery Information'], 'To your door'],
  [['Help & Support', 'Returns and Refunds'], '14 days to decide'],
  [['Halvenor Now'], 'Made for how you feel'],
  [['Halvenor Now', 'Privacy policy'], 'What we collect'],
  [['Halvenor Now', 'Terms and conditions', 'App Terms and Conditions'], 'Using the app'],
  [['Halvenor Now', 'Terms and conditions', 'Terms and Conditions of Sale'], 'Prices and offers'],
];

test('a member reads the information pages, her reviews and a partner’s offer', async ({
  app,
  page,
  see,
}) => {
  await app.open({ customer: member.email });
  await see.tab(/Account/).click();
  // Each entry starts and ends on the Account tab. Its rows are pressed in turn, and Back is
  // pressed once per row, so a path of three rows takes three steps back. A wrong number would
  // leave the next entry on the wrong screen.
  for (const [rows, text] of PAGES) {
    for (const row of rows) await see.text(row).click();
    await expect(inPage(page, text)).toBeVisible();
    for (const _ of rows) await see.button('Back').click();
  }

  await see.text('My Reviews').click();
  await expect(see.text('Even better in person').first()).toBeVisible();
  await see.button('Back').click();

  await see.text('View All').click();
  await see.text('20% off a spa day').click();
  await see.button('Book now').click();
  // The partner's page is loaded from an address, so its frame is found by src; inPage would not
  // find it, as it looks for text in srcdoc.
  await expect(
    page.frameLocator('iframe[src*="/partners/"]').getByText('The Pearl Spa'),
  ).toBeVisible();
});

test('a new member is told about her membership', async ({ app, page, see }) => {
  await app.open({ customer: newMember.email });
  // The welcome shown on opening is put off first; the membership page is then reached from the
  // account instead.
  await see.button('I’ll use it later').click();
  await see.tab(/Account/).click();
  await see.button('About our membership').click();
  await expect(inPage(page, 'Free, and full of treats')).toBeVisible();
});

test('a saved size is changed by hand, by the calculator and by an evaluation', async ({
  app,
  see,
}) => {
  const saved = see.id('myFitCard_myFitSizeStyleValue');
  // Both changes begin from the saved card, so each must have returned to it before the next call.
  async function edit(option: string) {
    await see.id('myFitCard_editIcon').click();
    await see.text(option).click();
  }
  await app.open({ link: '/myFit' });
  await see.text('I Know My Size').click();
  await see.text('34').click();
  await see.text('B').click();
  await see.button('Save').click();
  await expect(saved).toHaveText('34B');

  await edit('Edit My Size');
  await see.text('Use Calculator').click();
  await see.field('Band Size').fill('83');
  await see.field('Bust Size').fill('96');
  await see.button('Save').click();
  await see.id('headerButtonCross').click();
  // Measurements of 83 and 96 must come out as 34D. It differs from the 34B entered by hand, so
  // the check shows that the calculator's result replaced the old size.
  await expect(saved).toHaveText('34D');

  await edit('Evaluate My Bra');
  await see.id('evaluateConditionsList_button').click();
  await expect(see.text('Which bra size will you evaluate?')).toBeVisible();
});

test('a card for herself goes to the address of her account', async ({ app, see }) => {
  await app.open({ customer: member.email, link: '/en/egift-card/purchase' });
  await see.text('Select a personalisation option').click();
  await see.text('This is for me').click();
  // Nothing is typed into the field: the address must come from the signed-in account, and it
  // appears again in the saved choice.
  await expect(see.field('Email')).toHaveValue(member.email);
  await see.button('Save').click();
  await expect(see.text(`This is for me, ${member.email}`)).toBeVisible();
});

test('after her order, a guest is offered an account and its benefits', async ({
  app,
  page,
  see,
}) => {
  await app.open({ link: BAG_LINK });
  // The helpers must run in this order: the guest reaches the payment step from the bag, then the
  // card is filled in, and only then can she pay.
  await reachPaymentAsGuest(see);
  await fillCard(see, 'approved');
  await see.button('Pay now').click();

  await see.button('Register').click();
  // No name is typed in this test, so the registration form must have taken it over from the
  // checkout.
  await expect(see.field('First Name')).toHaveValue('Mona');
  // Returns from the registration form to the order's confirmation, where the link to the benefits
  // stands.
  await see.button('Back').click();
  await see.text('all the benefits').click();
  await expect(inPage(page, 'Free, and full of treats')).toBeVisible();
});

test('a member is offered Ilvo at the checkout, keeps to Plendor and sees her points', async ({
  app,
  page,
  see,
}) => {
  // The market decides what the checkout offers; it is also why a phone number with +966, the
  // Saudi calling code, is expected further down.
  await app.open({ customer: frequent.email, market: 'sau', link: BAG_LINK });
  await see.button('Checkout').click();
  // Paying in cash needs no card details, so Pay now can be pressed directly later on.
  await see.text('Cash on Delivery').click();
  await see.button('Save').click();
  await see.text('Switch to Ilvo').click();
  await see.button('Earn Ilvo points').click();
  await expect(see.button(/\+966/)).toBeVisible();
  // Leaves the offer without accepting it, so the order is paid with the programme she already
  // had.
  await see.id('headerButton').click();

  await see.button('Pay now').click();
  await see.text('View My Points').click();
  await see.text('How are my points collected?').click();
  await expect(inPage(page, 'Moving up')).toBeVisible();
});
