import type { RootState } from '@framework/core/registry';
import { withoutNoise } from '@framework/core/utils/numbers';
import { selectShoppingCartTransformedData } from '@framework/features/bag/model/selectors';

/** The bag, as a quote of the points that it earns wants it. */
export const selectQuotedProducts = (state: RootState) =>
  (selectShoppingCartTransformedData(state)?.items ?? []).map(
    ({ currentProductCode: code, quantity, price }) => ({
      code,
      quantity,
      amount: withoutNoise((price.finalAmount ?? 0) * quantity),
    }),
  );
