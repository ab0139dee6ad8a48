import { useRoute, type RouteProp } from '@react-navigation/native';

import type { RootState } from '@framework/core/registry';
import type { EntityId } from '@framework/core/store/actions';
import { useCurrentActions, useCurrentDataSelector } from '@framework/core/store/byIdHooks';

import * as actions from '../model/actions';

type ProductRoute = RouteProp<Record<string, { sku?: string; productCode?: string } | undefined>>;

/** The product page is opened with `sku` and its side screens with `productCode`. */
function useEntryAddress() {
  const { params } = useRoute<ProductRoute>();
  const reducerId = params?.sku ?? params?.productCode ?? '';
  return { stateBranchName: 'productDetails', reducerId } as const;
}

/** The product actions, bound to the entry of the screen's product. */
export function useProductDetailsActions(): typeof actions {
  return useCurrentActions(actions, useEntryAddress());
}

/** Reads the entry of the screen's product, which lives as long as it has a reader. */
export function useProductDetailsSelector<Result>(
  selector: (state: RootState, id: EntityId) => Result,
): Result {
  return useCurrentDataSelector(selector, useEntryAddress());
}
