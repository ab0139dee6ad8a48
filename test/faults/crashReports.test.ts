/*
 * Takes a signed-in shopper through the app, then passes each address the sandbox received to the
 * two hooks that the app gave to Sentry. What the hooks return must hold no e-mail, phone number
 * or cart token.
 */
import { init } from '@sentry/react-native';

import { fetchOstrelleInfoRequest } from '@framework/features/ilvo/model/actions';
import { demoSignIns } from '@sandbox/data/demo.ts';

import { startApp } from '../app';
import { mainRoad } from './road';

/**
 * The address shows up in three places of a span, the description, the URL and the query, and each
 * has to be masked.
 */
const spanOf = (url: string) => ({
  trace_id: '1',
  span_id: '2',
  start_timestamp: 0,
  description: `GET ${url}`,
  data: { 'http.url': url, 'http.query': new URL(url).search },
});

test('no address that the crash reporter notes tells of the shopper', async () => {
  const { email } = demoSignIns.member;
  const app = await startApp({ customer: email });
  const mobile = app.world.findCustomer(email)?.attributes.phone_number?.replace('+', '') ?? '';
  for (const step of Object.values(mainRoad(app))) await step();
  await app.request(fetchOstrelleInfoRequest({ searchType: 'phone', searchText: mobile }));
  await app.request(fetchOstrelleInfoRequest({ searchType: 'email', searchText: email }));

  // init is a mock here, so the hooks are read from the options of its last call.
  const { beforeBreadcrumb, beforeSendTransaction } = jest.mocked(init).mock.lastCall?.[0] ?? {};
  const addresses = app.world.requests().map(({ path, query }) => {
    const url = new URL(`/v1${path}`, app.world.origin);
    for (const [name, value] of Object.entries(query)) url.searchParams.set(name, String(value));
    return url.href;
  });
  const noted = addresses.map((url) => [
    beforeBreadcrumb?.({ type: 'http', category: 'xhr', data: { method: 'GET', url } }),
    beforeSendTransaction?.({ type: 'transaction', spans: [spanOf(url)] }, {}),
  ]);

  const traces = new RegExp(`${email}|${encodeURIComponent(email)}|${mobile}|cart_token=\\w`);
  // Without this check the last one could pass simply because no address held a trace.
  expect(addresses.join('\n')).toMatch(traces);
  expect(JSON.stringify(noted)).toContain('/v1/customer/search/phone/***');
  expect(JSON.stringify(noted)).not.toMatch(traces);
});
