import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationService } from '@framework/core/navigation/navigationService';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { renderApp } from '@test/app';

import { fetchIlvoWidgetInfoSuccess } from '../model/actions';

it('shows no empty card to who has joined since she left the page', async () => {
  const app = await renderApp({ customer: demoSignIns.editor.email });
  await app.until(navigationService.getCurrentStateData);
  const open = (...[tab, params]: Parameters<typeof navigationService.navigate>) =>
    act(() => navigationService.navigate(tab, params));
  await open('search', { screen: 'myIlvo', initial: false });
  await screen.findByTestId('navigationRow');
  await open('home');

  app.world.fail('GET /customer/loyalty/ilvo*');
  await app.dispatch(fetchIlvoWidgetInfoSuccess({ ostrelle_link: 2 }));
  await open('search');
  expect(await screen.findByText('Try Again')).toBeTruthy();
});

it('leads to the sign-in when the card on her e-mail is known to exist, but not at hand', async () => {
  const app = await renderApp({
    customer: demoSignIns.newcomer.email,
    prepare: (world) => void world.fail('GET /customer/search/email*'),
  });
  await app.until(navigationService.getCurrentStateData);
  await act(() => navigationService.navigate('myAccount', { screen: 'myAccountHome' }));
  await fireEvent.press(await screen.findByText('Link Ilvo Account'));
  expect(await screen.findByText('Sign in with mobile number')).toBeTruthy();
});
