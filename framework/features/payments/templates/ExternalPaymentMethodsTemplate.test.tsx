/*
 * Checks which outcome the external payment page reports for the addresses its web view visits.
 * Each test renders the template inside the real app providers, fires web view events by hand and
 * compares the collected outcomes. The build configuration names the origins that count as the
 * shop's own, and it is reset after each test.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';

import { AppProviders } from '@src/App';
import { startApp } from '@test/app';
import { device } from '@test/kits';

import { ExternalPaymentMethodsTemplate } from './ExternalPaymentMethodsTemplate';

const SHOP = 'https://shop.example/return';
/**
 * The address of a paid order: the status is true and the order number is 4711.
 */
const PAID = `${SHOP}?mobile3dstatus=true&order_id=4711`;

beforeEach(() => {
  // One entry is a full origin and the other a bare host after a space. The tests rely on
  // shop.example being recognised from this form.
  globalThis.buildConfigOverrides = { PAYMENT_RETURN_ORIGINS: 'https://pay.example, shop.example' };
});
afterEach(() => {
  globalThis.buildConfigOverrides = undefined;
});

/**
 * Collects the callbacks as short strings in call order, so one array shows both what was reported
 * and how often.
 */
async function openPage(redirectUrl = 'https://bank.example/pay/session-secret') {
  const app = await startApp();
  const outcomes: string[] = [];
  await render(
    <AppProviders {...app}>
      <NavigationContainer>
        <ExternalPaymentMethodsTemplate
          redirectUrl={redirectUrl}
          orderIdQueryAttribute="order_id"
          onPaymentSuccess={(orderId) => outcomes.push(`paid ${orderId}`)}
          onPaymentFail={({ reason }) => outcomes.push(reason)}
          onPaymentClaim={(orderId) => outcomes.push(`claimed ${orderId}`)}
        />
      </NavigationContainer>
    </AppProviders>,
  );
  const report = (event: string, data: object) =>
    fireEvent(screen.getByTestId('webView'), event, data);

  return {
    outcomes,
    report,
    goTo: (url: string) => report('navigationStateChange', { url }),
    failToLoad: (url: string) => report('error', { nativeEvent: { url, description: 'Offline' } }),
  };
}

// The real host of both addresses is evil.test, as the text before an @ is only user information.
// Nothing is reported while the page is loading. The three finished loads then give a single
// claim, and splice empties the list for the next host.
test('only the shop’s own page says that an order is paid, others only claim it, and each once', async () => {
  const page = await openPage();
  for (const host of ['shop.example.evil.test', 'shop.example@evil.test']) {
    const url = PAID.replace('shop.example', host);
    await page.report('shouldStartLoadWithRequest', { url });
    await page.report('navigationStateChange', { url, loading: true });
    expect(page.outcomes).toEqual([]);
    await page.goTo(url);
    await page.goTo(url);
    await page.goTo(url.replace('true', 'false'));
    expect(page.outcomes.splice(0)).toEqual(['claimed 4711']);
  }
  await page.goTo(PAID.replace('true', 'TRUE'));
  await page.report('shouldStartLoadWithRequest', { url: 'bankapp://confirm' });
  expect(page.outcomes).toEqual([]);
  expect(device.sent.openedUrls).toEqual(['bankapp://confirm']);

  // After the first 'paid 4711', the repeated address, the failed status and the load error must
  // add nothing.
  await page.report('shouldStartLoadWithRequest', { url: PAID, loading: false, title: '' });
  await page.goTo(PAID);
  await page.goTo(`${SHOP}?mobile3dstatus=false`);
  await page.failToLoad(SHOP);
  expect(page.outcomes).toEqual(['paid 4711']);

  // The log may keep the origin and the status, but not the order number's parameter or the
  // session part of the path.
  const logged = JSON.stringify(device.sent.crashReports);
  expect(logged).toContain('https://shop.example?mobile3dstatus=true');
  expect(logged).not.toMatch(/order_id|session-secret/);
});

// A load error on the return page still gives the outcome written in its address. A blank or
// repeated order_id counts as emptyOrderId, and an address without a result becomes webViewError.
test.each([
  [PAID, 'paid 4711'],
  [`${SHOP}?mobile3dstatus=false`, 'verificationFailure'],
  [`${SHOP}?mobile3dstatus=true&order_id=`, 'emptyOrderId'],
  [`${PAID}&order_id=1`, 'emptyOrderId'],
  ['https://bank.example/pay', 'webViewError'],
])('%s fails to load: %s', async (url, outcome) => {
  const page = await openPage();
  await page.failToLoad(url);
  expect(page.outcomes).toEqual([outcome]);
});

// Here no event is fired: the template itself must report webViewError and render no web view.
test.each(['', 'javascript:alert(1)', 'http://bank.example/pay'])(
  '"%s" is never loaded',
  async (url) => {
    const page = await openPage(url);
    expect(screen.queryByTestId('webView')).toBeNull();
    expect(page.outcomes).toEqual(['webViewError']);
  },
);
