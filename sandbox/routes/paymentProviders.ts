/*
 * Plays the outside parties of a payment: a card gateway that swaps card data for a token, and a
 * provider whose page lets the shopper pick the outcome. The page is shown only for a pending
 * payment and posts the choice back to its own address. There answerChoice settles the payment and
 * names the address to go to, whose query tells the app how it went. An id without a pending
 * payment leads straight to a failed result.
 */
import type { CardToken, CardTokenRequest } from '@framework/services/payments/cardTokens';

import type { Cart } from '../data/cart/carts.ts';
import { priceText, sum } from '../data/cart/money.ts';
import { payableOf } from '../data/cart/totals.ts';
import { text } from '../data/catalogue/text.ts';
import { CARD_GATEWAY_KEY, tokenise } from '../data/checkout/cards.ts';
import { paymentMethodRecord } from '../data/checkout/paymentMethods.ts';
import { findPendingPayment, finishPayment } from '../data/checkout/placement.ts';
import { checkoutOf } from '../data/checkout/state.ts';
import { findLanguage, type Language, type Localised } from '../data/markets.ts';
import { encryptedIdOf } from '../data/orders/orders.ts';
import { bodyOf, createRoutes } from '../http/context.ts';
import type { World } from '../world/World.ts';

/**
 * Reversing puts the check digit at index 0, so that every second digit from the right is doubled,
 * and a doubled value above 9 loses 9. A number ending in 59 thus starts with 9 and 5 × 2 = 10,
 * counted as 1. The total must be a multiple of 10. Characters other than digits give NaN, but the
 * pattern turns them down before the sum is taken.
 */
function passesLuhn(number: string) {
  const values = number
    .split('')
    .toReversed()
    .map((digit, index) => Number(digit) * (index % 2 ? 2 : 1));
  return (
    /^\d{13,19}$/.test(number) &&
    sum(values.map((value) => (value > 9 ? value - 9 : value))) % 10 === 0
  );
}

/**
 * Gives the code of the first fault it meets, or undefined for an acceptable card. The order
 * matters: the month and the year must have passed their own checks before the expiry date is
 * built from them.
 */
function faultOf({ number, expiry_month, expiry_year, cvv }: CardTokenRequest) {
  const month = Number(expiry_month);
  if (!number) return 'card_number_required';
  if (!passesLuhn(number)) return 'card_number_invalid';
  // The negated range also catches a month that is not a number, as NaN fails both comparisons.
  if (!(month >= 1 && month <= 12)) return 'card_expiry_month_invalid';
  if (!/^\d{4}$/.test(expiry_year)) return 'card_expiry_year_invalid';
  // Date.UTC counts months from 0, so the month counted from 1 points at the start of the
  // following one: 12 and 2030 give 1 January 2031. A card is therefore good to the end of its
  // last month, in UTC.
  if (Date.UTC(Number(expiry_year), month) < Date.now()) return 'card_expired';
  return /^\d{3,4}$/.test(cvv) ? undefined : 'cvv_invalid';
}

// In a browser the app cannot read a frame's address, so each page reports its own.
const page = (body: string) => `<!doctype html>
<meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  body { margin: 0; padding: 48px 24px; font: 15px/1.5 system-ui, sans-serif; color: #1c2430; background: #f4f6f9; text-align: center }
  h1 { font-size: 20px; margin: 0 } strong { display: block; margin: 24px 0; font-size: 32px }
  button { width: 100%; margin-top: 12px; padding: 14px; border: 1px solid #1c2430; border-radius: 8px; font: inherit; color: inherit; background: none }
  button:first-child { color: #fff; background: #1c2430 }
</style>
${body}
<script>parent.postMessage({ webView: 'navigation', url: location.href }, '*')</script>`;

/**
 * The English texts double as the posted values that answerChoice compares, so a change of wording
 * here needs the same change there.
 */
const ANSWERS = [text('Approve', 'موافقة'), text('Decline', 'رفض'), text('Cancel', 'إلغاء')];
const FAULTS = [
  text('No id', 'بلا رقم طلبية'),
  text('Broken return', 'عودة معطّلة'),
  text('Foreign host', 'مضيف غريب'),
];

/**
 * The value stays English on the Arabic page too, so one set of cases serves both languages.
 */
const buttons = (choices: Localised[], language: Language) =>
  choices
    .map((choice) => `<button name="choice" value="${choice.en}">${choice[language]}</button>`)
    .join('');

