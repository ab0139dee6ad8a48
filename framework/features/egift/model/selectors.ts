import type { RootState } from '@framework/core/registry';
import {
  selectShoppingCartData,
  selectShoppingCartToken,
} from '@framework/features/bag/model/selectors';

const selectLines = (state: RootState) => selectShoppingCartData(state).totals?.items ?? [];
const isVirtual = (line: { product_type: string }) => line.product_type === 'virtual';

/** Also true for an empty bag, and during a top-up. */
export const selectIsOnlyEGiftCardInProductCart = (state: RootState) =>
  !!selectShoppingCartToken(state) || selectLines(state).every(isVirtual);

export const selectIsVirtualProductExistInProductCart = (state: RootState) =>
  !!selectShoppingCartToken(state) || selectLines(state).some(isVirtual);
