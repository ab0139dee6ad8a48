/*
 * Drives the sheet in which a gift card that is already in the bag gets another design or amount.
 * Opening the sheet stores the line in a ref, requests the designs and opens the menu; once the
 * designs arrive, the form is reset to the line's present values. Submitting turns the form values
 * into a price and a product code, reports them to analytics and sends the replacement, which ends
 * by closing the sheet or by showing a notice. The refs carry the edited line, the sent line and
 * the last refusal between these callbacks without causing a render.
 */
import type { FormikContextType } from 'formik';
import { useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { eGiftDetailsRequest } from '@framework/features/egift/model/actions';
import {
  extractEGiftCardDetailsAmount,
  startValuesOf,
} from '@framework/features/egift/model/products';
import { selectEGiftDetails } from '@framework/features/egift/model/selectors';
import type { EGiftCardStyle, GiftCardVariantValues } from '@framework/features/egift/model/types';
import { useBottomMenu, type BottomMenuController } from '@framework/ui/hooks/useBottomMenu';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { failure } from '@framework/ui/utils/notices';

import { replaceShoppingCartCardItemRequest } from '../model/actions';
import type { CartItem } from '../model/types';

interface GiftCardEditor {
  /** Absent while the editor is switched off. */
  form?: FormikContextType<GiftCardVariantValues>;
  cardMenu: BottomMenuController;
  cardMenuStyles: EGiftCardStyle[];
  cardDataError?: ErrorTexts | null;
  isCardDataLoading: boolean;
  isUpdateCardLoading: boolean;
  loadCardData: () => void;
  onOpenCardMenu: (line: CartItem) => void;
  onBlurCustomGiftCardValue: () => void;
}

/**
 * Translates a bag line back into form values, or gives undefined when no design has the line's
 * product code: findIndex then yields -1, and no design stands at that index.
 */
function valuesOf(line: CartItem, designs: EGiftCardStyle[]): GiftCardVariantValues | undefined {
  const styleIndex = designs.findIndex(
    ({ productCode }) => productCode === line.currentProductCode,
  );
  const design = designs[styleIndex];
  if (!design) return undefined;

  const { amount } = line.price;
  const offeredAt = design.amount.findIndex(({ value }) => Number(value) === amount);
  const start = startValuesOf(design.amount, styleIndex);
  // With offered amounts of 25, 50 and 100, a line of 50 gets amountIndex 1. A line of 70 is not
  // among them, so it gets amountLength as its index and "70" as the custom amount.
  return offeredAt < 0
    ? { ...start, amountIndex: start.amountLength, customAmount: String(amount) }
    : { ...start, amountIndex: offeredAt };
}

export function useShoppingCartGiftCardData({ show, hide }: SnackbarController): GiftCardEditor {
  const dispatch = useDispatch();
  const { sendAddToCartEventForGiftCard } = useHook('useShoppingCartAnalytics')();
  const designs = useSelector(selectEGiftDetails) ?? [];
  const cardMenu = useBottomMenu();
  const editedLine = useRef<CartItem>(undefined);
  // The line as it was when the last replacement was sent. It is compared by identity with the
  // edited line, so a late answer closes only the sheet it belongs to.
  const sentLine = useRef<CartItem>(undefined);
  const isRefused = useRef(false);

  const replacement = useOwnRequest(replaceShoppingCartCardItemRequest, {
    errorGroup: 'shopping_cart',
    onSuccess() {
      // The shopper may have opened the sheet of another card by now.
      if (sentLine.current === editedLine.current) cardMenu.close();
    },
    onError({ text }) {
      isRefused.current = true;
      show(failure(text, { testID: 'shoppingCartSnackbar' }));
    },
  });

  function onSubmit(values: GiftCardVariantValues) {
    const design = designs[values.styleIndex];
    // Nothing is sent or tracked until a known design is chosen and a line has been opened.
    if (!design || !editedLine.current) return;
    const price = extractEGiftCardDetailsAmount(values, designs);
    const change = { itemId: editedLine.current.itemId, price, style: design.productCode };
    sendAddToCartEventForGiftCard({ ...change, name: design.itemName });
    sentLine.current = editedLine.current;
    // Otherwise the message about the failed try would still be there when the second try has succeeded.
    if (isRefused.current) hide();
    isRefused.current = false;
    replacement.send(change);
  }

  const { amountForm: form, onBlurCustomGiftCardValue } = useHook('useGiftCardVariantLogic')({
    onSubmit,
    cardsAmountLimits: designs,
  });
  const loadCardData = () => void dispatch(eGiftDetailsRequest());

  useOnRequestSuccess(eGiftDetailsRequest, (loaded) => {
    // Uses the designs from the answer, because those in the closure belong to an earlier render.
    // If no line was opened yet, or its design is gone, the form keeps its values.
    const values = editedLine.current && valuesOf(editedLine.current, loaded);
    if (values) form.resetForm({ values });
  });

  return {
    cardMenu,
    form,
    onBlurCustomGiftCardValue,
    cardMenuStyles: designs,
    loadCardData,
    cardDataError: useOnRequestError(eGiftDetailsRequest, '').errorTexts,
    isCardDataLoading: useRequestLoading(eGiftDetailsRequest).loading,
    isUpdateCardLoading: replacement.loading,
    onOpenCardMenu: useStaticCallback((line: CartItem) => {
      // Must come before the request, since the success handler reads this ref to fill the form.
      editedLine.current = line;
      loadCardData();
      cardMenu.open();
    }),
  };
}
