import { createSelectorCreator, weakMapMemoize } from '@reduxjs/toolkit';

import { isDeepEqual } from '../utils/isDeepEqual';

/** Keeps its last result while a new one has the same contents, so that no screen is drawn again for it. */
export const createSelector = createSelectorCreator({
  memoize: weakMapMemoize,
  memoizeOptions: { resultEqualityCheck: isDeepEqual },
});
