/*
 * Renders molecules one by one and checks what a shopper sees, what a screen reader is told and
 * what the callbacks receive. The UI is bound afresh before each test, and a test that needs
 * another language binds it again. Prices are also wrapped in a core store. Sizes and scroll
 * positions are sent as events, because no native layout runs here, and the expected numbers
 * follow from them.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { TextInput, type TextInputInstance } from 'react-native';

import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { bindUI } from '@test/bindUI';
import { createCoreStore } from '@test/coreStore';

import { Text } from '../atoms/Text';
import { FiltersList } from './choices/FiltersList';
import { SingleChoiceLine } from './choices/SingleChoiceLine';
import { TabCarousel } from './choices/TabCarousel';
import { DatePicker } from './fields/DatePicker';
import { SearchBar } from './fields/SearchBar';
import { VerificationCode } from './fields/VerificationCode';
import { ChipsSet } from './images/ChipsSet';
import { Slider } from './images/Slider';
import { ListItem } from './listItem/ListItem';
import { Grid } from './lists/Grid';
import { List } from './lists/List';
import { Price, type PriceProps } from './prices/Price';
import { Trans } from './text/Trans';

beforeEach(() => bindUI());

/**
 * Builds the event that a native layout pass would send, reduced to the horizontal values.
 */
const layout = (x: number, width: number) => ({ nativeEvent: { layout: { x, width } } });
/**
 * Lists the visible texts in tree order. Only the string children of an element are joined, so
 * words in a nested Text are not counted again for its parent, and the pattern skips texts without
 * a character.
 */
const shownTexts = () =>
  screen
    .queryAllByText(/./)
    .map(({ children }) => children.filter((child) => typeof child === 'string').join(''));

// A price of 60 below a final price of 80 is no reduction, so one text remains. Zero reads as an
// amount for a product but as free for a delivery, and a free gift hides both of its amounts.
test.each<[PriceProps, string[]]>([
  [{ price: 100, finalPrice: 80 }, ['KWD 80.00', 'KWD 100.00']],
  [{ price: 60, finalPrice: 80 }, ['KWD 80.00']],
  [{ finalPrice: 0 }, ['KWD 0.00']],
  [{ finalPrice: 0, isDeliveryPrice: true }, ['FREE']],
  [{ price: 100, finalPrice: 80, isFreeGiftProduct: true }, ['free']],
])('the price %j reads %j', async (props, texts) => {
  const { wrapper } = await createCoreStore();
  await render(<Price currency="KWD" {...props} />, { wrapper });
  // Case is ignored because the wording of 'free' depends on the translation and on which branch
  // draws it.
  expect(shownTexts().join().toLowerCase()).toBe(texts.join().toLowerCase());
});

test("a price's promotions show their signs", async () => {
  const { wrapper } = await createCoreStore();
  // The id makes this promotion a link; without one it would be plain text and the role query
  // would fail.
  const promotions = [{ id: 7, label: 'Bras &amp; briefs' }];
  const price = <Price currency="KWD" finalPrice={80} promotions={promotions} />;
  // The link gets its opener from the promotion navigation hook, so the price is rendered inside a
  // navigation container.
  await render(<NavigationContainer>{price}</NavigationContainer>, { wrapper });
  expect(screen.getByRole('link')).toHaveAccessibleName('Bras & briefs');
});

// 12.5 is shown rounded up to 13, and its chip takes the place of the tag. 0.4 gives no percent
// chip, so the tag appears, with its entity decoded and its capitals reduced to the first letter.
test.each([
  [12.5, ['–13%']],
  [0.4, ['New & in season']],
])('%d percent off shows the chips %j', async (percentOff, chips) => {
  await render(<ChipsSet percentOff={percentOff} tags={['NEW &amp; IN SEASON']} />);
  expect(shownTexts()).toEqual(chips);
});

test('a screen reader calls answers and picture tabs by their names', async () => {
  const steps = [{ title: 'Too small' }, { title: 'Perfect' }];
  await render(<SingleChoiceLine lineID="band" steps={steps} initialSelected={1} />);
  expect(screen.getByRole('radio', { name: 'Perfect' })).toBeChecked();
  // The text inside the radio is checked too, since its name must be the bare answer.
  expect(screen.getByText('Perfect')).toHaveAccessibleName('Perfect');

  await render(
    <TabCarousel type="IMAGE" items={['https://shop.example/1.png']} labels={['Bras']} />,
  );
  // The picture's address must not be read out as the value of the tab.
  expect(screen.getByRole('tab', { name: 'Bras' })).not.toHaveAccessibilityValue({ text: /http/ });
});

test('a department without a picture shows its name', async () => {
  const pictures = ['', 'https://shop.example/2.png'];
  await render(<TabCarousel type="IMAGE" items={pictures} labels={['Bras', 'Briefs']} />);
  // 'Briefs' has a picture, so its label does not appear as text.
  expect(shownTexts()).toEqual(['Bras']);
});

