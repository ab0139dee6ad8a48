/*
 * Prepares Tamara's instalment offer from the store. It sends no request of its own, so the config
 * and settings have to be loaded elsewhere; until then the public key is empty.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import {
  selectAppCurrency,
  selectCurrentCountryTwoCharAbbreviation,
} from '@framework/core/app/selectors';
import { selectLanguage } from '@framework/core/user/selectors';
import {
  selectIsTamaraEnabled,
  selectTamaraConfig,
  selectTamaraSettings,
} from '@framework/features/checkout/model/selectors/instalments';

import { isWithinLimits, type TamaraOffer } from '../../model/widgets';

export function useTamaraWidget(widgetType: TamaraOffer['widgetType'], amount: number) {
  const isEnabled = useSelector(selectIsTamaraEnabled);
  // The number of instalments is split off for the widget, and what remains of the settings serves
  // as the limits.
  const { instalments: numInstalments, ...limits } = useSelector(selectTamaraSettings);
  const currency = useSelector(selectAppCurrency)?.en ?? '';
  const countryCode = useSelector(selectCurrentCountryTwoCharAbbreviation) ?? '';
  const locale = useSelector(selectLanguage) ?? 'en';
  const publicKey = useSelector(selectTamaraConfig)?.public_key ?? '';

  // A minimum of 0 hides the widget whatever the amount: 100 against a minimum of 0 is not
  // offered, even if it is within the limits.
  return {
    isTamaraWidgetVisible: isEnabled && limits.minAmount > 0 && isWithinLimits(amount, limits),
    tamaraWidgetProps: useMemo(
      (): TamaraOffer => ({
        widgetType,
        amount,
        numInstalments,
        currency,
        countryCode,
        locale,
        publicKey,
      }),
      [widgetType, amount, numInstalments, currency, countryCode, locale, publicKey],
    ),
  };
}
