/*
 * Drives the impressions of a screen with fake timers and collects the chunks that come out.
 * Positions double as the items, so `sent` reads as lists of positions.
 */
import { createScreenImpressions } from './createScreenImpressions';

const LIST = { index: 0, title: '' };
const at = (...positions: number[]) => positions.map((index) => ({ item: index, index }));

function setUp({ isOnScreen = true } = {}) {
  const sent: number[][] = [];
  const screen = createScreenImpressions<number>((chunk) =>
    sent.push(chunk.map(({ item }) => item)),
  );
  // A list sends nothing until it has appeared, so most tests start with it on screen.
  if (isOnScreen) screen.handlers.onListAppear(0);
  const see = (...positions: number[]) =>
    screen.handlers.onVisibleItemsChange(at(...positions), false, LIST);
  return { ...screen, ...screen.handlers, sent, see };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The second report adds 1 to 5 to the queued 0; the first four go out and 4 and 5 stay. The third
// brings nothing new but still restarts the 30 seconds.
test('sends in fours, each position once per pass, and the rest after 30 idle seconds', () => {
  const { see, sent } = setUp();
  see(0);
  see(0, 1, 2, 3, 4, 5);
  see(1, 2);
  jest.advanceTimersByTime(29_999);
  expect(sent).toEqual([[0, 1, 2, 3]]);
  jest.advanceTimersByTime(1);
  expect(sent.slice(1)).toEqual([[4, 5]]);
});

// The later report replaces the first, and its skip flag is kept with it, so two entries go out
// without waiting for a full chunk.
test('keeps only the last report of a list that is off screen, until it appears', () => {
  const { see, sent, onVisibleItemsChange, onListAppear } = setUp({ isOnScreen: false });
  see(0, 1, 2, 3);
  onVisibleItemsChange(at(2, 3), true, LIST);
  expect(sent).toEqual([]);
  onListAppear(0);
  expect(sent).toEqual([[2, 3]]);
});

// The pick adds 2 from the viewport to the queued 0 and 1. The report of 3 to 6 arrives after the
// blur and is ignored, so the return sends 0, 1 and 2 again, 100 ms after the focus.
test('a pick sends the rest with what is in the viewport, and a return sends the visible cards again', () => {
  const screen = setUp();
  screen.see(0, 1);
  screen.onItemsInViewportChange(at(0, 1, 2), LIST);
  screen.sendListSelectedItems(0);
  screen.onBlur();
  screen.see(3, 4, 5, 6);
  screen.onFocus();
  expect(screen.sent).toEqual([[0, 1, 2]]);
  jest.advanceTimersByTime(100);
  expect(screen.sent.slice(1)).toEqual([[0, 1, 2]]);
});

test.each<[string, (screen: ReturnType<typeof setUp>) => void]>([
  ['leaving the screen', (screen) => screen.onBlur()],
  ['leaving the app', (screen) => screen.onAppStateChange('background')],
  ['a reset of the list', (screen) => screen.resetViewItemListStateByIndex(0)],
  ['a reset of the screen', (screen) => screen.resetViewItemListState()],
])('%s sends the rest', (_, end) => {
  const screen = setUp();
  screen.see(0, 1);
  end(screen);
  expect(screen.sent).toEqual([[0, 1]]);
});