// 4.7 gives four full stars and a half, while the fraction of 3.2 is too small for a half and
// leaves two empty. 9 is held at five. A negative or unreadable rating draws no stars at all, not
// five empty ones.
test.each([
  [4.7, [4, 1, 0]],
  [3.2, [3, 0, 2]],
  [9, [5, 0, 0]],
  [-1, [0, 0, 0]],
  ['x', [0, 0, 0]],
])('the rating %p has %j full, half and empty stars', async (rating, counts) => {
  await render(<ListItem type="ratings" item={{ rating }} />);
  // Hidden elements are included so that stars kept from screen readers are still counted.
  expect(
    ['filledStar', 'halfStar', 'unfilledStar'].map(
      (id) => screen.queryAllByTestId(id, { includeHiddenElements: true }).length,
    ),
  ).toEqual(counts);
});

test('rows report their item, and a quantity row reports only its stepper', async () => {
  const onPress = jest.fn();
  await render(
    <>
      <ListItem title="Plain" item="plain" onPress={onPress} />
      <ListItem title="Disabled" item="disabled" disabled onPress={onPress} />
      <ListItem type="radio" title="Radio" item="radio" onPress={onPress} />
    </>,
  );
  for (const title of ['Plain', 'Radio']) await fireEvent.press(screen.getByText(title));
  // userEvent acts like a real touch and respects the disabled state, so this press must add no
  // call.
  await userEvent.press(screen.getByText('Disabled'));

  await render(<ListItem type="quantitySelector" title="Quantity" item={2} onPress={onPress} />);
  await userEvent.press(screen.getByText('Quantity'));
  await userEvent.press(screen.getByLabelText('Increase'));
  // The press on the word 'Quantity' reports nothing, and Increase turns the item 2 into 3.
  // Comparing the whole call list also proves the order and that no second argument is passed.
  expect(onPress.mock.calls).toEqual([['plain'], ['radio'], [3]]);
});

test('the control inside a row is named by the row’s title', async () => {
  await render(
    <>
      <ListItem type="radio" title="Express" />
      <ListItem type="check" title="Gift wrap" />
      <ListItem type="switcher" title="Newsletter" />
    </>,
  );
  expect(screen.getByRole('radio')).toHaveAccessibleName('Express');
  expect(screen.getByRole('checkbox')).toHaveAccessibleName('Gift wrap');
  expect(screen.getByRole('switch')).toHaveAccessibleName('Newsletter');
});

test('a list divides the rows that it draws, and a grid draws its cells', async () => {
  const Line = () => <Text>-</Text>;
  await render(
    <List
      items={['a', '', 'b']}
      renderRow={(item) => item && <Text>{item}</Text>}
      DividerComponent={Line}
      showTopDivider={false}
    />,
  );
  expect(shownTexts()).toEqual(['a', '-', 'b', '-']);

  await render(<Grid data={['a', 'b', 'c']} renderItem={({ item }) => <Text>{item}</Text>} />);
  expect(shownTexts()).toEqual(['a', 'b', 'c']);
});

test('a list leaves out a row that cannot be drawn', async () => {
  // The row's error is expected, so its log is kept out of the test output.
  jest.spyOn(console, 'error').mockImplementation();
  const readName = (name: string) => {
    // Thrown while renderRow runs; the rows before and after must still appear.
    if (!name) throw new Error('No name');
    return name;
  };
  const Nothing = () => null;
  await render(
    <List
      items={['a', '', 'b']}
      renderRow={(name) => <Text>{readName(name)}</Text>}
      DividerComponent={Nothing}
    />,
  );
  expect(shownTexts()).toEqual(['a', 'b']);
});

test('the selected chip is centred although an option without a title draws none', async () => {
  // The first option has no title and draws no chip, so waiting for a layout from every option
  // would never end.
  const options = [{ id: 1 }, { id: 2, title: 'Bras > Lace', selected: true }];
  await render(<FiltersList options={options} />);
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
  await fireEvent(screen.getByTestId('filterList'), 'layout', layout(0, 400));
  await fireEvent(screen.getByTestId('filterList'), 'contentSizeChange', 900);
  expect(screen.getByText('Bras Lace')).toBeTruthy();
  const { parent: chipFrame } = screen.getByTestId('filterList_chips2');
  if (chipFrame) await fireEvent(chipFrame, 'layout', layout(500, 100));
  // The chip's centre is 500 + 100 / 2 = 550, and half of the 400 wide view is 200, so the list
  // scrolls to 550 - 200 = 350. That is below the furthest offset, 900 - 400 = 500, and needs no
  // limit.
  expect(scrollTo).toHaveBeenCalledWith({ x: 350, y: 0, animated: true });
});

