/*
 * Ties the registry names of the Ilvo components, hooks and sagas to the feature flags they depend
 * on. There are four flags, `ilvo`, `joinIlvo`, `checkoutIlvo` and `ilvoPromoOffers`, with one
 * config for each, and the four are merged into a single export. Hooks also carry a default return
 * value, which lets a caller read the same fields and call the same handlers without testing a
 * flag. The keys are plain names that have to match the registered ones, so a rename must be made
 * in both places.
 */
import { asyncNoop, noop } from '@framework/core/toggles/idle';
import { mergeConfings } from '@framework/core/toggles/mergeConfings';
import type { ToggleConfig } from '@framework/core/toggles/types';
import { closedBottomMenu, idleSnackbar } from '@framework/ui/hooks/idle';

/**
 * Shared by the two checkout hooks under different keys, `ilvoPointsBlockData` and
 * `enrollIlvoPointsBlockData`. Both defaults refer to this one object, so it must not be mutated.
 */
const noPointsBlock = {
  ilvoPointsTitle: '',
  ilvoPointsSubtitle: '',
  isIlvoRedemptionAvailable: false,
  isIlvoRedemptionEnabled: false,
};

/**
 * Spread into the defaults of both checkout hooks, so a field added here appears in both.
 */
const noStanding = {
  isProductsInTheCart: false,
  ilvoLoyaltyOstrellePoints: null,
  ilvoCartPointsData: {
    ilvo_points: 0,
    ilvo_points_to_expire: 0,
    ilvo_points_expiry_date: '',
    ilvo_on_hold_points: 0,
  },
};

/**
 * Covers the checkout and confirmation sections for redeemed points, and the sagas that apply or
 * remove points. Types differ between hooks even under one name: `ilvoEarnedPoints` is the string
 * '0' for checkout but the number 0 for order confirmation. In the `useIlvoRedemption` default,
 * `formik` is null, so a caller must check it before use, and `setPointsToRedeem` is the
 * asynchronous no-op where the other handlers are plain ones.
 */
const ilvoFeatureToggleConfig: ToggleConfig = {
  components: {
    organisms: {
      OrderConfirmationIlvoRedeemedSection: ['ilvo'],
      SecureCheckoutIlvoLoyaltySection: ['ilvo'],
    },
  },
  hooks: {
    useSecureCheckoutIlvoLoyaltyInfo: {
      flags: ['ilvo'],
      defaultReturnValue: {
        ...noStanding,
        ilvoPointsBlockData: noPointsBlock,
        redemptionInfo: null,
        ilvoEarnedPoints: '0',
        removeAppliedIlvoPoints: noop,
      },
    },
    useOrderConfirmationIlvoProgramData: {
      flags: ['ilvo'],
      defaultReturnValue: {
        ilvoProgramData: {
          isIlvoLoyaltyProgramVisible: false,
          ilvoPoints: 0,
          ilvoPointsHoldPeriod: 0,
          ilvoRedeemedPoints: 0,
          ilvoPointsPayment: 0,
          ilvoEarnedPoints: 0,
        },
      },
    },
    useIlvoRedemption: {
      flags: ['ilvo'],
      defaultReturnValue: {
        points: 0,
        ostrelleIdentifier: '',
        convertedCardPoints: '',
        convertedPoints: '',
        formik: null,
        loading: false,
        loadingApply: false,
        isConfirmDisabled: false,
        errorTexts: null,
        errorSnackBarProps: null,
        setPointsToRedeem: asyncNoop,
        onConfirmPress: noop,
        onTryAgainPress: noop,
      },
    },
  },
  sagas: {
    applyIlvoPointsSaga: { flags: ['ilvo'] },
    removeAppliedIlvoPointsSaga: { flags: ['ilvo'] },
    removeAppliedIlvoPointsSuccessFlowSaga: { flags: ['ilvo'] },
  },
};

/**
 * Covers joining and enrolment: the widget, the cart section, the join form and the sagas that
 * load points and tier data. `SignInToIlvoLabel` belongs to this flag too, although the sign-in
 * template that looks it up has no entry here. The bottom menu and snackbar defaults come from the
 * shared idle values, which keeps their shape in one place.
 */
