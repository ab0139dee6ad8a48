import { render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { AppProviders } from '@src/App';
import { startApp } from '@test/app';

import { PlendorCompleteRegistration } from './molecules/PlendorCompleteRegistration';
import { MembershipIdTemplate } from './templates/MembershipIdTemplate';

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
  await draw(<PlendorCompleteRegistration currency="KWD" price={12.375} earnedPoints={24} />);
  expect(screen.getByText(/KWD 12\.375/)).toBeOnTheScreen();
});
