/*
 * Ties hooks and sagas of the checkout to the feature flags they depend on. An entry is found by
 * the name of its hook or saga, so renaming one means renaming its key here as well. Each hook
 * also has a default result of the shape its callers read, which lets them destructure it and call
 * its functions without asking about flags. Some entries list two flags because the code behind
 * them serves two features, such as the phone check shared by two payment methods.
 */
import { noop } from '@framework/core/toggles/idle';
import type { ToggleConfig } from '@framework/core/toggles/types';

/**
 * The defaults describe a checkout in which the optional step is not needed. The payment checks
 * therefore start from `true`, as `false` would leave an order waiting for a check that `noop`
 * can't perform, while the contact check says that it is not required. Functions in a default do
 * nothing, so `verifyAndSavePaymentMethod` neither verifies nor saves there. A field added to the
 * result of one of these hooks belongs in its default too, or callers would read `undefined`.
 */
export const toggles: ToggleConfig = {
  hooks: {
    useContactInformationOtpLogic: {
      flags: ['checkoutContactInfoOtp'],
      defaultReturnValue: {
        otpVerificationIsRequired: false,
        isProved: false,
        verifyPhoneNumber: noop,
      },
    },
    useSecureCheckoutOneTapNavigation: {
      flags: ['oneTapCheckout'],
      defaultReturnValue: { navigateToNextStep: noop, oneTapCheckoutIsEnabled: false },
    },
    useSecureCheckoutDefaultShippingMethod: { flags: ['oneTapDelivery'], defaultReturnValue: null },
    useDeliveryAddressOneTapCheckoutLogic: {
      flags: ['oneTapCheckout', 'oneTapDelivery'],
      defaultReturnValue: {
        saveAddress: noop,
        oneTapDeliveryIsEnabled: false,
        isSavingAddress: false,
      },
    },
    useCheckoutOtpVerificationLogic: {
      flags: ['codOtpVerification', 'fawryOtpVerification'],
      defaultReturnValue: {
        isCheckoutPhoneNumberVerified: true,
        verifyCheckoutPhoneNumber: noop,
        verifyAndSavePaymentMethod: noop,
      },
    },
    useCODVerificationOnCheckoutLogic: {
      flags: ['codOtpVerification'],
      defaultReturnValue: { isCODPaymentMethodVerified: true, verifyCODPaymentMethod: noop },
    },
    useCODVerificationOnSaveLogic: {
      flags: ['codOtpVerification'],
      defaultReturnValue: { isCODPaymentMethodVerified: true, verifyAndSaveCODPaymentMethod: noop },
    },
    useFawryVerificationOnCheckoutLogic: {
      flags: ['fawryOtpVerification'],
      defaultReturnValue: { isFawryPaymentMethodVerified: true, verifyFawryPaymentMethod: noop },
    },
    useFawryVerificationOnSaveLogic: {
      flags: ['fawryOtpVerification'],
      defaultReturnValue: {
        isFawryPaymentMethodVerified: true,
        verifyAndSaveFawryPaymentMethod: noop,
      },
    },
    useLoyaltyProgramInfo: {
      flags: ['plendor', 'ilvo'],
      defaultReturnValue: {
        isAuthorized: false,
        isLoyaltyProgramSectionVisible: false,
        isPdrLoyaltyProgramVisible: false,
        isIlvoLoyaltyProgramVisible: false,
        currentLoyaltyProgram: null,
        appliedBenefitsInfo: '',
        pdrLoyaltyInfo: null,
        ilvoLoyaltyOstrellePoints: null,
        ilvoEarnedPoints: null,
        removeAppliedIlvoPointsLoading: false,
        isChangeLoyaltyModalOpened: false,
        loyaltyModalContent: {
          title: '',
          description: '',
          primaryButtonText: '',
          secondaryButtonText: '',
        },
        setCurrentLoyaltyProgram: noop,
        closeChangeLoyaltyModal: noop,
        switchToSelectedLoyalty: noop,
        onChangeLoyaltyModalHide: noop,
        handleIlvoLoyaltyPress: noop,
        onRemoveIlvoPointsPress: noop,
        onNavigatePointsRedemptionPress: noop,
      },
    },
  },
  sagas: {
    getCheckoutOtpSaga: { flags: ['codOtpVerification', 'fawryOtpVerification'] },
    verifyCheckoutOtpSaga: { flags: ['codOtpVerification', 'fawryOtpVerification'] },
    oneTapCheckoutPrefillSaga: { flags: ['oneTapCheckout'] },
    oneTapFillShippingMethodSaga: { flags: ['oneTapDelivery'], defaultReturnValue: null },
    oneTapFillShippingDataFromCartSaga: { flags: ['oneTapDelivery'], defaultReturnValue: null },
  },
};
