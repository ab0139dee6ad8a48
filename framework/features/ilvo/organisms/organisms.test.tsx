/*
 * Tests Ilvo's components and hooks at three depths. Some cases render one component with fixed
 * props, some start the app as a given customer and read a hook's result, and one pays for an
 * order to see the confirmation that follows. Expected texts are the English ones on screen, so a
 * change of wording can break a test.
 */
import { render, screen, waitFor } from '@testing-library/react-native';

import { LoyaltyPrograms } from '@framework/core/constants/loyalty';
import { ToggleBoundary } from '@framework/core/toggles/ToggleBoundary';
import { setLoyaltyProgramRequest } from '@framework/features/checkout/model/actions';
import {
  selectOrderConfirmation,
  selectOrderConfirmationData,
} from '@framework/features/order-confirmation/model/selectors';
import { OrderConfirmationIlvoSection } from '@framework/features/order-confirmation/templates/OrderConfirmationIlvoSection';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { AppProviders } from '@src/App';
import { startApp } from '@test/app';
import { bindUI } from '@test/bindUI';
import { newCard, openCheckout } from '@test/checkout';

import { fetchOstrelleInfoRequest, fetchOstrellePointsRequest } from '../model/actions';
import { IlvoWidget } from '../molecules/IlvoWidget/IlvoWidget';
import { OrderConfirmationIlvoEnrollSection } from './confirmation/sections';
import { IlvoCard } from './IlvoCard/IlvoCard';

const { member, newcomer } = demoSignIns;

// The components ask the registry for their parts and styles by name, so the UI is bound before
// each test.
beforeEach(() => bindUI());

// The first case has no match and expects the general invitation; the second has an e-mail match
// and expects the address itself on the card.
test.each([
  [{}, /Earn points with every transaction/],
  [{ isEmailMatch: true, ilvoEmail: newcomer.email }, newcomer.email],
])('the card of one who has not joined invites her: %j', async (match, text) => {
  await render(<IlvoCard isEnrolled={false} points={0} ostrelleIdentifier="" {...match} />);
  expect(screen.getByText(text)).toBeTruthy();
});

// Without a customer the app starts for a guest. All three get 40 earned points, but only the
// member's title mentions them.
test.each([
  ['a guest', 'Join Ilvo / Sign In', undefined],
  ['a customer with a card to link', 'Link Your Ilvo Account', newcomer.email],
  ['a member', 'Earned 40 Ilvo points', member.email],
])('an order’s confirmation tells %s: %s', async (_, title, customer) => {
  const app = await startApp({ customer });
  const { result } = await app.renderHook('useIlvoEnrollData', { ilvoEarnedPoints: 40 });
  // Retries until the title fits, as the hook may first return another one while data is loading.
  await waitFor(() => expect(result.current.title).toBe(title));
});

test('where the checkout asks for a programme, the confirmation shows what Ilvo has earned', async () => {
  // The order of steps matters: the member and her points are fetched before Ilvo is set as the
  // programme, and delivery, contact and card come before paying. The order ID is read only once
  // the confirmation has been selected.
  const app = await openCheckout({ customer: member.email, market: 'sau' });
  await app.request(fetchOstrelleInfoRequest({ searchType: 'email', searchText: member.email }));
  await app.request(fetchOstrellePointsRequest({ programCode: LoyaltyPrograms.Ilvo }));
  await app.request(setLoyaltyProgramRequest({ programCode: LoyaltyPrograms.Ilvo }));
  await app.deliver();
  await app.giveContact();
  await app.choose(newCard());
  await app.pay();
  await app.until(selectOrderConfirmation);
  const { orderId } = app.select(selectOrderConfirmationData);
  // Runs the hook on the confirmation route with that order's ID; its result is then spread into
  // the section.
  const { result } = await app
    .onRoute('orderConfirmation', { orderId })
    .renderHook('useOrderConfirmationData');

  await render(
    <AppProviders {...app}>
      <ToggleBoundary>
        <OrderConfirmationIlvoSection {...result.current} />
      </ToggleBoundary>
    </AppProviders>,
  );
  // The amount depends on the order, so the pattern only asks for a number above zero: 'Earned 40
  // Ilvo points' fits, 'Earned 0 Ilvo points' does not.
  expect(screen.getByText(/^Earned [1-9]\d* Ilvo points$/)).toBeTruthy();
});

// One case for each branch of HoldNotice: 0 days leaves the divider, 14 days brings one notice.
test.each([
  [0, 0],
  [14, 1],
])('a hold period of %i days gives %i notice', async (days, notices) => {
  await render(<OrderConfirmationIlvoEnrollSection title="Earned" ilvoPointsHoldPeriod={days} />);
  // The query variant returns an empty list where the get variant would throw, so one line can
  // also check for no notice.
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
  // The exact count also catches a second report, not just a missing one.
  expect(onComponentReady).toHaveBeenCalledTimes(1);
});
