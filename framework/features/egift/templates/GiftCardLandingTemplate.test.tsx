import { fireEvent, render, screen } from '@testing-library/react-native';

import type { BlockSlot } from '@framework/features/content/model/blocks';
import { bindUI } from '@test/bindUI';

import { GiftCardLandingTemplate } from './GiftCardLandingTemplate';

const heading = (value: string): BlockSlot => ({ type: 'static', data: { type: 'block', value } });

it('shows once its blocks are drawn, and stays when one comes late', async () => {
  await bindUI();
  const blocks = [heading('Why choose an eGift card?')];
  await render(<GiftCardLandingTemplate pageBlocks={blocks} />);
  expect(screen.getByTestId('loadingViewLoader')).toBeTruthy();
  const { parent: block } = screen.getByText('Why choose an eGift card?');
  if (block) await fireEvent(block, 'layout');
  expect(screen.queryByTestId('loadingViewLoader')).toBeNull();

  await screen.rerender(<GiftCardLandingTemplate pageBlocks={[...blocks, heading('Questions')]} />);
  expect(screen.queryByTestId('loadingViewLoader')).toBeNull();
});
