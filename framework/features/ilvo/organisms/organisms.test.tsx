import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { injectUIProvider } from '@framework/core/registry';
import { startApp, type TestApp } from '@test/app';

import { IlvoWidget } from '../molecules/IlvoWidget/IlvoWidget';
import { TierCard } from '../molecules/TierCard';
import {
  OrderConfirmationIlvoEnrollSection,
  OrderConfirmationIlvoRedeemedSection,
} from './confirmation/sections';

let app: TestApp;
beforeEach(async () => {
  app = await startApp();
});

test('the cards and the line that no screen places yet can be drawn', async () => {
  const { IlvoOfferRewardCard } = injectUIProvider().getOrganisms();
  const onStatusButtonPress = jest.fn<void, []>();
  await render(
    <Provider store={app.store}>
      <IlvoOfferRewardCard
        chips={[{ title: 'Reward' }]}
        leftImageUrl="https://example.com/brand.png"
        summaryTitle="Double points"
        statusButtonText="Use"
        offerProgressProps={{ primaryText: '2 of 3' }}
        onStatusButtonPress={onStatusButtonPress}
      />
      <TierCard cardTitle="Star" pointInformation="5,000 points" isActive />
      <OrderConfirmationIlvoRedeemedSection
        ilvoRedeemedPoints={1500}
        redeemedPayment={7.5}
        currency="KWD"
      />
    </Provider>,
  );
  for (const text of ['Reward', 'Double points', '2 of 3', 'Star', /You used 1,500 Points/])
    expect(screen.getByText(text)).toBeTruthy();
  await fireEvent.press(screen.getByText('Use'));
  expect(onStatusButtonPress).toHaveBeenCalled();
});

test.each([
  [0, 0],
  [14, 1],
])('a hold period of %i days gives %i notice', async (days, notices) => {
  await render(<OrderConfirmationIlvoEnrollSection title="Earned" ilvoPointsHoldPeriod={days} />);
  expect(screen.queryAllByText(/on hold for/)).toHaveLength(notices);
});

test('the small widget reports ready although it shows a new member nothing', async () => {
  const onComponentReady = jest.fn<void, []>();
  await render(
    <IlvoWidget
      size="S"
      widgetType="newAccount"
      isNewIlvoAccount
      isGuest
      loading={false}
      title=""
      email=""
      tierInfo=""
      points={0}
      onWidgetPress={() => {}}
      onLearnMorePress={() => {}}
      onComponentReady={onComponentReady}
    />,
  );
  expect(onComponentReady).toHaveBeenCalledTimes(1);
});