const joinIlvoFeatureToggleConfig: ToggleConfig = {
  components: {
    atoms: { SignInToIlvoLabel: ['joinIlvo'] },
    molecules: { IlvoWidget: ['joinIlvo'], IlvoInformation: ['joinIlvo'] },
    organisms: {
      JoinIlvo: ['joinIlvo'],
      IlvoCart: ['joinIlvo'],
      OrderConfirmationIlvoEnrollSection: ['joinIlvo'],
    },
  },
  hooks: {
    useJoinIlvoData: {
      flags: ['joinIlvo'],
      defaultReturnValue: {
        countryCode: '',
        countryList: [],
        countryListBottomMenu: closedBottomMenu,
        snackbarProps: idleSnackbar,
        activeFillDetails: true,
        isUserLoggedIn: true,
        isCountryCodeEnabled: false,
        isLoading: false,
        brandName: '',
        handleSubmit: noop,
        handleFillDetailsPress: noop,
        handleCountryCodeChange: noop,
        onTermsAndConditionsPress: noop,
      },
    },
    useIlvoWidget: {
      flags: ['joinIlvo'],
      defaultReturnValue: {
        widgetType: 'notEnrolled',
        title: '',
        email: '',
        points: 0,
        tierInfo: '',
        size: 'M',
        isGuest: false,
        isNewIlvoAccount: false,
        loading: false,
        onWidgetPress: noop,
        onLearnMorePress: noop,
        loadIlvoWidgetData: noop,
      },
    },
    useIlvoEnrollData: {
      flags: ['joinIlvo'],
      defaultReturnValue: {
        title: '',
        subtitle: '',
        isEnrolled: false,
        isNewIlvoAccount: false,
        onIlvoLoyaltySectionPress: noop,
      },
    },
    useProductDetailsIlvo: {
      flags: ['joinIlvo'],
      defaultReturnValue: {
        ilvoPoints: '',
        isIlvoPointsLoading: false,
        isNewIlvoAccount: false,
        getIlvoInfo: noop,
        onPressLearnMore: noop,
      },
    },
    useShoppingCartIlvoData: {
      flags: ['joinIlvo'],
      defaultReturnValue: {
        isUserAuthorized: false,
        isNewIlvoAccount: false,
        ilvoPoints: '',
        isIlvoPointsLoading: false,
        ilvoOstrelleLinkStatus: 0,
        email: '',
        nextTierPoints: 0,
        nextTierName: '',
        onPressJoinIlvoSignIn: noop,
        onPressLinkIlvoAccount: noop,
        onPressIlvoOffers: noop,
        getEarnIlvoPointsInfo: noop,
        getIlvoWidgetInfo: noop,
        getIlvoNextTierInfo: noop,
      },
    },
  },
  sagas: {
    joinIlvoSaga: { flags: ['joinIlvo'] },
    fetchIlvoPointsInfoSaga: { flags: ['joinIlvo'] },
    fetchIlvoNextTierInfoSaga: { flags: ['joinIlvo'] },
    fetchEmailOstrelleInfoSaga: { flags: ['joinIlvo'] },
    setShowIlvoLoyaltyScreenSaga: { flags: ['joinIlvo'] },
  },
};

/**
 * Separate from `ilvo`, so that the enrolment section at checkout can be switched apart from the
 * redemption section. Its redemption info defaults to zeros, while the `ilvo` counterpart defaults
 * to null.
 */
const checkoutIlvoFeatureToggleConfig: ToggleConfig = {
  components: {
    organisms: { SecureCheckoutEnrollIlvoLoyaltySection: ['checkoutIlvo'] },
  },
  hooks: {
    useSecureCheckoutEnrollIlvoLoyaltyInfo: {
      flags: ['checkoutIlvo'],
      defaultReturnValue: {
        ...noStanding,
        enrollIlvoPointsBlockData: noPointsBlock,
        enrollIlvoRedemptionInfo: { cashback_deducted_value: 0, redeemed_points: 0 },
        isEnrollIlvoCheckoutVisible: false,
        isMyIlvoRedirectionEnabled: false,
        tierInfo: '',
        handleIlvoEnrollPress: noop,
      },
    },
  },
};

const ilvoPromoOffersFeatureToggleConfig: ToggleConfig = {
  hooks: {
    useIlvoPromoOffers: {
      flags: ['ilvoPromoOffers'],
      defaultReturnValue: { isFullyEnrolledIlvoUser: false },
    },
  },
};

/**
 * `hooks` occurs in all four configs, so a plain object spread would keep only the last one's
 * entries; the merge has to go down into the sections. No component, hook or saga name occurs in
 * two of the configs, so none competes for an entry.
 */
export const toggles = mergeConfings(
  ilvoFeatureToggleConfig,
  joinIlvoFeatureToggleConfig,
  checkoutIlvoFeatureToggleConfig,
  ilvoPromoOffersFeatureToggleConfig,
);
