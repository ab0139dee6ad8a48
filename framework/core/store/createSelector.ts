import { createSelectorCreator, weakMapMemoize } from '@reduxjs/toolkit';

import { isDeepEqual } from '../utils/isDeepEqual';

/** Gives its last result again while a new one holds the same, so that no screen is drawn again for it. */
export const createSelector = createSelectorCreator({
  memoize: weakMapMemoize,
  memoizeOptions: { resultEqualityCheck: isDeepEqual },
});