// The app has no call that ends a payment, so the provider must notice that the shopper has left.
const CANCEL_ON_LEAVING = `<script>
  onpagehide = () => navigator.sendBeacon(location.href, new URLSearchParams({ choice: 'Cancel' }));
  onsubmit = () => { onpagehide = null };
</script>`;

/**
 * The script at the end sends Cancel to this same address when the page is left. Submitting the
 * form switches it off first, or each answer would be followed by a cancellation.
 */
function paymentPage(cart: Cart, language: Language) {
  const { method = '', card } = checkoutOf(cart);
  const t = (en: string, ar: string) => text(en, ar)[language];
  const byCard =
    card && t(` with the card ending in ${card.last4}`, ` بالبطاقة المنتهية بـ ${card.last4}`);
  return page(`<body dir="${t('ltr', 'rtl')}"><h1>${card ? '3-D Secure' : paymentMethodRecord(method, language).title}</h1>
<p>${t('Confirm your payment to Halvenor', 'أكدي الدفع إلى هالفينور')}${byCard ?? ''}</p>
<strong>${priceText(payableOf(cart), cart.market, language)}</strong>
<form method="post">${buttons(ANSWERS, language)}
<p>${t('Or see what the app makes of a fault:', 'أو جرّبي كيف يتعامل التطبيق مع خلل:')}</p>${buttons(FAULTS, language)}</form>
<p>${t('This is the sandbox: no money moves.', 'هذه بيئة تجريبية: لن يُخصم أي مبلغ.')}</p>${CANCEL_ON_LEAVING}`);
}

/**
 * The order id alone decides the outcome: with one the status is true and both ids follow, without
 * one it is false and stands alone.
 */
function resultUrl(orderId?: string) {
  const ids = orderId
    ? `&order_id=${orderId}&encrypted_order_id_mobile=${encryptedIdOf(orderId)}`
    : '';
  return `/pay/result?mobile3dstatus=${!!orderId}${ids}`;
}

/** Where the provider sends the shopper after each of its buttons. */
function answerChoice(world: World, id: string, choice: unknown) {
  switch (choice) {
    case 'No id':
      // The payment is settled as approved, yet the address leaves out the order id that a normal
      // return carries.
      return finishPayment(world, id, true) ? '/pay/result?mobile3dstatus=true' : resultUrl();
    case 'Broken return':
      // Set before the redirect is answered, so that it is in place when the shopper's browser
      // asks for the result page.
      world.drop('GET /pay/result', { once: true });
      return resultUrl(finishPayment(world, id, true));
    // The payment is only looked up here, not finished, so it stays pending while the address
    // reports success.
    case 'Foreign host': {
      // This same server under another name claims a payment that nobody made.
      const claim = new URL(resultUrl(findPendingPayment(world, id)?.orderId), world.origin);
      claim.hostname = 'localhost';
      return claim.href;
    }
    default:
      // Only Approve succeeds. Decline, Cancel, a missing choice and an unknown one all settle the
      // payment as failed.
      return resultUrl(finishPayment(world, id, choice === 'Approve'));
  }
}

export const paymentProviderRoutes = createRoutes()
  .post('/card-gateway/tokens', async (c) => {
    // The key is compared before the body is read, so a caller without it learns nothing about the
    // card's faults.
    if (c.req.header('Authorization') !== CARD_GATEWAY_KEY) return c.body(null, 401);
    const body = await bodyOf<CardTokenRequest>(c, 'type');
    const fault = faultOf(body);
    if (fault) return c.json({ error_type: 'request_invalid', error_codes: [fault] }, 422);
    // The security code has served its purpose in faultOf and is not handed on to be kept with the
    // token.
    const { token, bin, last4, month, year } = tokenise(
      c.env.world,
      body.number,
      Number(body.expiry_month),
      Number(body.expiry_year),
    );
    return c.json<CardToken>({ token, bin, last4, expiry_month: month, expiry_year: year }, 201);
  })
  .get('/pay/result', (c) => c.html(page('<p>Returning to the shop…</p>')))
  .get('/pay/:id', (c) => {
    // The result route is registered before this one. Otherwise "result" would be taken for a
    // payment id, and the redirect for an unknown payment would lead back here without end.
    const payment = findPendingPayment(c.env.world, c.req.param('id'));
    const language = findLanguage(c.req.query('lang')) ?? 'en';
    return payment ? c.html(paymentPage(payment.cart, language)) : c.redirect(resultUrl());
  })
  .post('/pay/:id', async (c) => {
    const { choice } = await c.req.parseBody();
    // Status 303 makes the browser fetch the next page with GET instead of repeating the POST.
    return c.redirect(answerChoice(c.env.world, c.req.param('id'), choice), 303);
  });
