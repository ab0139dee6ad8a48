/*
 * Checks that a drawing error stays within its boundary, reaches the crash reports and is gone
 * after a retry once its cause is.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Text } from '@framework/ui/atoms/Text';
import { AppProviders } from '@src/App';
import { startApp } from '@test/app';
import { device } from '@test/kits';

import { ViewsBoundary } from './ViewsBoundary';

it('reports a screen that fails to draw, keeps the rest alive, and draws it on a retry', async () => {
  const app = await startApp();
  // React logs the error that the boundary catches.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // A flag and not a single throw, as React may draw a failed component again before it turns to
  // the boundary.
  let isBroken = true;
  function Screen() {
    if (isBroken) throw new Error('A price is missing');
    return <Text>The product</Text>;
  }

  await render(
    <AppProviders {...app}>
      <ViewsBoundary>
        <Screen />
      </ViewsBoundary>
      <Text>The tab bar</Text>
    </AppProviders>,
  );

  expect(screen.getByText('Oops!')).toBeOnTheScreen();
  expect(screen.getByText('The tab bar')).toBeOnTheScreen();
  expect(JSON.stringify(device.sent.crashReports)).toContain('A price is missing');

  // Lowered before the press, because the retry draws the screen again and would fail anew.
  isBroken = false;
  await fireEvent.press(screen.getByText('Try Again'));
  expect(screen.getByText('The product')).toBeOnTheScreen();
});
