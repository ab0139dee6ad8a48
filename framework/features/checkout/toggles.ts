import type { ToggleConfig } from '@framework/core/toggles/types';

export const toggles: ToggleConfig = {
  sagas: {
    getCheckoutOtpSaga: { flags: ['codOtpVerification', 'fawryOtpVerification'] },
    verifyCheckoutOtpSaga: { flags: ['codOtpVerification', 'fawryOtpVerification'] },
    oneTapCheckoutPrefillSaga: { flags: ['oneTapCheckout'] },
    oneTapFillShippingMethodSaga: { flags: ['oneTapDelivery'], defaultReturnValue: null },
    oneTapFillShippingDataFromCartSaga: { flags: ['oneTapDelivery'], defaultReturnValue: null },
  },
};
