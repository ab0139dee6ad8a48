import { GIFT_CARD_CUSTOM_AMOUNT_DEFAULT_LENGTH } from '@framework/core/constants/shopping';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useForm } from '@framework/ui/forms/useForm';

import { clampAmount } from '../../model/products';
import type { AmountLimits, GiftCardVariantValues } from '../../model/types';

const INVALID = 'validation.isNotValid';
const AMOUNT_PATTERN = /^[1-9]\d*(?:\.\d{1,3})?$/;

const initialValues: GiftCardVariantValues = {
  styleIndex: 0,
  amountIndex: 0,
  customAmount: '0',
  amountLength: GIFT_CARD_CUSTOM_AMOUNT_DEFAULT_LENGTH,
};

const isTyped = ({ amountIndex, amountLength }: GiftCardVariantValues) =>
  amountIndex === amountLength;

const validate = (values: GiftCardVariantValues) =>
  isTyped(values) && !AMOUNT_PATTERN.test(values.customAmount) ? { customAmount: INVALID } : {};

interface VariantOptions {
  onSubmit?: (values: GiftCardVariantValues) => void;
  /** One for each card style. */
  cardsAmountLimits: AmountLimits[];
}

/** The form of a card's style and amount: for a purchase, a top-up or a line of the bag. */
export function useGiftCardVariantLogic({ onSubmit, cardsAmountLimits }: VariantOptions) {
  const amountForm = useForm({
    initialValues,
    validate,
    closesUnasked: true,
    onSubmit(values) {
      if (confirmAmount()) onSubmit?.(values);
    },
  });

  /**
   * Brings a typed amount within its limits, and returns whether it was within them already. A press on the
   * button calls this too, because on a phone it doesn't blur the field.
   */
  function confirmAmount(): boolean {
    const { values } = amountForm;
    if (!isTyped(values)) return true;
    const clamped = clampAmount(values.customAmount, cardsAmountLimits[values.styleIndex]);
    if (clamped === values.customAmount) return true;
    void amountForm.setFieldValue('customAmount', clamped);
    return false;
  }

  return {
    amountForm,
    confirmAmount,
    onBlurCustomGiftCardValue: useStaticCallback(() => void confirmAmount()),
  };
}
