import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { renderApp } from '@test/app';
import { phone } from '@test/kits';

it('restarts a phone set to Arabic when she keeps English, to turn the layout round', async () => {
  await renderApp({ firstRun: true, prepare: () => (phone.isLaidOutRTL = true) });
  await fireEvent.press(await screen.findByText('Next'));

  await waitFor(() => expect(phone.restarts).toBe(1));
  expect(phone.isForcedRTL).toBe(false);
});
