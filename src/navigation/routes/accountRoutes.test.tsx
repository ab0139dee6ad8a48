import { CommonActions, StackActions } from '@react-navigation/native';
import { act, screen, waitFor } from '@testing-library/react-native';

import { navigationService } from '@framework/core/navigation/navigationService';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { renderApp } from '@test/app';

/** As a text of the app's, or in a web view's page. */
const isShown = (text: string) =>
  !!screen.queryByText(text) ||
  screen.container.queryAll(({ props }) => JSON.stringify(props.source ?? '').includes(text))
    .length > 0;

// Nothing leads to the last; the journeys open the others in the account tab only.
it.each([
  ['search', 'myIlvo', 'Layla Haddad'],
  ['root', 'myIlvo', 'Layla Haddad'],
  ['root', 'myPoints', '245 Points'],
  ['root', 'pointsDetails', 'Moving up'],
  ['eGift', 'eGiftAmountOTP', 'Confirm spending'],
] as const)('the %s stack opens %s', async (stack, route, text) => {
  const app = await renderApp({ customer: demoSignIns.member.email });
  await app.until(navigationService.getCurrentStateData);
  const action =
    stack === 'root'
      ? { ...StackActions.push(route), target: navigationService.getCurrentStateData()?.key }
      : CommonActions.navigate(stack, { screen: route, initial: false });
  await act(() => navigationService.dispatch(action));

  await waitFor(() => expect(isShown(text)).toBe(true));
  expect(navigationService.getIsScreenPresentInNavigation(route)).toBe(stack === 'root');
});