// The offset 800 plus the view's 400 reaches the content's end at 1200. Pages are 400 wide, so
// this is page 800 / 400 = 2 from left to right, and page 0 in Arabic, where the first page lies
// at the right.
test.each([
  ['en', 2],
  ['ar', 0],
] as const)('in %s the slider’s right end is page %d', async (language, page) => {
  // Binds again over the English or default setup of beforeEach, and before the render, so that
  // the slider sees the direction.
  await bindUI(language);
  const setPage = jest.fn();
  await render(<Slider items={['a', 'b', 'c']} setActiveDotIndex={setPage} />);
  await fireEvent.scroll(screen.getByTestId('list'), {
    nativeEvent: {
      contentOffset: { x: 800 },
      contentSize: { width: 1200 },
      layoutMeasurement: { width: 400 },
    },
  });
  expect(setPage).toHaveBeenLastCalledWith(page);
});

test('the search bar offers Clear while it has text, and the arrow ends the search', async () => {
  const onChange = jest.fn();
  const onBackButtonPress = jest.fn();
  await render(
    <SearchBar placeholder="Find" onChange={onChange} onBackButtonPress={onBackButtonPress} />,
  );
  await fireEvent.changeText(screen.getByPlaceholderText('Find'), 'lace');
  await fireEvent.press(screen.getByText('Clear'));
  expect(screen.queryByText('Clear')).toBeNull();

  await fireEvent.changeText(screen.getByPlaceholderText('Find'), 'silk');
  await fireEvent.press(screen.getByLabelText('Back'));
  // Both Clear and the arrow report an empty text, so the owner can drop its results in either
  // case.
  expect(onChange.mock.calls.flat()).toEqual(['lace', '', 'silk', '']);
  expect(onBackButtonPress).toHaveBeenCalledTimes(1);
});

test('the calendar starts at its date, and gives the day that was chosen in another month', async () => {
  const onConfirm = jest.fn<void, [Date]>();
  await render(
    <DatePicker
      open
      date={new Date(2025, 1, 20)}
      maximumDate={new Date(2025, 1, 21)}
      locale="en"
      confirmText="Confirm"
      cancelText="Cancel"
      onConfirm={onConfirm}
      onCancel={jest.fn()}
    />,
  );
  const button = (name: string) => screen.getByRole('button', { name });
  expect(button('20')).toBeSelected();
  expect(button('22')).toBeDisabled();
  // The order matters: the heading leads to the years, then a year, a month and a day are chosen.
  // The picked day is given out on Confirm.
  for (const name of ['February 2025', '2024', 'January 2024', '31', 'Confirm'])
    await fireEvent.press(button(name));
  expect(onConfirm).toHaveBeenCalledWith(expect.any(Date));
  // Compares the local calendar day and leaves the time of day out.
  expect(onConfirm.mock.calls[0]?.[0].toDateString()).toBe('Wed Jan 31 2024');
});

test('a pasted code is cut to the number of boxes', async () => {
  const onChange = jest.fn();
  await render(<VerificationCode inputCount={4} handleTextChange={onChange} />);
  // The dash must go before the cut: cutting '12-3456' to four characters first would leave just
  // three digits.
  await fireEvent.changeText(screen.getByTestId('input'), '12-3456');
  expect(shownTexts()).toEqual(['1', '2', '3', '4']);
  expect(onChange).toHaveBeenCalledWith('1234');
});

test('pressing a code’s box brings back a keyboard that Back has hidden', async () => {
  // Imitates a native field, which stays focused when Back hides the keyboard and ignores a focus
  // call while it is focused.
  let isFocused = false;
  const showKeyboard = jest.fn();
  // The prototype is read through Reflect because the type of TextInput does not offer it.
  const field = Reflect.get(TextInput, 'prototype') as TextInputInstance;
  jest.spyOn(field, 'blur').mockImplementation(() => (isFocused = false));
  jest.spyOn(field, 'focus').mockImplementation(() => {
    if (!isFocused) showKeyboard();
    isFocused = true;
  });
  await render(<VerificationCode testID="code" />);
  await fireEvent.press(screen.getByTestId('code_fieldItemContainer'));
  await fireEvent.press(screen.getByTestId('code_fieldItemContainer'));
  // The second press can show the keyboard again only if the component blurs the field before it
  // focuses it.
  expect(showKeyboard).toHaveBeenCalledTimes(2);
});

// The link tag becomes the given element and keeps the words of the unknown tag inside it. The
// line break passes as a space, since the matcher collapses whitespace.
test('tags become their elements, and unknown ones leave only their words', async () => {
  await render(
    <Text testID="text">
      <Trans
        defaults="Read <link>the <b>terms</b></link><br/>now"
        components={{ link: <Text testID="link" /> }}
      />
    </Text>,
  );
  expect(screen.getByTestId('link')).toHaveTextContent('the terms');
  expect(screen.getByTestId('text')).toHaveTextContent('Read the terms now');
});
