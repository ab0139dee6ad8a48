/*
 * Prepares Postpay's instalment offer in steps. Without a merchant id it requests the method's
 * config, and with one it requests the settings for an amount in range. The success of that
 * request fixes the plan, which makes the widget visible if Postpay is enabled and the currency is
 * known. The plan is dropped as soon as the amount leaves the range.
 */
import { useEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { selectAppCurrency } from '@framework/core/app/selectors';
import { PaymentMethodCode } from '@framework/core/constants/payment';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { selectLanguage } from '@framework/core/user/selectors';
import {
  fetchPaymentMethodConfigRequest,
  fetchPostpaySettingsRequest,
} from '@framework/features/checkout/model/actions';
import {
  selectPostpayEnabled,
  selectPostpayMerchantId,
  selectPostpaySettings,
} from '@framework/features/checkout/model/selectors/instalments';

import { isWithinLimits, type PostpayOffer } from '../../model/widgets';

/**
 * Compared by identity, so this one object must be used to clear the plan. An equal copy would
 * count as a confirmed plan.
 */
const NO_PLAN = { merchantId: '', numInstalments: 0 };

export function usePostpayWidget(widgetType: PostpayOffer['widgetType'], amount: number) {
  const dispatch = useDispatch();
  const merchantId = useSelector(selectPostpayMerchantId);
  const isEnabled = useSelector(selectPostpayEnabled);
  const settings = useSelector(selectPostpaySettings);
  const currency = useSelector(selectAppCurrency)?.en ?? '';
  const locale = useSelector(selectLanguage) ?? 'en';

  // The plan that Postpay has confirmed. It holds for as long as the amount stays in range.
  const [plan, setPlan] = useState(NO_PLAN);
  const isReady = plan !== NO_PLAN;
  const isInRange = Boolean(merchantId) && isWithinLimits(amount, settings);
  // Set during render, so an offer that no longer applies is not shown first. `isReady` is then
  // false, which ends the repetition.
  if (isReady && !isInRange) setPlan(NO_PLAN);

  // The response only triggers this; the numbers come from the store. With a merchant id, an
  // amount in range and 4 instalments the plan is set, while 0 instalments leave it cleared.
  useOnRequestSuccess(fetchPostpaySettingsRequest, () => {
    const { numInstalments } = settings;
    setPlan(merchantId && isInRange && numInstalments ? { merchantId, numInstalments } : NO_PLAN);
  });

  // Once a plan is confirmed, a new amount within range sends no request. Before that, each new
  // amount in range does.
  useEffect(() => {
    if (!merchantId) dispatch(fetchPaymentMethodConfigRequest(PaymentMethodCode.Postpay));
    else if (isInRange && !isReady) dispatch(fetchPostpaySettingsRequest({ amount, merchantId }));
  }, [dispatch, amount, isInRange, isReady, merchantId]);

  // The amount is passed in hundredths. Rounding is needed because 19.99 * 100 gives
  // 1998.9999999999998, which becomes 1999.
  return {
    isPostpayWidgetVisible: Boolean(currency) && isEnabled && isReady,
    postpayWidgetProps: useMemo(
      (): PostpayOffer => ({
        ...plan,
        widgetType,
        currency,
        locale,
        amount: Math.round(amount * 100),
      }),
      [plan, widgetType, currency, locale, amount],
    ),
  };
}
