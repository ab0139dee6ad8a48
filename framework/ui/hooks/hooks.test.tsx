/*
 * Runs the countdown and the list paging on a fake clock. Advancing it moves the timers and
 * `Date.now()` together, which both hooks depend on. The paging tests act as the list, by
 * reporting sizes and arrivals at the end to the hook's callbacks.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useCountdown } from './useCountdown';
import { useListPagination } from './useListPagination';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

it('counts down to 0, stays there and starts again', async () => {
  const { result } = await renderHook(() => useCountdown(3));
  await wait(2000);
  expect(result.current.countDown).toBe(1);
  await wait(5000);
  expect(result.current.countDown).toBe(0);

  // At 0 the interval has been cleared, so this also checks that a restart sets up a new one.
  await act(() => result.current.restart());
  await wait(1000);
  expect(result.current.countDown).toBe(2);
});

describe('paging', () => {
  async function reachTheEnd(hasMore = true) {
    const loadMore = jest.fn();
    const { result, rerender } = await renderHook(
      (isLoading: boolean) => useListPagination({ loadMore, isLoading, hasMore }),
      { initialProps: false },
    );
    // As a list does: every change of its length near the end reports the end again.
    const show = async (length: number, isLoading: boolean) => {
      await rerender(isLoading);
      result.current.onContentSizeChange(390, length);
      result.current.onEndReached();
    };
    await show(1000, false);
    // The 32 more are the loading footer. A change of that size does not count as new content, so
    // the end stays handled.
    await show(1032, true);
    return { loadMore, result, show };
  }

  it('asks for one page at a time, and for none after the last', async () => {
    const { loadMore, result, show } = await reachTheEnd();
    // Long past the settling time, only the page still being loaded holds back another request.
    await wait(5000);
    result.current.onEndReached();
    expect(loadMore).toHaveBeenCalledTimes(1);
    expect(result.current.ListFooterComponent).toBeDefined();

    // Loading has ended and the list has grown by 968, so this arrival at the end counts as a new
    // one.
    await show(2000, false);
    expect(loadMore).toHaveBeenCalledTimes(2);
    expect((await reachTheEnd(false)).loadMore).not.toHaveBeenCalled();
  });

  it('asks for a failed page again at the next scroll to the end, not by itself', async () => {
    const { loadMore, result, show } = await reachTheEnd();
    // The footer goes without new rows, as after a failure. The report that follows falls within
    // the settling time and is ignored.
    await show(1000, false);
    await wait(5000);
    expect(loadMore).toHaveBeenCalledTimes(1);

    result.current.onEndReached();
    expect(loadMore).toHaveBeenCalledTimes(2);
  });
});
