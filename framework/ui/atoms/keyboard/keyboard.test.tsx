import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useImperativeHandle, type Ref } from 'react';
import {
  DeviceEventEmitter,
  TextInput as NativeTextInput,
  View,
  type ScrollViewProps,
  type ViewInstance,
} from 'react-native';

import { bindUI } from '@test/bindUI';

import { TextInput } from '../inputs/TextInput';
import { createHandleKeyboardScrollComponent } from './createHandleKeyboardScrollComponent';
import { HandleContainer } from './HandleContainer';
import { HandleKeyboardRootWrapper } from './HandleKeyboardRootWrapper';

/**
 * Shared by all cases, because the viewport hands it out through its ref; calls have to be cleared
 * before each count.
 */
const scrollTo = jest.fn();

/** A viewport 700 high, whose top is at 100. */
function Viewport({
  ref,
  contentContainerStyle,
  ...props
}: ScrollViewProps & { ref?: Ref<unknown> }) {
  const measureInWindow: ViewInstance['measureInWindow'] = (report) => report(0, 100, 390, 700);
  useImperativeHandle(ref, () => ({ scrollTo, getNativeScrollRef: () => ({ measureInWindow }) }));
  return <View {...props} testID="content" style={contentContainerStyle} />;
}
const Form = createHandleKeyboardScrollComponent(Viewport);

const emit = (event: string) =>
  act(() => {
    // The keyboard's top edge is at 600, inside the viewport, which spans 100 to 800.
    DeviceEventEmitter.emit(event, { endCoordinates: { screenY: 600, height: 244 } });
    jest.advanceTimersByTime(10);
  });

beforeAll(() => bindUI());
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The block ends at 500 + 60 = 560 in the viewport, or 660 on the screen, which is 60 below the
// keyboard's edge; with the gap of 10 the content must move by 70. Content 1000 high can scroll
// 300, so scrolling does it all. At 750 it can scroll only 50 and the shift adds 20. At 300 it
// cannot scroll, so the shift is the full 70.
it.each([
  [1000, 70, 0],
  [750, 50, 20],
  [300, 0, 70],
])(
  'content %d high scrolls by %d and shifts by %d to clear the keyboard',
  async (contentHeight, y, bottom) => {
    scrollTo.mockClear();
    // Spying on the prototype makes each rendered view report the same position.
    const block = Reflect.get(View, 'prototype') as ViewInstance;
    jest
      .spyOn(block, 'measureLayout')
      .mockImplementation((_viewport, report) => report(0, 500, 390, 60));
    jest.spyOn(NativeTextInput.State, 'currentlyFocusedInput').mockReturnValue(block);
    await render(
      <Form>
        <TextInput testID="field" />
      </Form>,
    );
    // The content's height limits the scrolling, so it has to be reported before the keyboard
    // shows.
    await fireEvent(screen.getByTestId('content'), 'contentSizeChange', 390, contentHeight);

    await fireEvent(screen.getByTestId('field_input'), 'focus');
    await emit('keyboardDidShow');
    expect(scrollTo.mock.calls).toEqual([[{ x: 0, y, animated: true }]]);
    expect(screen.getByTestId('content')).toHaveStyle({ bottom });

    // The field keeps its focus, and moves when its error appears.
    await emit('keyboardDidHide');
    await fireEvent(screen.getByTestId('field'), 'layout');
    await act(() => jest.advanceTimersByTime(10));
    // Still the one call from before: a layout change with the keyboard hidden must not scroll.
    expect(scrollTo).toHaveBeenCalledTimes(1);
    expect(screen.getByTestId('content')).toHaveStyle({ bottom: 0 });
  },
);

it('clears the keyboard with the whole container that an input lies in', async () => {
  const block = Reflect.get(View, 'prototype') as ViewInstance;
  // `spyOn` returns a spy that is already in place, so calls from earlier tests are cleared first.
  const measure = jest.spyOn(block, 'measureLayout').mockClear();
  jest.spyOn(NativeTextInput.State, 'currentlyFocusedInput').mockReturnValue(block);
  await render(
    <Form>
      <HandleContainer testID="group">
        <TextInput />
      </HandleContainer>
    </Form>,
  );

  await fireEvent(screen.getByTestId('input'), 'focus');
  await emit('keyboardDidShow');
  // The contexts are the views on which the method was called: just one, the group, and not the
  // field's own container.
  expect(measure.mock.contexts).toMatchObject([{ props: { testID: 'group' } }]);
});

it('keeps the app’s height while the keyboard shrinks the window', async () => {
  await render(<HandleKeyboardRootWrapper testID="root" />);
  const resize = (height: number) =>
    fireEvent(screen.getByTestId('root'), 'layout', { nativeEvent: { layout: { height } } });

  await resize(844);
  await emit('keyboardDidShow');
  // This smaller layout arrives while the keyboard is shown, so the wrapper has to stay at 844.
  await resize(600);
  expect(screen.getByTestId('root_wrapper')).toHaveStyle({ height: 844 });

  await emit('keyboardDidHide');
  // A height other than 844 proves that measuring has resumed, and not merely that the old value
  // was kept.
  await resize(800);
  expect(screen.getByTestId('root_wrapper')).toHaveStyle({ height: 800 });
});
