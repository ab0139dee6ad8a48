import { fireEvent, render, screen } from '@testing-library/react-native';

import { WebView } from './WebView';

it('draws a page anew that the system has emptied to free memory', async () => {
  await render(<WebView testID="page" source={{ html: '<p>Hello</p>' }} />);
  const emptied = screen.getByTestId('page');
  expect(screen.getByTestId('page')).toBe(emptied);

  await fireEvent(emptied, 'renderProcessGone');
  expect(screen.getByTestId('page')).not.toBe(emptied);
});
