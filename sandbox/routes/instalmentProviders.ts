/*
 * Answers in place of the instalment services Tabby, Postpay and Tamara, with a plain text for
 * Fawry's locator. The page routes collect differently named query values into toOffer and pass
 * the offer to offerPage with the kind of page to draw. The Postpay settings and Tamara payment
 * types compare a merchant id with PAYMENT_CONFIGS and answer a mismatch with an empty 401.
 */
import type { PostpaySettings, TamaraSettings } from '@framework/services/api/payments.types';

import { PAYMENT_CONFIGS } from '../data/checkout/paymentMethods.ts';
import { offerPage, TAMARA_SCRIPT, toOffer } from '../data/checkout/instalmentPages.ts';
import { createRoutes, queryOf } from '../http/context.ts';

/**
 * Held in whole currency units. Tamara gets them unchanged, Postpay in hundredths.
 */
const LIMITS = { min: 20, max: 5000 };

export const instalmentProviderRoutes = createRoutes()
  .get('/tabby/promos/product-page/installments/:lang/', (c) =>
    c.html(
      offerPage(
        'info',
        toOffer('tabby', c.req.param('lang'), queryOf(c, 'price'), queryOf(c, 'currency'), '4'),
      ),
    ),
  )
  .get('/postpay/settings', (c) => {
    if (queryOf(c, 'merchant_id') !== PAYMENT_CONFIGS.postpay?.merchant_id)
      return c.body(null, 401);
    // In hundredths, 20 becomes 2000 and 5000 becomes 500000.
    return c.json<PostpaySettings>({
      min_amount: LIMITS.min * 100,
      max_amount: LIMITS.max * 100,
      payment_options: [{ num_instalments: 3 }],
    });
  })
  .get('/postpay/:page{product|payment-summary|info}', (c) => {
    const page = c.req.param('page');
    // Undoes the hundredths: an amount of 12500 is a price of 125. The other providers' prices go
    // to toOffer as the query's text.
    const price = Number(queryOf(c, 'amount')) / 100;
    const offer = toOffer(
      'postpay',
      queryOf(c, 'locale'),
      price,
      queryOf(c, 'currency'),
      queryOf(c, 'num_instalments'),
    );
    // The route's pattern lets three names in, so the one left for 'plan' is payment-summary.
    return c.html(offerPage(page === 'product' || page === 'info' ? page : 'plan', offer));
  })
  .get('/tamara/checkout/payment-types', (c) => {
    if (c.req.header('Authorization') !== `Bearer ${PAYMENT_CONFIGS.tamara?.merchant_id}`)
      return c.body(null, 401);
    // The limits are labelled with whatever currency the query names; the amounts are not
    // converted.
    const currency = queryOf(c, 'currency');
    return c.json<TamaraSettings[]>([
      {
        min_limit: { amount: LIMITS.min, currency },
        max_limit: { amount: LIMITS.max, currency },
        supported_instalments: [{ instalments: 3 }],
      },
    ]);
  })
  .get('/tamara/widget/tamara-introduction.html', (c) => {
    const offer = toOffer(
      'tamara',
      queryOf(c, 'lang'),
      queryOf(c, 'price'),
      queryOf(c, 'currency'),
      queryOf(c, 'numberOfInstallments'),
    );
    return c.html(
      offerPage(queryOf(c, 'widgetType') === 'installment-plan' ? 'plan' : 'info', offer),
    );
  })
  .get('/tamara/widget/product-widget.min.js', (c) =>
    c.body(TAMARA_SCRIPT, 200, { 'Content-Type': 'text/javascript; charset=utf-8' }),
  )
  .get('/fawry/storelocator', (c) => c.text('Fawry’s cash points would be listed here.'));
