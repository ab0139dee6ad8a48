/*
 * Tests how the web view handles height reports among the page's messages, and where the measuring
 * script ends up on Android.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { AutoHeightWebView } from './AutoHeightWebView';

test("follows the page's height and passes on only the page's own messages", async () => {
  const onMessage = jest.fn();
  const onSizeUpdated = jest.fn();
  await render(
    <AutoHeightWebView
      testID="page"
      source={{ html: '<p>Hello</p>' }}
      onMessage={onMessage}
      onSizeUpdated={onSizeUpdated}
    />,
  );

  // 300 and the first 120 each set the height. The second 120 changes nothing, "tall" is not a
  // number, and the last has no height prefix, so it alone reaches `onMessage`.
  for (const data of [
    'contentHeight:300',
    'contentHeight:120',
    'contentHeight:120',
    'contentHeight:tall',
    '{"url":"/bras"}',
  ]) {
    await fireEvent(screen.getByTestId('page'), 'message', { nativeEvent: { data } });
  }

  expect(screen.getByTestId('page').parent).toHaveStyle({ height: 120 });
  expect(onSizeUpdated.mock.calls).toEqual([[{ height: 300 }], [{ height: 120 }]]);
  expect(onMessage.mock.calls).toEqual([[{ nativeEvent: { data: '{"url":"/bras"}' } }]]);
});

test('has Android measure a page text before its pictures have come', async () => {
  await render(<AutoHeightWebView testID="page" source={{ html: '<p>Hello</p>' }} />);
  // The script has to stand ahead of the page's text, with nothing left to inject. The `s` flag
  // lets the dots match across line breaks.
  expect(screen.getByTestId('page').props).toMatchObject({
    source: {
      html: expect.stringMatching(
        /^<!DOCTYPE html><script>.*contentHeight.*<\/script>.*<p>Hello</s,
      ),
    },
    injectedJavaScript: undefined,
  });
});
