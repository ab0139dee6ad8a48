/*
 * Ties a template, two sagas and a set of hooks to the one flag linkingEGiftCard. Most hooks also
 * carry a fixed value with inert callbacks, idle loading states and empty data, so that code
 * reading their result finds the keys it expects.
 */
import type { Flag } from '@framework/core/toggles/flags';
import { noop } from '@framework/core/toggles/idle';
import type { ToggleConfig } from '@framework/core/toggles/types';
import { idleSnackbar } from '@framework/ui/hooks/idle';

/**
 * One array is shared by reference between the entries below, so a flag added here applies to the
 * template, the sagas and the hooks alike.
 */
const flags: Flag[] = ['linkingEGiftCard'];
/**
 * The value is built once, when the module loads, so it can hold constants only and nothing that
 * depends on a render.
 */
const whileOff = <Value>(defaultReturnValue: Value) => ({ flags, defaultReturnValue });

/**
 * Keys have to match the registered names, such as useEGiftCardUnlinkLogic in views.ts. The
 * template takes the bare array, while sagas and hooks take an object.
 */
export const linkingEGiftCardFeatureToggleConfig: ToggleConfig = {
  components: { templates: { LinkedEGiftCardDetailsTemplate: flags } },
  sagas: { eGiftLinkToAccountSaga: { flags }, eGiftSendLinkedCardOTPSaga: { flags } },
  hooks: {
    useMyEGiftCardScreenHeader: { flags },
    useCheckoutEGiftLinkingLogic: whileOff({ isLinkingToggleEnabled: false }),
    useEGiftAddToAccountLogic: whileOff({
      onSubmitLinkedCar: noop,
      isEGiftLinkToAccountLoading: false,
    }),
    useEGiftBalanceOtpLinkingLogic: whileOff({
      onSubmitLinkedCardOTP: noop,
      sendLinkedCardOTP: noop,
      sendLinkedCardOTPLoading: false,
      isLinkingProcess: false,
    }),
    useEGiftBalanceOtpLinkingAnalytics: whileOff({
      sendEGiftVerifyAndLinkEvent: noop,
      sendEGiftVerificationSuccessEvent: noop,
      sendEGiftVerificationFailedEvent: noop,
    }),
    useEmptyEGiftCardLogic: whileOff({
      onLinkEGiftCardPress: noop,
      onCheckBalanceAndTopUpPress: noop,
    }),
    useLinkedEGiftCardDetailsLogic: whileOff({
      linkedEGiftCard: null,
      currency: '',
      loading: false,
      errorTexts: null,
      onTryAgainPress: noop,
      onTopUpPress: noop,
      onCheckBalanceActionPress: noop,
      onMoreInformationActionPress: noop,
    }),
    useEGiftCardUnlinkLogic: whileOff({
      isVisible: false,
      isUnlinkingInProgress: false,
      onClosePress: noop,
      onUnlinkPress: noop,
      onUnlinkCardActionPress: noop,
    }),
    useLinkedEGiftCardDetailsAnalytics: whileOff({
      sendEGiftLinkCardEvent: noop,
      sendEGiftCheckBalanceAndTopUpEvent: noop,
      sendEGiftTopUpEvent: noop,
    }),
    useProductCategoriesEGiftLinkingLogic: whileOff({
      onLinkToAccountPress: noop,
      isLinkedEGiftCardLoading: false,
      snackBarProps: idleSnackbar,
    }),
  },
};
