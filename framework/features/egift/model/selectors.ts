/*
 * Reads the eGift state and tells from the bag whether it holds virtual products. The current
 * personalisation option is worked out from the stored option and both forms. A shopping cart
 * token settles the two bag checks before the lines are looked at.
 */
import type { RootState } from '@framework/core/registry';
import {
  selectShoppingCartData,
  selectShoppingCartToken,
} from '@framework/features/bag/model/selectors';

import { prepareSelectedGiftCardPersonalisationOption } from './personalisation';

export const selectEGiftDetails = ({ eGiftDetails }: RootState) => eGiftDetails.cardDetails;
export const selectTopUpEGiftCardDetails = ({ eGiftDetails }: RootState) =>
  eGiftDetails.topUpCardDetails;
const selectEGiftPersonalisationOption = ({ eGiftDetails }: RootState) =>
  eGiftDetails.personalisationOption;
export const selectEGiftPersonalisationOther = ({ eGiftDetails }: RootState) =>
  eGiftDetails.personalisationOptionOther;
export const selectEGiftPersonalisationForMe = ({ eGiftDetails }: RootState) =>
  eGiftDetails.personalisationOptionForMe;

/** The chosen option, once its form has been saved. */
export const selectCurrentEGiftPersonalisationOption = (state: RootState) =>
  prepareSelectedGiftCardPersonalisationOption(
    selectEGiftPersonalisationOption(state),
    selectEGiftPersonalisationForMe(state),
    selectEGiftPersonalisationOther(state),
  );

/**
 * A bag without lines gives a new array at each call. The selectors here reduce it to a boolean;
 * used directly in useSelector it would cause needless renders.
 */
const selectLines = (state: RootState) => selectShoppingCartData(state).totals?.items ?? [];
const isVirtual = (line: { product_type: string }) => line.product_type === 'virtual';

/** Also true for an empty bag, and during a top-up. */
export const selectIsOnlyEGiftCardInProductCart = (state: RootState) =>
  !!selectShoppingCartToken(state) || selectLines(state).every(isVirtual);

/**
 * Without a token an empty bag gives false here, as some finds no line.
 */
export const selectIsVirtualProductExistInProductCart = (state: RootState) =>
  !!selectShoppingCartToken(state) || selectLines(state).some(isVirtual);
