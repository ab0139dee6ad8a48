/*
 * Runs the code field of the discount screen: submitting sends the code to the bag, and the remove
 * action takes it off again. Both requests report through the snackbar function that the caller
 * passes in, and a success also reloads the bag's applied code. The field's text and the bag's
 * code are separate states that can differ while the shopper types, so the handlers compare them
 * before they empty or refill the field. An added code can be undone, which brings back the code
 * that it replaced, if there was one.
 */
import { useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { selectUserCurrency } from '@framework/core/user/selectors';
import {
  applyShoppingCartDiscountRequest,
  deleteShoppingCartDiscountRequest,
  getShoppingCartAppliedCouponRequest,
} from '@framework/features/bag/model/actions';
import {
  selectShoppingCartPromoCode,
  selectShoppingCartTransformedData,
} from '@framework/features/bag/model/selectors';
import { useReplacedPromoCode } from '@framework/features/bag/shared/useReplacedPromoCode';
import { useLocale } from '@framework/services/hooks';
import { useForm } from '@framework/ui/forms/useForm';
import { usePriceFormatter } from '@framework/ui/hooks/usePriceString';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { useTimeout } from '@framework/ui/hooks/useTimeout';
import { tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';
import { confirmation, failure } from '@framework/ui/utils/notices';

const EMPTYING_DELAY_MS = 1000;

/** The last amount that was not 0, in words: a removal is confirmed when its amount has gone from the bag. */
function useLastAmount(amount = 0, shouldBeNegative = false) {
  const format = usePriceFormatter();
  const currency = useSelector(selectUserCurrency);
  const [price, setPrice] = useState(amount);
  // State is set during rendering, so React renders again at once with the new amount. An amount
  // of 5 that then disappears arrives as 0, fails this test and leaves 5 in the text.
  if (amount && amount !== price) setPrice(amount);
  return price ? format({ price, currency, shouldBeNegative }) : '';
}

/** The discount screen's code field, whose code is added and removed at once. */
export function useDiscountCode(show: SnackbarController['show']) {
  const dispatch = useDispatch();
  const { t } = useLocale();
  const timeout = useTimeout();
  const { sendAddShoppingCouponEvent } = useHook('useShoppingCartCouponAnalytics')();
  const promoCode = useSelector(selectShoppingCartPromoCode);
  const removedText = useLastAmount(promoCode?.amount);
  const savedText = useLastAmount(
    useSelector(selectShoppingCartTransformedData)?.total.price.discount,
    true,
  );

  const form = useForm({
    initialValues: { coupon: promoCode?.code ?? '' },
    validateOnMount: true,
    closesUnasked: true,
    // The add request is declared further down, which works because a submit comes after the
    // render. Submitting ends at once, as the progress is shown by the requests' own loading
    // flags.
    onSubmit({ coupon }, { setSubmitting }): void {
      // Stops a pending emptying of the field, which belongs to an earlier removal.
      timeout.clear();
      if (coupon) add.send(coupon);
      setSubmitting(false);
    },
  });
  useHook('useFieldErrorAnalytics')({ errors: form.errors, touched: form.touched });
  const { coupon } = form.values;
  const fillIn = (code = '') => void form.setFieldValue('coupon', code);
  const removed = useRef('');
  const removeCode = useStaticCallback((): void => {
    // The code is kept before the request is sent, because promoCode may be gone from the store by
    // the time the field is emptied.
    removed.current = promoCode?.code ?? '';
    remove.send();
  });
  // Case is ignored: a typed "save10" matches the bag's "SAVE10".
  const holds = (code: string) => coupon.toUpperCase() === code.toUpperCase();
  const forgetRemoved = useStaticCallback(() => {
    // The shopper may have typed the next code by now.
    if (holds(removed.current)) fillIn();
  });
  const replacedCode = useReplacedPromoCode();
  const undoAdding = useStaticCallback((): void => {
    // With no replaced code, undoing is a plain removal. Otherwise the earlier code goes back into
    // the field and is sent again, with no removal in between.
    if (!replacedCode) return removeCode();
    fillIn(replacedCode);
    add.send(replacedCode);
  });

  function onSettled(error: ErrorTexts | null, isAway: boolean) {
    // The shopper may be back at her bag, which shows the code.
    if (!error) dispatch(getShoppingCartAppliedCouponRequest());
    tellIfAway()(error, isAway);
  }
  const add = useOwnRequest(applyShoppingCartDiscountRequest, {
    errorGroup: 'shopping_cart_pdr',
    onSettled,
    // The description is read from the last known discount, so it isn't blank while the bag's
    // total is being refreshed.
    onSuccess() {
      show({
        ...confirmation(t('shopping_cart_pdr.addDiscountMessage'), { description: savedText }),
        actionName: t('shopping_cart.undo'),
        onActionPress: undoAdding,
      });
    },
    // A refusal is shown at the field itself, so the shopper can correct the code where she typed
    // it.
    onError({ text }) {
      sendAddShoppingCouponEvent(coupon, false);
      form.setFieldError('coupon', text);
    },
  });

  const remove = useOwnRequest(deleteShoppingCartDiscountRequest, {
    onSettled,
    onSuccess() {
      show(
        confirmation(t('shopping_cart_pdr.removeDiscountMessage'), { description: removedText }),
      );
      // The code stays visible for 1000 ms after a removal. The check in forgetRemoved then spares
      // a field whose text has changed in the meantime.
      timeout.start(forgetRemoved, EMPTYING_DELAY_MS);
    },
    // A failure that is flagged as told shows no second message here. Otherwise the message offers
    // the removal again.
    onError(_error, _id, isTold) {
      if (isTold) return;
      show({
        ...failure(t('shopping_cart_pdr.other_errors_title')),
        description: t('shopping_cart_pdr.other_errors_text'),
        actionName: t('shopping_cart_pdr.try_again'),
        onActionPress: removeCode,
      });
    },
  });

  // The clear button has two uses. If the bag holds SAVE10 and the field says SUMMER, a press puts
  // SAVE10 back, and the next press removes it from the bag. An empty field also leads to the
  // removal, and without a code in the bag a press just empties the field.
  return {
    form,
    hasCoupon: promoCode !== null,
    isCodeLoading: add.loading || remove.loading,
    isAddBtnDisabled: !coupon || coupon === promoCode?.code,
    addDiscount: () => void form.submitForm(),
    onRemoveDiscountCart:
      promoCode && (!coupon || holds(promoCode.code)) ? removeCode : () => fillIn(promoCode?.code),
    // The cross also appears on an empty field while the bag holds a code, since that code can
    // still be removed.
    showCloseBtn: (value: string) => (value || promoCode ? ('Cross' as const) : undefined),
  };
}
