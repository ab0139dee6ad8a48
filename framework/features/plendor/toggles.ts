/*
 * Ties the feature's components, hooks and sagas to the flag `plendor`, and gives the results that
 * stand in for the hooks when it is off. Components list the flag alone, while each hook here also
 * carries a default. The defaults keep the shape that callers read, with empty lists, neutral data
 * and `noop` handlers, so a caller can map a list or call a handler without a check.
 */
import type { Flag } from '@framework/core/toggles/flags';
import { noop } from '@framework/core/toggles/idle';
import type { ToggleConfig } from '@framework/core/toggles/types';
import { idleSnackbar } from '@framework/ui/hooks/idle';

import { NO_PLENDOR_DETAILS } from './model/member';

/**
 * One array shared by every entry here, so a second flag added to it would apply to all of them at
 * once.
 */
const flags: Flag[] = ['plendor'];

/**
 * Pairs the shared flags with a default. The `const` type parameter keeps literal types, so
 * `false` stays `false` and does not widen to `boolean`. The value is built once, when the module
 * loads, so treat it as shared and do not mutate it.
 */
const otherwise = <const Value>(defaultReturnValue: Value) => ({ flags, defaultReturnValue });

/**
 * Neutral does not always mean false: `isPlendorDisabled` and `isMobilePhoneFieldVisible` default
 * to true, and `usePlendorPointsValue` gives null itself, not an object. When a hook gains a
 * member that callers read, add it to the default too, or they find it undefined while the flag is
 * off. `prepareUpdateMyDetailsPlendorDataSaga` is the one saga with a default, an empty object.
 */
export const plendorFeatureToggleConfig: ToggleConfig = {
  components: {
    molecules: { PlendorCompleteRegistration: flags },
    organisms: {
      AdditionalDetailsForm: flags,
      MembershipModalContent: flags,
      PlendorInformation: flags,
      SecureCheckoutPdrLoyaltySection: flags,
    },
    templates: { BenefitPopupTemplate: flags },
  },
  hooks: {
    useBirthdayBenefitPopup: otherwise({
      happyBirthdayBenefit: null,
      loading: false,
      error: null,
      errorSnackbarProps: idleSnackbar,
      openedBenefitPopup: false,
      openBenefitPopup: noop,
      closeBenefitPopup: noop,
      applyBenefitPopup: noop,
      seeBenefit: noop,
    }),
    useBirthdayBenefitPdrAnalytics: otherwise({
      sendBirthdayVoucherAddToBagEvent: noop,
      sendBirthdayVoucherUseLaterEvent: noop,
      sendBirthdayVoucherViewBagEvent: noop,
    }),
    useMembershipModalData: otherwise({
      showMemberModal: false,
      onJoinUsPress: noop,
      onAboutOurMembershipPress: noop,
      onTermsAndConditionsPress: noop,
      onPrivacyPolicyPress: noop,
      onContactUs: noop,
    }),
    useMyAccountPlendorInfo: otherwise({
      isMembershipInAcceptance: false,
      isLoyaltyParticipant: false,
      isNewMember: false,
      benefits: [],
      plendorDetails: NO_PLENDOR_DETAILS,
      myAccountDataRefreshing: false,
    }),
    useMyAccountPlendorSupportedItems: otherwise({ guestPlendorMenuItems: {}, itemsPlendor: {} }),
    useMyAccountPlendorAnalytics: otherwise({
      sendMyAccountMenuClickEvent: noop,
      sendBenefitEvent: noop,
      sendMyBenefitsMenuClickEvent: noop,
      sendBenefitTypeEvent: noop,
      sendCollaborationExpandEvent: noop,
      sendPdrExternalPartnerOfferEvents: noop,
    }),
    useMyDetailsPlendorData: otherwise({
      plendorInitialValues: {},
      isMobilePhoneFieldVisible: true,
    }),
    useMyDetailsPlendorAnalytics: otherwise({ sendSaveMyDetailsPlendorEvent: noop }),
    useRegisterPlendorData: otherwise({ plendorInitialValues: {} }),
    useRegisterPlendorAnalytics: otherwise({ sendRegisterPlendorEvent: noop }),
    useSignInPlendorAnalytics: otherwise({ sendPlendorSignInEvent: noop }),
    usePlendorPointsValue: otherwise(null),
    useShoppingCartPlendor: otherwise({
      isPlendorDisabled: true,
      promocodePlendorScreenName: '',
      plendorDiscountTitle: '',
      appliedOffersAndCoupons: [],
      appliedVouchers: [],
      isBenefitsApplied: false,
      offersAndCoupons: [],
      vouchersWOCoupons: [],
    }),
    useShoppingCartPlendorAnalytics: otherwise({
      sendDiscountSectionEvent: noop,
      sendPdrCheckoutEvent: noop,
      sendClickCartBenefitEvent: noop,
      sendApplyBenefitsEvent: noop,
    }),
    useSecureCheckoutPlendorLoyaltyInfo: otherwise({
      pdrLoyaltyInfo: null,
      isPlendorInfoExist: false,
      appliedBenefitsInfo: '',
    }),
    useOrderConfirmationPlendorData: otherwise({
      plendorData: {
        isPlendorLoyaltyProgram: false,
        earnedPlendorPoints: undefined,
        plendorVoucherDiscount: 0,
        apiIsDown: false,
      },
    }),
    useOrderConfirmationPlendorAnalytics: otherwise({
      sendPlendorViewMyOrderEvent: noop,
      sendPlendorRegisterOrderConfirmationEvent: noop,
    }),
  },
  sagas: {
    fetchBenefitsSaga: { flags },
    fetchBirthdayBenefitSaga: { flags },
    fetchPlendorPointsInfoSaga: { flags },
    getPlendorInfoSaga: { flags },
    getPlendorProgressSaga: { flags },
    prepareUpdateMyDetailsPlendorDataSaga: otherwise({}),
  },
};
