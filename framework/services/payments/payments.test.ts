/*
 * Drives the two payment services through the app's own start-up and injection. Card tokens go
 * over HTTP to a local answer or an unreachable address, and the wallet sheet is played by the
 * fake device. Both parts check the crash reports as well as the result the caller sees.
 */
import { actAs, device, resetKits } from '@test/kits';
import { serveAnswer, UNREACHABLE } from '@test/serveAnswer';
import { injectApplePay, injectCheckoutService } from '../inject';
import { initServices } from '../initServices';

/**
 * Only the texts that the tests compare are given. The tokens address takes the place of the
 * gateway's own, so no test calls the real one.
 */
function startApp(tokensUrl?: string) {
  const payment = { ArrivesIn: 'Arrives in {{days}} days', total: 'The Shop' };
  initServices({
    crashlyticService: { sentryConfig: {} },
    localeService: { translations: { en: { translation: { payment } } } },
    applePayService: { merchantIdentifier: 'merchant.shop' },
    checkoutService: { tokensUrl },
  });
}

beforeEach(resetKits);

describe('card tokens', () => {
  const number = '4242424242424242';
  function tokenize(tokensUrl: string) {
    startApp(tokensUrl);
    const card = { number, expiry_month: '12', expiry_year: '2040', cvv: '100' };
    return injectCheckoutService().tokenizeCreditCard('pk_test_1', { type: 'card', ...card });
  }

  it("gives the gateway's token", async () => {
    const token = { token: 'tok_1', bin: '424242' };
    expect(await tokenize(await serveAnswer(201, JSON.stringify(token)))).toEqual(token);
  });

  // Each row holds the HTTP status, the body, and the status and code of the resulting error. Of
  // several gateway codes the first one decides, so the 422 row gives the CVV text and not the
  // expiry one. An empty body still counts as an answer and gives 400 with an empty code; null
  // means no answer at all, which becomes the network error.
  it.each([
    [422, '{"error_codes":["cvv_invalid","card_expired"]}', 400, 'ERROR_CVV_INVALID'],
    [401, '', 400, ''],
    [null, '', -1, 'ERROR_NETWORK_ERROR'],
  ])(
    'fails after the answer %s %s without leaking the card',
    async (answer, body, status, code) => {
      const url = answer ? await serveAnswer(answer, body) : UNREACHABLE;
      const error = await tokenize(url).catch((failure: unknown) => failure);

      expect(error).toMatchObject({ status, error_code: code });
      expect(device.sent.crashReports).toMatchObject([
        { level: 'log', fingerprint: ['CheckoutService'] },
      ]);
      // The HTTP error carries the whole request, so both the thrown error and the reports are
      // searched for the card number.
      expect(JSON.stringify([error, device.sent.crashReports])).not.toContain(number);
    },
  );
});

describe('the wallet sheet', () => {
  const order = {
    cartIdentifier: '7',
    currency: 'KWD',
    displayItems: { subTotal: 10, discount: 0, deliveryFee: 2 },
    shippingOptions: { amount: 2, deliveryTime: '2-3' },
    total: 12,
  };
  function showSheet() {
    startApp();
    return injectApplePay().showModal({ countryCode: 'KW', currencyCode: 'KWD' }, order);
  }

  beforeEach(() => actAs('ios'));

  it('describes the order and closes with its outcome', async () => {
    // Should showSheet give null, complete is skipped and the check for a "success" sheet fails.
    await (await showSheet())?.response.complete('success');
    expect(device.sent.walletSheets).toMatchObject([
      {
        result: 'success',
        total: { label: 'The Shop', amount: { currency: 'KWD', value: '12.000' } },
      },
    ]);
    expect(injectApplePay().createDetails(order)).toMatchObject({
      shippingOptions: [{ detail: 'Arrives in 2-3 days' }],
    });
  });

  // The reports come in the order of the two attempts. The second never reaches the prompt,
  // because the wallet check comes first, so the "cancel" setting no longer matters there.
  it('fails when dismissed, gives null without a wallet, and reports both', async () => {
    device.wallet.prompt = 'cancel';
    await expect(showSheet()).rejects.toThrow('AbortError');
    device.wallet.canMakePayments = false;
    expect(await showSheet()).toBeNull();
    expect(device.sent.crashReports.map(({ message }) => message)).toEqual([
      'AbortError',
      'canMakePayment error',
    ]);
  });
});
