/*
 * Tests parts of the loyalty feature against a started store: two blocks drawn on their own, and
 * the birthday popup in the full app.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { demoSignIns } from '@sandbox/data/demo.ts';
import { AppProviders } from '@src/App';
import { renderApp, startApp } from '@test/app';

import { selectBirthdayBenefit } from './model/selectors';
import { PlendorCompleteRegistration } from './molecules/PlendorCompleteRegistration';
import { MembershipIdTemplate } from './templates/MembershipIdTemplate';

/**
 * Draws a single block under the app's providers, without the app's own screens around it.
 */
async function draw(block: ReactNode) {
  const { store, persistor } = await startApp();
  await render(
    <AppProviders store={store} persistor={persistor}>
      {block}
    </AppProviders>,
  );
}

test('without a member id there is no code to scan', async () => {
  await draw(
    <MembershipIdTemplate memberId="" preparedMemberIdentifier="" onDonePress={jest.fn()} />,
  );
  expect(screen.getByText(/member ID is unavailable/)).toBeOnTheScreen();
  expect(screen.queryByLabelText('Your Member ID')).toBeNull();
});

test('the amount spent has the decimals of the market', async () => {
  // KWD has three decimals, so formatting with two would turn 12.375 into 12.38 and fail the
  // match.
  await draw(<PlendorCompleteRegistration currency="KWD" price={12.375} earnedPoints={24} />);
  expect(screen.getByText(/KWD 12\.375/)).toBeOnTheScreen();
});

test('the back button puts the birthday gift off', async () => {
  const app = await renderApp({ customer: demoSignIns.newMember.email });
  await screen.findByText('Redeem it');
  // React Native sends requestClose to a Modal when Android's back button is pressed. Every open
  // modal gets it, so the test need not pick out the gift's own.
  for (const popup of screen.container.queryAll(({ type }) => type === 'Modal'))
    await fireEvent(popup, 'requestClose');
  await app.until((state) => selectBirthdayBenefit(state).seen);
});
