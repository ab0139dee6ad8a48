/*
 * Checks which posted reports are believed and which sources keep their origin in the sandbox.
 * Plain objects stand for windows, as readReport only compares them by identity.
 */
import { readReport, sandboxFor } from './frame';

const APP = 'https://app.test';
const SHOP = 'https://shop.test';
const frame = {};
const paid = { webView: 'navigation', url: `${SHOP}/return?mobile3dstatus=true` };
const message = { webView: 'message', data: '{"url":"/bras"}' };

// 'null' is the origin a browser gives a frame sandboxed without `allow-same-origin`. Its messages
// still count, since only a reported address is held against the origin.
test.each([
  ['a message of our frame', frame, 'null', message, true],
  ['a message of another window', {}, 'null', message, false],
  ['a message that is not text', frame, 'null', { ...message, data: {} }, false],
  ['something else altogether', frame, SHOP, null, false],
  ['a page that reports its own address', frame, SHOP, paid, true],
  ["a page that claims the shop's address", frame, 'https://evil.test', paid, false],
  ['a page without an origin that claims one', frame, 'null', { ...paid, url: 'data:,' }, false],
])('%s', (_, source, origin, data, isBelieved) => {
  expect(readReport({ source, origin, data }, frame)).toEqual(isBelieved ? data : undefined);
});

test.each([
  [{ html: '<p>Hello</p>', baseUrl: SHOP }, false],
  [{ uri: `${APP}/page` }, false],
  [{ uri: 'javascript:alert(1)' }, false],
  [{ uri: `${SHOP}/pay` }, true],
])('%j keeps an origin: %s', (source, keepsOrigin) => {
  // A page text keeps none even with the shop as its `baseUrl`: sandboxFor looks at `uri` alone.
  expect(sandboxFor(source, APP, true).includes('allow-same-origin')).toBe(keepsOrigin);
});
