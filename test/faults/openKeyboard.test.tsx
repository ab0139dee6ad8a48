/*
 * Checks that a control takes the first press while the keyboard is up, so that the press is not
 * spent on closing it. The keyboard is acted out by sending its native events, and the control's
 * own state tells whether the press counted.
 */
import { act, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { navigationService } from '@framework/core/navigation/navigationService';
import { demoSignIns } from '@sandbox/data/demo.ts';

import { renderApp } from '../app';
import { touch } from '../touch';

test.each([
  ['giftCardDetails', 'button', '25', { selected: true }],
  ['joinIlvo', 'tab', 'Sign In to Ilvo', { selected: true }],
  ['shoppingCartDiscount', 'checkbox', /./, { checked: true }],
] as const)(
  'on %s the first press on a %s counts while she types',
  async (route, role, name, state) => {
    await renderApp({ customer: demoSignIns.plusMember.email });
    await act(() => navigationService.navigate(route));
    const [control] = await screen.findAllByRole(role, { name });
    if (!control) throw new Error(`No ${role} is shown`);
    await act(() =>
      DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 300 } }),
    );
    await touch(control, 400);
    await act(() => DeviceEventEmitter.emit('keyboardDidHide'));
    // The state narrows the search, and the result must contain the very control that was pressed,
    // as another might have been selected already.
    expect(screen.getAllByRole(role, { name, ...state })).toContain(control);
  },
);
