/*
 * Prepares Tabby's instalment offer for a price and requests the method's config if the store has
 * none. Visibility depends on availability and on the price limits, but the props are built either
 * way, so a caller may use them and ignore the flag.
 */
import { useEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { selectAppCurrency } from '@framework/core/app/selectors';
import { PaymentMethodCode } from '@framework/core/constants/payment';
import { selectLanguage } from '@framework/core/user/selectors';
import { fetchPaymentMethodConfigRequest } from '@framework/features/checkout/model/actions';
import {
  selectIsTabbyAvailable,
  selectTabbyConfig,
  selectTabbySettings,
} from '@framework/features/checkout/model/selectors/instalments';

import { isWithinLimits, type TabbyOffer } from '../../model/widgets';

export function useTabbyWidget(widgetType: TabbyOffer['widgetType'], price = 0) {
  const dispatch = useDispatch();
  const hasConfig = Boolean(useSelector(selectTabbyConfig));
  const isAvailable = useSelector(selectIsTabbyAvailable);
  const limits = useSelector(selectTabbySettings);
  const currency = useSelector(selectAppCurrency)?.en ?? 'SAR';
  const lang = useSelector(selectLanguage) ?? 'en';

  // Once the config is in the store, `hasConfig` turns true and nothing more is requested.
  useEffect(() => {
    if (!hasConfig) dispatch(fetchPaymentMethodConfigRequest(PaymentMethodCode.Tabby));
  }, [dispatch, hasConfig]);

  // The price is passed as plain text without padding, so 250.50 becomes `250.5`. A missing price
  // counts as 0.
  return {
    isTabbyWidgetVisible: isAvailable && isWithinLimits(price, limits),
    tabbyWidgetProps: useMemo(
      (): TabbyOffer => ({ widgetType, currency, lang, price: String(price) }),
      [widgetType, currency, lang, price],
    ),
  };
}
