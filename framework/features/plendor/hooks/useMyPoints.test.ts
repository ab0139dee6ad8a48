/*
 * Walks the points history through useMyPoints in a started app. The 25 rows arrive as pages of
 * 10, 10 and 5, and the short last page ends the paging.
 */
import { act, waitFor } from '@testing-library/react-native';

import { demoSignIns } from '@sandbox/data/demo.ts';
import { startApp } from '@test/app';

test('paging reaches every row of the history once, and then stops', async () => {
  const app = await startApp({ customer: demoSignIns.member.email });
  const { result } = await app.renderHook('useMyPoints');

  for (const length of [10, 20, 25]) {
    await waitFor(() => expect(result.current.pointsHistoryData).toHaveLength(length));
    // On the third pass all 25 rows are there and the end is reached once more; the three requests
    // counted below show that this asks for nothing further.
    await act(() => {
      result.current.pointsHistoryListProps.onContentSizeChange(390, length * 70);
      result.current.pointsHistoryListProps.onEndReached();
    });
  }

  await waitFor(() => expect(result.current.progressPercents).toBe(60));
  expect(new Set(result.current.pointsHistoryData.map(({ trnNo }) => trnNo)).size).toBe(25);
  expect(app.world.requests('GET /customer/loyalty/profile/history')).toHaveLength(3);
});
