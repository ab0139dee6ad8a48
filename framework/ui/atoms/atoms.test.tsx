/*
 * Renders the atoms, along with QuietBoundary, and checks what a user or a screen reader would
 * find: roles, names, styles and the callbacks that a press makes. The UI is bound anew before
 * each test and real timers return after it, so a faked clock can't leak into the next. Tests
 * about repeated or stray touches wrap their atoms in pressRoot and send touches through the touch
 * helper; the others that press fire the event directly.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { View } from 'react-native';

import { pressRoot } from '@framework/platform/doublePress';
import { bindUI } from '@test/bindUI';
import { flick, touch } from '@test/touch';

import { atoms } from './atoms';
import { QuietBoundary } from './QuietBoundary';
import { Text } from './Text';
import type { TooltipHandle } from './Tooltip';

const {
  Button,
  Chips,
  HeaderButton,
  Hyperlink,
  Image,
  ProductPromotions,
  ProgressBar,
  QuantitySelectorStepper,
  Ratings,
  Switch,
  TextWithHighlight,
  Tooltip,
} = atoms;

beforeEach(() => bindUI());
afterEach(() => jest.useRealTimers());

describe('Button', () => {
  it('drops presses until 500 ms have passed without one', async () => {
    jest.useFakeTimers();
    const onPress = jest.fn();
    await render(
      <View {...pressRoot}>
        <Button text="Pay" onPress={onPress} />
      </View>,
    );
    // Lets the given time pass, presses once and returns the running total of calls, not the calls
    // of that step.
    const callsAfter = async (ms: number) => {
      jest.advanceTimersByTime(ms);
      await touch(screen.getByRole('button'), 700);
      return onPress.mock.calls.length;
    };
    // The third press follows the accepted one by 600 ms but the dropped one by only 300 ms, so it
    // must be dropped too: a dropped press restarts the wait. A wait counted from the accepted
    // press alone would give 2 in third place.
    expect([
      await callsAfter(0),
      await callsAfter(300),
      await callsAfter(300),
      await callsAfter(500),
    ]).toEqual([1, 1, 1, 2]);
  });

  it('takes the press that follows a touch which only stopped the list around it', async () => {
    const onPress = jest.fn();
    // The surrounding view claims the touch the first time it is asked, as a moving list does when
    // a finger stops it, and lets later touches through.
    const stops = jest.fn(() => false).mockReturnValueOnce(true);
    await render(
      <View {...pressRoot}>
        <View onStartShouldSetResponderCapture={stops}>
          <Button text="Pay" onPress={onPress} />
        </View>
      </View>,
    );
    // The list takes the first touch, the button accepts the second, and the third is dropped as a
    // repeat. If the first touch had started the wait, the count would be 0.
    for (let press = 1; press <= 3; press++) await touch(screen.getByRole('button'), 400);
    expect(onPress).toHaveBeenCalledTimes(1);
  });

  it('takes no presses while it loads, but keeps its colours', async () => {
    await render(<Button text="Pay" onPress={jest.fn()} loading />);
    expect(screen.getByRole('button')).toBeDisabled();
    expect(screen.getByRole('button')).toHaveStyle({ backgroundColor: '#F4C6CF' });
    // The label is hidden by opacity alone, so it still takes up its space and can be found by its
    // text.
    expect(screen.getByText('Pay')).toHaveStyle({ opacity: 0 });
  });
});

// Right-to-left turns the arrow and shouldApplyTransform turns it once more, so in Arabic the two
// cancel out. Setting shouldIconBeTransformedForRTL to false takes away only the turn that comes
// from the language.
it.each([
  ['en', {}, false],
  ['en', { shouldApplyTransform: true }, true],
  ['ar', {}, true],
  ['ar', { shouldIconBeTransformedForRTL: false }, false],
  ['ar', { shouldApplyTransform: true }, false],
] as const)('in %s a back arrow with %j is turned: %s', async (language, props, isTurned) => {
  await bindUI(language);
  await render(<HeaderButton {...props} name="Arrow Left" />);
  const icon = expect(screen.getByTestId('icon'));
  (isTurned ? icon : icon.not).toHaveStyle({ transform: [{ scaleX: -1 }] });
  expect(screen.getByRole('button')).toHaveAccessibleName(language === 'en' ? 'Back' : 'رجوع');
});

// The first promotion has an id and becomes a link; the second has none, yet its label must still
// be shown.
it('links only the promotions that have products of their own', async () => {
  const promotions = [{ id: 7, label: '3 for 2' }, { label: 'Free gift wrap' }];
  await render(<ProductPromotions promotions={promotions} onPromotionPress={jest.fn()} />);
  expect(screen.getByText('Free gift wrap')).toBeTruthy();
  expect(screen.getAllByRole('link')).toHaveLength(1);
});

// The switch gets no value and counts as off, so a press reports true. As nothing new is passed
// down to it, it must still be off afterwards.
it('reports the opposite of a switch without changing it', async () => {
  const onValueChanged = jest.fn();
  await render(<Switch onValueChanged={onValueChanged} />);
  await fireEvent.press(screen.getByRole('switch', { checked: false }));
  expect(onValueChanged).toHaveBeenCalledWith(true);
  expect(screen.getByRole('switch')).not.toBeChecked();
});

// Strings are joined and null is skipped, which gives "Terms of use". When one of the children is
// an element, the caller gets undefined instead of part of the wording.
it.each([
  [['Terms', null, ' of use'], 'Terms of use'],
  [['Terms', <Text key="of">of</Text>], undefined],
])('a link hands its words to the caller (%#)', async (content, label) => {
  const onPress = jest.fn();
  await render(<Hyperlink onPress={onPress}>{content}</Hyperlink>);
  await fireEvent.press(screen.getByRole('link'));
  expect(onPress).toHaveBeenCalledWith(label);
});

// Minus is pressed before plus, so the reports come in that order. A step past a limit reports the
// limit itself: minus at 0 reports 0, and plus at a max of 5 reports 5. A null min lifts the lower
// limit, and a read-only stepper reports nothing.
it.each([
  [{ value: 0 }, [0, 1]],
  [{ value: 5, max: 5 }, [4, 5]],
  [{ value: 0, min: null }, [-1, 1]],
  [{ value: 2, isReadOnly: true }, []],
])('a stepper with %j reports %j', async (props, reported) => {
  const onChange = jest.fn();
  await render(<QuantitySelectorStepper {...props} onChange={onChange} />);
  await fireEvent.press(screen.getByTestId('minuseTouchable'));
  await fireEvent.press(screen.getByTestId('plusTouchable'));
  expect(onChange.mock.calls.flat()).toEqual(reported);
});

// Unlike Button, the stepper must count quick repeats. The flick beforehand checks that a sliding
// touch doesn't cost the press that comes after it.
it('takes every quick press on a stepper, also after a flick', async () => {
  const onChange = jest.fn();
  await render(
    <View {...pressRoot}>
      <QuantitySelectorStepper value={1} onChange={onChange} />
    </View>,
  );
  flick(screen.getByTestId('textValue'), 700);
  for (let press = 1; press <= 3; press++) await touch(screen.getByTestId('plusTouchable'), 700);
  expect(onChange).toHaveBeenCalledTimes(3);
});

// The buttons stand for the back arrows of successive pages, each pressed once, 400 ms apart. That
// is less than the 500 ms a Button waits, yet each press has to count.
it('goes back a page with each steady press', async () => {
  jest.useFakeTimers();
  const pages = ['Order', 'Orders', 'Account', 'Home'];
  const onPress = jest.fn();
  await render(
    <View {...pressRoot}>
      {pages.map((page) => (
        <HeaderButton key={page} name="Arrow Left" accessibilityLabel={page} onPress={onPress} />
      ))}
    </View>,
  );
  for (const page of pages) {
    await touch(screen.getByLabelText(page), 60);
    jest.advanceTimersByTime(400);
  }
  expect(onPress).toHaveBeenCalledTimes(pages.length);
});

// 3.01 gives three filled points, one half and one empty, five in all, while the accessible name
// keeps the exact value.
it('shows any fraction of a rating as one half point', async () => {
  await render(<Ratings value={3.01} />);
  expect(screen.getByRole('img', { name: '3.01 Stars' })).toBeOnTheScreen();
  const counts = ['filled', 'half', 'empty'].map((type) => screen.getAllByLabelText(type).length);
  expect(counts).toEqual([3, 1, 1]);
});

// With a question and onChange the stars are radio buttons instead of a single image, and each
// name carries the question, with "star" in the singular for 1.
it('names the question with each star to choose from, and marks the chosen one', async () => {
  const onChange = jest.fn();
  await render(<Ratings question="How is it?" value={4} onChange={onChange} />);
  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName('How is it? 4 stars');
  await fireEvent.press(screen.getByRole('radio', { name: 'How is it? 1 star' }));
  expect(onChange).toHaveBeenCalledWith(1);
});

it('tries a picture again that the network has failed, and reports its first outcome only', async () => {
  jest.useFakeTimers();
  const onLoadEnd = jest.fn();
  await render(
    <Image source={{ uri: 'banner.jpg' }} accessibilityLabel="New in" onLoadEnd={onLoadEnd} />,
  );
  // Looks the picture up on each call, because a failure removes it. The second call would throw
  // if the picture had not come back, so it also proves the first retry.
  const fail = () => fireEvent(screen.getByLabelText('New in'), 'error', { nativeEvent: {} });
  await fail();
  expect(screen.queryByLabelText('New in')).toBeNull();

  await act(() => jest.advanceTimersByTime(4000));
  await fail();
  await act(() => jest.advanceTimersByTime(8000));
  expect(screen.getByLabelText('New in')).toBeOnTheScreen();
  // Two failures have happened by now, but only the first is reported.
  expect(onLoadEnd).toHaveBeenCalledTimes(1);
});

// 25 is already passed, 50.9 shares the whole percent 50 with the progress and doesn't count as
// ahead, and 100 gets no mark, which leaves 75. getByTestId throws on several matches, so this
// also proves that no other point is drawn.
it('marks only the points still ahead of the progress', async () => {
  await render(<ProgressBar progress={50.4} intermediatePoints={[25, 50.9, 75, 100]} />);
  expect(screen.getByTestId(/^point\d/)).toHaveStyle({ start: '75%' });
});

// The cross is a button inside the chip, so its press must not reach the chip's own onPress as
// well.
it('draws an action chip with the brand’s cross, which deletes without selecting', async () => {
  const [onPress, onDeleteChips] = [jest.fn(), jest.fn()];
  await render(<Chips type="action" title="34B" iconSize={8} {...{ onPress, onDeleteChips }} />);
  expect(screen.getByTestId('crossIcon')).toHaveStyle({ width: 16 });
  await fireEvent.press(screen.getByRole('button', { name: 'Remove' }));
  expect([onPress.mock.calls.length, onDeleteChips.mock.calls.length]).toEqual([0, 1]);
});

// The bracket in "(push" would be special in a regular expression and must be matched as a plain
// character. The highlighted part keeps the spelling of the text, "(Push".
it('highlights what was typed, whatever its case or symbols', async () => {
  await render(
    <TextWithHighlight
      text="Bra (Push-up)"
      textToHighlight="(push"
      highlightStyle={{ color: 'red' }}
    />,
  );
  expect(screen.getByText('(Push')).toHaveStyle({ color: 'red' });
});

it('opens a tooltip by its anchor and closes it by its handle', async () => {
  const ref = createRef<TooltipHandle>();
  await render(<Tooltip ref={ref} popover={<Text>Three digits</Text>} />);
  await fireEvent.press(screen.getByRole('button'));
  expect(screen.getByText('Three digits')).toBeOnTheScreen();
  // The handle sets state outside of a fired event, so act is needed to apply the update before
  // the next check.
  await act(() => ref.current?.hide());
  expect(screen.queryByText('Three digits')).toBeNull();
});

// An empty name makes Block throw, and only its own place goes blank. The boundary forgets the
// failure when subject changes, here from '' to 'Sound'; with an unchanged subject the place would
// stay empty even if Block could be drawn again.
it('leaves the place of a block that cannot be drawn empty, until there is another', async () => {
  // React also logs errors that a boundary catches, which would otherwise fill the test output.
  jest.spyOn(console, 'error').mockImplementation();
  function Block({ name }: { name: string }) {
    if (!name) throw new Error('No name');
    return <Text>{name}</Text>;
  }
  const draw = (name: string) => (
    <>
      <Text>Page</Text>
      <QuietBoundary subject={name}>
        <Block name={name} />
      </QuietBoundary>
    </>
  );

  const { rerender } = await render(draw(''));
  expect(screen.getByText('Page')).toBeVisible();
  await rerender(draw('Sound'));
  expect(screen.getByText('Sound')).toBeVisible();
});
