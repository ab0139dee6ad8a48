/*
 * Checks what the organisms render: which view SuspenseView shows for errors and loading, how many
 * dividers ContentCard puts between links, how the read-only product card formats its fields, and
 * that several registered components can be mounted. The UI is bound anew before each test, since
 * components resolve their atoms, molecules and styles through the registry while rendering.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { RequestError } from '@framework/core/errors/RequestError';
import { injectUIProvider } from '@framework/core/registry';
import { FeatureToggleContext } from '@framework/core/toggles/FeatureToggleContext';
import { bindUI } from '@test/bindUI';
import { createCoreStore } from '@test/coreStore';

import { Text } from '../atoms/Text';
import { ContentCard } from './contentCard/ContentCard';
import { ProductCardReadOnly } from './productCard/ProductCardReadOnly';
import { SuspenseView } from './states/SuspenseView';

beforeEach(() => bindUI());

// Loading is set in each case, so the error view must appear in spite of it. The last case has the
// status 404 on a plain object, not a RequestError, and expects the general "Oops!" instead of the
// text that a RequestError with 404 gets. The dot in the pattern accepts either form of
// apostrophe.
test.each([
  [new RequestError({ status: -1 }), 'Problem Connecting', 'Try Again'],
  [new RequestError({ status: 404 }), /We.re Sorry!/, 'Continue Shopping'],
  [new RequestError({ status: 500 }), 'Oops!', 'Try Again'],
  [{ status: 404 }, 'Oops!', 'Try Again'],
])('error %# shows %s in place of the content', async (originalError, title, button) => {
  await render(
    <NavigationContainer>
      <SuspenseView loading error={{ originalError }}>
        <Text>Content</Text>
      </SuspenseView>
    </NavigationContainer>,
  );
  expect(screen.getByText(title)).toBeTruthy();
  expect(screen.getByText(button)).toBeTruthy();
  expect(screen.queryByText('Content')).toBeNull();
});

// The columns are the extra props, whether the content shows, and whether the loader shows. With
// cover both are on screen at once; with skipLoading the content appears although loading is set.
test.each([
  [{}, false, true],
  [{ cover: true }, true, true],
  [{ skipLoading: true }, true, false],
])('loading with %j: content %p, loader %p', async (props, hasContent, hasLoader) => {
  await render(
    <SuspenseView loading loadingView={<Text>Wait</Text>} {...props}>
      <Text>Content</Text>
    </SuspenseView>,
  );
  expect([!!screen.queryByText('Content'), !!screen.queryByText('Wait')]).toEqual([
    hasContent,
    hasLoader,
  ]);
});

// Only links with a url are drawn, so the last case keeps b and c and needs one divider between
// them. The card has no testID, which leaves the bare suffix linkDivider to search for.
test.each([
  [['a'], 0],
  [['a', 'b', 'c'], 2],
  [['', 'b', 'c', ''], 1],
])('links to %j have %d dividers', async (urls, dividers) => {
  await render(
    <ContentCard linkButtons={urls.map((url, index) => ({ url, title: `Link ${index}` }))} />,
  );
  expect(screen.queryAllByTestId('linkDivider')).toHaveLength(dividers);
});

test('a read-only card hides "NO SIZE", shows the signs in a label, and describes a gift card by its own fields', async () => {
  const { wrapper } = await createCoreStore();
  // The label holds an HTML entity, which must come out as a plain ampersand.
  const line = {
    price: { finalAmount: 25, currency: 'KWD' },
    quantity: 1,
    sizeItem: { value: 'NO SIZE' },
    collectionLabels: ['Lace &amp; Silk'],
  };
  await render(<ProductCardReadOnly product={line} />, { wrapper });
  expect(screen.queryByText(/NO SIZE/)).toBeNull();
  expect(screen.getByText('Lace & Silk')).toBeTruthy();

  // The card number is expected in groups of four from the left, with the rest, 90, as a short
  // last group.
  const cardData = { personalisationOption: 'gift', email: 'a@b.c', cardNumber: '1234567890' };
  await screen.rerender(
    <ProductCardReadOnly product={{ ...line, productType: 'giftCard', cardData }} />,
  );
  expect(screen.getByText('This is for me, a@b.c')).toBeTruthy();
  expect(screen.getByText('Card No. 1234 5678 90')).toBeTruthy();
});

test('what no screen places yet can be drawn', async () => {
  const ui = injectUIProvider();
  const { ExperimentalMountAnimation, StepperRounds } = ui.getAtoms();
  const { TierCard } = ui.getMolecules();
  const { CodeVerificationForm, IlvoOfferRewardCard, OrderConfirmationIlvoRedeemedSection } =
    ui.getOrganisms();
  const { store } = await createCoreStore();
  await render(
    <FeatureToggleContext value={{ enabledFeatures: ['ilvo'] }}>
      <Provider store={store}>
        <ExperimentalMountAnimation>
          <Text>Risen</Text>
        </ExperimentalMountAnimation>
        <StepperRounds steps={[{ type: 'active', label: 'Address' }, { type: 'default' }]} />
        <TierCard cardTitle="Star" pointInformation="5,000 points" isActive />
        <CodeVerificationForm secondsToResend={59} onResendPress={jest.fn()} />
        <IlvoOfferRewardCard
          chips={[{ title: 'Reward' }]}
          leftImageUrl="https://example.com/brand.png"
          summaryTitle="Double points"
          statusButtonText="Use"
          offerProgressProps={{ primaryText: '2 of 3' }}
        />
        <OrderConfirmationIlvoRedeemedSection
          ilvoRedeemedPoints={1500}
          redeemedPayment={7.5}
          currency="KWD"
        />
      </Provider>
    </FeatureToggleContext>,
  );
  // getByText throws when a text is missing or occurs more than once, so each entry must match
  // exactly one element. The 59 seconds read 00:59, and the 1500 points gain a thousands
  // separator.
  for (const text of [
    'Risen',
    'Address',
    'Star',
    '00:59',
    'Reward',
    'Double points',
    '2 of 3',
    /You used 1,500 Points/,
  ])
    expect(screen.getByText(text)).toBeTruthy();
});
