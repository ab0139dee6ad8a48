/*
 * Loads the settings of the payment providers into the store. initializePaymentsSaga asks for the
 * configs of three methods; fetchPaymentMethodConfigSaga stores a config and, if it names a
 * merchant, asks for the Postpay or Tamara settings, which need that merchant's ID. The steps are
 * linked by dispatched actions, so a failure in the later step does not undo the config already
 * stored.
 */
import { call, put, select } from 'typed-redux-saga';

import { selectAppCurrency } from '@framework/core/app/selectors';
import { PaymentMethodCode } from '@framework/core/constants/payment';
import type { RootState } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { selectCountryTwoLetterAbbreviation } from '@framework/core/user/selectors';
import {
  fetchPaymentMethodConfigFailure,
  fetchPaymentMethodConfigRequest,
  fetchPaymentMethodConfigSuccess,
  fetchPostpaySettingsFailure,
  fetchPostpaySettingsRequest,
  fetchPostpaySettingsSuccess,
  fetchTamaraSettingsFailure,
  fetchTamaraSettingsRequest,
  fetchTamaraSettingsSuccess,
} from '@framework/features/checkout/model/actions';
import {
  injectNetworkService,
  injectPostpayService,
  injectTamaraService,
} from '@framework/services/inject';

/**
 * Used for both providers; without an app currency it falls back to 'AED'.
 */
const selectProviderCurrency = (state: RootState) => selectAppCurrency(state)?.en ?? 'AED';

/**
 * Dispatches three requests without waiting for their results, so one slow or failed method does
 * not hold up the others.
 */
export function* initializePaymentsSaga(): Saga {
  for (const code of [PaymentMethodCode.Tabby, PaymentMethodCode.Postpay, PaymentMethodCode.Tamara])
    yield* put(fetchPaymentMethodConfigRequest(code));
}

/**
 * Ends normally on failure too, since errors become an action. A saga that calls it directly, as
 * tokenizeCreditCardSaga does, gets control back either way.
 */
export function* fetchPaymentMethodConfigSaga({
  payload: code,
}: ReturnType<typeof fetchPaymentMethodConfigRequest>): Saga {
  try {
    const config = yield* call(injectNetworkService().getPaymentMethodConfig, code);
    // Keyed by the method's code, so the reducer can tell which method the config belongs to. It
    // goes out before the settings requests that build on it.
    yield* put(fetchPaymentMethodConfigSuccess({ [code]: config }));
    // Without an ID no settings are requested. Tabby and card configs stop here even with one.
    const merchantId = config.merchant_id;
    if (merchantId && code === PaymentMethodCode.Postpay)
      yield* put(fetchPostpaySettingsRequest({ merchantId }));
    if (merchantId && code === PaymentMethodCode.Tamara)
      yield* put(fetchTamaraSettingsRequest({ merchantId }));
  } catch (error) {
    yield* put(fetchPaymentMethodConfigFailure(error));
  }
}

/**
 * The request from fetchPaymentMethodConfigSaga has no amount, so 0 is sent then.
 */
export function* fetchPostpaySettingsSaga({
  payload: { merchantId, amount = 0 },
}: ReturnType<typeof fetchPostpaySettingsRequest>): Saga {
  try {
    const currency = yield* select(selectProviderCurrency);
    // The amount goes out in hundredths as a whole number. Rounding matters because 19.99 * 100 is
    // 1998.9999999999998 in floating point, which becomes 1999.
    const settings = yield* call(injectPostpayService().getLimitsAndNumInstalments, {
      merchantId,
      currency,
      amount: Math.round(amount * 100),
    });
    yield* put(fetchPostpaySettingsSuccess(settings));
  } catch (error) {
    yield* put(fetchPostpaySettingsFailure(error));
  }
}

export function* fetchTamaraSettingsSaga({
  payload: { merchantId },
}: ReturnType<typeof fetchTamaraSettingsRequest>): Saga {
  try {
    // Takes the first entry of the answer and ignores the others. The two selects inside the
    // argument run before the call itself starts.
    const [settings] = yield* call(injectTamaraService().getTamaraSettings, {
      merchantId,
      country: yield* select(selectCountryTwoLetterAbbreviation),
      currency: yield* select(selectProviderCurrency),
    });
    // An empty list leaves `settings` undefined. Throwing sends that case through the catch below,
    // so it ends as a failure action like a failed request.
    if (!settings) throw new Error('Tamara offers no payment type');
    yield* put(fetchTamaraSettingsSuccess(settings));
  } catch (error) {
    yield* put(fetchTamaraSettingsFailure(error));
  }
}
