/*
 * Checks that the landing page drops its loader once its only block has been laid out, and that a
 * block added above it later neither brings the loader back nor replaces the block already shown.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import type { ConfigurablePageBlock } from '@framework/features/content/model/blocks';
import { bindUI } from '@test/bindUI';

import { GiftCardLandingTemplate } from './GiftCardLandingTemplate';

const heading = (value: string, place: number): ConfigurablePageBlock => ({
  type: 'static',
  data: { type: 'block', value },
  place,
});

it('shows once its blocks are drawn, and leaves them in place when one above comes late', async () => {
  await bindUI();
  const blocks = [heading('Questions', 1)];
  await render(<GiftCardLandingTemplate pageBlocks={blocks} />);
  expect(screen.getByTestId('loadingViewLoader')).toBeTruthy();
  const questions = screen.getByText('Questions');
  // Nothing is really laid out in the test renderer, so the layout event that marks the block as
  // drawn is fired by hand.
  if (questions.parent) await fireEvent(questions.parent, 'layout');
  expect(screen.queryByTestId('loadingViewLoader')).toBeNull();

  const late = heading('Why choose an eGift card?', 0);
  // The late block has place 0 and goes in front, moving the other from index 0 to 1. The toBe
  // check below compares identity, so it would fail if the block were mounted anew.
  await screen.rerender(<GiftCardLandingTemplate pageBlocks={[late, ...blocks]} />);
  expect(screen.queryByTestId('loadingViewLoader')).toBeNull();
  expect(screen.getByText('Questions')).toBe(questions);
});
