import type { RootState } from '@framework/core/registry';
import type { EntityId } from '@framework/core/store/actions';
import { useCurrentActions, useCurrentDataSelector } from '@framework/core/store/byIdHooks';

import * as actions from '../model/actions';
import { useProductPageId } from '../shared/useProductPageId';

const stateBranchName = 'productDetails';

/** The product actions, bound to the entry of the screen's page. */
export function useProductDetailsActions(): typeof actions {
  return useCurrentActions(actions, { stateBranchName, reducerId: useProductPageId() });
}

/** Reads the entry of the screen's page, which lives as long as it has a reader. */
export function useProductDetailsSelector<Result>(
  selector: (state: RootState, id: EntityId) => Result,
): Result {
  return useCurrentDataSelector(selector, { stateBranchName, reducerId: useProductPageId() });
}
