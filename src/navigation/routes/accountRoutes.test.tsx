import { CommonActions, StackActions } from '@react-navigation/native';
import { act, screen, waitFor } from '@testing-library/react-native';

import { navigationService } from '@framework/core/navigation/navigationService';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { renderApp } from '@test/app';

// The journeys open these screens in the account tab; other stacks hold them too.
it.each([
  ['search', 'myIlvo', 'Layla Haddad'],
  ['root', 'myIlvo', 'Layla Haddad'],
  ['root', 'myPoints', '245 Points'],
  ['root', 'pointsDetails', 'Moving up'],
] as const)('the %s stack opens %s', async (stack, route, text) => {
  const app = await renderApp({ customer: demoSignIns.member.email });
  await app.until(navigationService.getCurrentStateData);
  const action =
    stack === 'root'
      ? { ...StackActions.push(route), target: navigationService.getCurrentStateData()?.key }
      : CommonActions.navigate(stack, { screen: route, initial: false });
  await act(() => navigationService.dispatch(action));

  // Read from the whole tree, as a content page's texts lie in a web view's source.
  await waitFor(() => expect(JSON.stringify(screen.toJSON())).toContain(text));
  expect(navigationService.getIsScreenPresentInNavigation(route)).toBe(stack === 'root');
});
