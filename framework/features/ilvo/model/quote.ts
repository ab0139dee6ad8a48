import type { RootState } from '@framework/core/registry';
import { withoutNoise } from '@framework/core/utils/numbers';
import { selectShoppingCartTransformedData } from '@framework/features/bag/model/selectors';

/** The bag's products, as the request for the points that they earn takes them. */
export const selectQuotedProducts = (state: RootState) =>
  (selectShoppingCartTransformedData(state)?.items ?? []).map(
    ({ currentProductCode: code, quantity, price }) => ({
      code,
      quantity,
      amount: withoutNoise((price.finalAmount ?? 0) * quantity),
    }),
  );
