/*
 * Checks that a change of tab reaches both analytics and the "view all" entry. The components come
 * from the registry, so `bindUI` has to finish before the render.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { AnalyticsProvider } from '@framework/features/analytics/shared/AnalyticsContext';
import { bindUI } from '@test/bindUI';

import { TabbedCarouselRecommendations } from './TabbedCarouselRecommendations';

test('a change of tab resets the impressions and offers that tab’s view-all block', async () => {
  await bindUI();
  const onProductListReset = jest.fn();
  const onViewAllPress = jest.fn();
  // The first tab switches its "view all" block off with the string 'false'; the second leaves the
  // flag out and is expected to show its block.
  const categories = [
    {
      title: 'Bras',
      viewAllTitle: 'All bras',
      viewAllImgUrl: 'bras.png',
      isViewAllVisible: 'false',
    },
    {
      title: 'Sleep',
      viewAllTitle: 'All sleep',
      viewAllImgUrl: 'sleep.png',
      productsCategoryToInclude: 'sleep',
    },
  ];
  // The index is 3 because the default of 0 would not prove that it is passed on. The tabs are
  // drawn even without any products.
  await render(
    <AnalyticsProvider onProductListReset={onProductListReset}>
      <TabbedCarouselRecommendations
        index={3}
        blockName="picks"
        blockData={{ categories, categoriesItems: [] }}
        onViewAllPress={onViewAllPress}
      />
    </AnalyticsProvider>,
  );
  expect(screen.queryByText('All bras')).toBeNull();

  // The order matters: "All sleep" is on the screen only after its tab has been chosen.
  await fireEvent.press(screen.getByText('Sleep'));
  await fireEvent.press(screen.getByText('All sleep'));

  expect(onProductListReset).toHaveBeenCalledWith(3);
  expect(onViewAllPress).toHaveBeenCalledWith('picks', 'sleep');
});
