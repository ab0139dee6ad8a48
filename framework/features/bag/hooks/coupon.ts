/*
 * Runs the coupon form of the cart and reports whether each code was accepted. Submitting sends
 * the code as a request, and its answer either leads back to the cart or puts the error text on
 * the coupon field. The field starts with the code already applied, if there is one.
 */
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import { useForm } from '@framework/ui/forms/useForm';
import { tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';

import { applyShoppingCartCouponRequest } from '../model/actions';
import { selectShoppingCartPromoCode } from '../model/selectors';

export function useShoppingCartCouponAnalytics() {
  const send = useSendAnalyticsEvent();
  const sendAddShoppingCouponEvent = useStaticCallback((coupon: string, isApplied: boolean) =>
    send({ name: 'e_coupon_added', data: { coupon, coupon_status: isApplied ? 'Pass' : 'Fail' } }),
  );
  return { sendAddShoppingCouponEvent };
}

export function useShoppingCartCouponLogic() {
  const navigation = useAppNavigation();
  const promoCode = useSelector(selectShoppingCartPromoCode);
  const { sendAddShoppingCouponEvent } = useHook('useShoppingCartCouponAnalytics')();

  const form = useForm({
    initialValues: { coupon: promoCode?.code ?? '' },
    validateOnMount: true,
    onSubmit: ({ coupon }, { setSubmitting }): void => {
      apply.send(coupon);
      // Ends the form's own submitting state at once, since the request runs on after this handler
      // returns. The loading flag given to the screen comes from the request instead.
      setSubmitting(false);
    },
  });
  useHook('useFieldErrorAnalytics')({ errors: form.errors, touched: form.touched });

  const apply = useOwnRequest(applyShoppingCartCouponRequest, {
    errorGroup: 'shopping_cart',
    onSettled: tellIfAway(),
    onSuccess() {
      sendAddShoppingCouponEvent(form.values.coupon, true);
      // The flag makes the cart treat its known contents as outdated when it fetches, so it shows
      // loading rather than totals from before the coupon.
      navigation.navigate('shoppingCart', { isPromoCodeAdded: true });
    },
    onError({ text }) {
      sendAddShoppingCouponEvent(form.values.coupon, false);
      form.setFieldError('coupon', text);
    },
  });

  return {
    form,
    promoCode,
    navigation,
    loading: apply.loading,
    applyButtonDisabled: form.values.coupon.trim() === '',
    handleSubmit: useStaticCallback(() => void form.submitForm()),
    navigateToShoppingCart: () => navigation.navigate('shoppingCart'),
  };
}
