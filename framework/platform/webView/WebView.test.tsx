/*
 * Renders the phone web view and fires the kit's own events at it by test id. One test covers a
 * page that is lost and drawn anew, the other an address that goes to the phone instead of the
 * page.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { device } from '../standIns/device';
import { WebView } from './WebView';

it('draws a page anew that the system has emptied to free memory', async () => {
  await render(<WebView testID="page" source={{ html: '<p>Hello</p>' }} />);
  const emptied = screen.getByTestId('page');
  expect(screen.getByTestId('page')).toBe(emptied);

  await fireEvent(emptied, 'renderProcessGone');
  expect(screen.getByTestId('page')).not.toBe(emptied);
});

it('opens the app that a page names, also as Android writes its address', async () => {
  await render(<WebView testID="page" source={{ uri: 'https://bank.example/pay' }} />);
  // ANDROID_INTENT catches `//confirm?id=1` and `bankapp`, skips `package=`, and `$2:$1` joins
  // them.
  const url = 'intent://confirm?id=1#Intent;package=example.bank;scheme=bankapp;end';
  await fireEvent(screen.getByTestId('page'), 'shouldStartLoadWithRequest', { url });
  expect(device.sent.openedUrls).toEqual(['bankapp://confirm?id=1']);
});
