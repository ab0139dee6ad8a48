/*
 * Lets the shopper pay with her points: it loads the redemption ratio, suggests a number of
 * points, checks the number in the field against her balance and sends the payment. The ratio
 * gates the rest: until it is above zero, the points in the field have no shown worth and
 * confirming is disabled. A payment that succeeds closes the screen, while one that fails is
 * explained in the snackbar.
 */
import type { FormikProps } from 'formik';
import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useUpdateEffect } from '@framework/core/hooks/useUpdateEffect';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectUserCurrency, selectUserCurrencyEn } from '@framework/core/user/selectors';
import { extractNumberFromString } from '@framework/core/utils/numbers';
import { selectTotalConvertedToPoints } from '@framework/features/checkout/model/selectors/loyalty';
import { useLocale } from '@framework/services/hooks';
import { useForm } from '@framework/ui/forms/useForm';
import { usePriceFormatter } from '@framework/ui/hooks/usePriceString';
import { useSnackbar, type SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { tellFailure } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

import { applyIlvoPointsRequest, fetchRedemptionRatioRequest } from '../model/actions';
import { prepareRedeemValidationSchema } from '../model/forms';
import { PointsRefusal, prepareConvertedPoints } from '../model/points';
import { selectIlvoRedemptionData } from '../model/selectors';

export interface IlvoRedemption {
  points: number;
  ostrelleIdentifier: string;
  /** The worth of the balance, and of the points in the field. */
  convertedCardPoints: string;
  /**
   * Empty until the ratio is known.
   */
  convertedPoints: string;
  formik: FormikProps<{ pointsToRedeem: string }> | null;
  /**
   * True only for the first load of the ratio; a payment under way shows in loadingApply instead.
   */
  loading: boolean;
  loadingApply: boolean;
  isConfirmDisabled: boolean;
  /**
   * Concerns the ratio alone, and is null once there is one. A failed payment goes to the
   * snackbar.
   */
  errorTexts: ErrorTexts | null;
  errorSnackBarProps: SnackbarController | null;
  /**
   * Keeps the digits before the first dot: '1,234.56' becomes '1234', and '.5' becomes an empty
   * field.
   */
  setPointsToRedeem: (text: string) => unknown;
  onConfirmPress: () => unknown;
  onTryAgainPress: () => void;
}

function usePointsPayment(format: (price: string) => string) {
  const { t } = useLocale();
  const navigation = useAppNavigation();
  const snackbarProps = useSnackbar();

  // Only a PointsRefusal with a message is treated specially. If a number can be read from that
  // message, it is formatted as a price inside a translated sentence; if not, the message is shown
  // as it came. Other errors keep their general text.
  function describe({ originalError: error, text }: ErrorTexts) {
    if (!(error instanceof PointsRefusal) || !error.message) return text;
    const amount = extractNumberFromString(error.message);
    return amount
      ? t('secureCheckout.pointsRedemption.amountForPurchase', { amount: format(amount) })
      : error.message;
  }

  const request = useOwnRequest(applyIlvoPointsRequest, {
    errorGroup: 'secureCheckout.ilvoPoints',
    onSuccess: () => navigation.goBack(),
    onSettled: tellFailure(snackbarProps, (error) => failure(describe(error))),
  });
  return { ...request, snackbarProps };
}

export function useIlvoRedemption(): IlvoRedemption {
  const { t } = useLocale();
  const dispatch = useDispatch();
  const { points, redemptionRatio, ostrelleIdentifier, ...balance } =
    useSelector(selectIlvoRedemptionData);
  const mostPoints = useSelector(selectTotalConvertedToPoints);
  const currency = useSelector(selectUserCurrency);
  const currencyCode = useSelector(selectUserCurrencyEn);
  // Zero stands for a ratio that is not there yet. The submit divides by it, and 100 / 0 would
  // send Infinity as the money value, so isConfirmDisabled has to include this check.
  const hasRatio = redemptionRatio > 0;
  const formatPrice = usePriceFormatter();
  const format = (price: string | number | null) => formatPrice({ price, currency });
  const convertedCardPoints = format(balance.convertedCardPoints);
  const payment = usePointsPayment(format);

  // Serves both the first load and the retry button. Its identity must stay the same between
  // renders, or the layout effect below would ask for the ratio again and again.
  const loadRatio = useStaticCallback(() => void dispatch(fetchRedemptionRatioRequest()));
  useLayoutEffect(loadRatio, [loadRatio]);
  const { loading: isLoadingRatio } = useRequestLoading(fetchRedemptionRatioRequest);
  const { errorTexts } = useOnRequestError(fetchRedemptionRatioRequest, '');

  // Validation on mount with the field already touched lets a suggestion above her balance show
  // its error at once, before she types anything.
  const formik = useForm({
    initialValues: { pointsToRedeem: mostPoints },
    initialTouched: { pointsToRedeem: true },
    validateOnMount: true,
    closesUnasked: true,
    validationSchema: prepareRedeemValidationSchema(
      points,
      t('validation.redeemAmountExceeds', { points, convertedCardPoints, count: points }),
    ),
    onSubmit({ pointsToRedeem }) {
      // Caps the payment at what the order can take. With mostPoints at 500, a typed 800 that
      // passes validation is sent as 500, and at a ratio of 10 the money value is 500 / 10 = 50.
      const redeemPoints = Math.min(Number(pointsToRedeem), Number(mostPoints));
      payment.send({
        redeemPoints,
        identifierNo: ostrelleIdentifier,
        convertedMoneyValue: redeemPoints / redemptionRatio,
        currency: currencyCode,
      });
    },
  });
  // The suggested number of points depends on the ratio, which may arrive after the form is drawn.
  useUpdateEffect(() => void formik.setFieldValue('pointsToRedeem', mostPoints), [hasRatio]);

  return {
    formik,
    points,
    ostrelleIdentifier,
    convertedCardPoints,
    convertedPoints: hasRatio
      ? format(prepareConvertedPoints(redemptionRatio, Number(formik.values.pointsToRedeem)))
      : '',
    loading: isLoadingRatio && !hasRatio,
    errorTexts: hasRatio ? null : errorTexts,
    loadingApply: payment.loading,
    isConfirmDisabled: !formik.isValid || !hasRatio,
    errorSnackBarProps: payment.snackbarProps,
    // Cuts the decimals off the suggested number: joined to its whole part, they would make it far larger.
    setPointsToRedeem: (text) =>
      formik.setFieldValue('pointsToRedeem', text.replace(/\..*|\D/g, '')),
    onConfirmPress: formik.submitForm,
    onTryAgainPress: loadRatio,
  };
}
