/*
 * Lists what depends on the onlineReturns flag: components, hooks and sagas, each tied to the same
 * flag list. Most hooks also get a default return value, with empty data and handlers that are
 * noop, shaped so that a screen can read its fields and call its handlers without checks. When a
 * hook gains a field that its screens rely on, the default here has to gain it too.
 */
import type { Flag } from '@framework/core/toggles/flags';
import { noop } from '@framework/core/toggles/idle';
import type { ToggleConfig } from '@framework/core/toggles/types';
import { closedBottomMenu, idleSnackbar } from '@framework/ui/hooks/idle';

/**
 * One array is shared by all entries below, so a name added here changes the condition for every
 * one of them.
 */
const flags: Flag[] = ['onlineReturns'];
/**
 * Pairs the flag list with a default: off({ returnDescription: '' }) gives { flags,
 * defaultReturnValue: { returnDescription: '' } }. The value is built once, when the module loads,
 * and not per call.
 */
const off = <Value>(defaultReturnValue: Value) => ({ flags, defaultReturnValue });

/**
 * Three screen data defaults hold this very object under onlineReturnModalData, while
 * useOnlineReturnsModalLogic spreads its fields at the top level.
 */
const onlineReturnModalData = {
  isModalOpen: false,
  modalTitle: '',
  modalDescription: '',
  modalPrimaryButtonText: '',
  openModal: noop,
  closeModal: noop,
};
/**
 * Spread into the summary and the confirmation defaults. The copies are shallow, so both share the
 * same itemsData and configData, which must not be changed in place.
 */
const noItems = {
  itemsData: [],
  configData: { refundPeriod: '0', returnPeriod: '0', refundPaymentTypes: [] },
  onSelectedItemsPress: noop,
};

/**
 * Keys have to match the registered names exactly. Entries that hold only flags, such as the sagas
 * and useOrderDetailsOnlineReturnsAnalytics, carry no default value.
 */
export const onlineReturnsFeatureToggleConfig: ToggleConfig = {
  components: {
    organisms: { OnlineReturnsModal: flags, OrderDetailsOnlineReturnsInfo: flags },
    templates: {
      ReturnItemsTemplate: flags,
      ReturnItemsSpecificationsTemplate: flags,
      ReturnItemsSummaryTemplate: flags,
      ReturnItemsConfirmationTemplate: flags,
    },
  },
  hooks: {
    useOnlineReturnsModalLogic: off({ ...onlineReturnModalData, returnExpirationHandler: noop }),
    useReturnItemsOrderData: off({ returnDescription: '', onLearnMorePress: noop }),
    useOrderDetailsOnlineReturnsAnalytics: { flags },
    useOrderDetailsOnlineReturnsInfo: off({
      returnData: {
        isReturnSectionVisible: false,
        isOnlineReturnEligible: false,
        isReturnEligible: false,
        isReturnInitiated: false,
        isReturnCancelable: true,
        isAllItemsReturned: false,
        isFirstOnlineReturn: true,
        returnExpiration: null,
        incrementId: '',
        returnDescription: '',
      },
      onlineReturnsDetailsData: [],
      returnButtonsItems: [],
      onlineReturnNotificationText: '',
      isCancelReturnModalOpened: false,
      isReturnBeingCancelled: false,
      calcelOrderReturnErrorText: null,
      isPDFLoading: false,
      labelSnackbarProps: idleSnackbar,
      closeModal: noop,
      onCancelReturnHandle: noop,
      onOpenPdfReturnLabel: noop,
    }),
    useReturnItemsScreenData: off({
      orderNo: '',
      eligibleProducts: [],
      promoEligibleProducts: [],
      ineligibleProducts: [],
      onlineReturnModalData,
      isContinueDisabled: true,
      // Nothing counts as ticked, which agrees with the empty product lists and the disabled
      // continue button around it.
      verifyIsChecked: () => false,
      onPressItem: noop,
      onPressPromoItems: noop,
      onContinuePress: noop,
    }),
    useReturnItemsSpecificationsScreenAnalytics: off({
      sendReturnItemsSpecificationsContinueEvent: noop,
    }),
    useReturnItemsSpecificationsScreenData: off({
      itemsWithoutPromo: [],
      itemsWithPromo: [],
      activeItem: null,
      quantityData: [],
      reasonsData: [],
      reasonsLoading: false,
      reasonsError: null,
      updateQuantityBottomMenuProps: closedBottomMenu,
      selectReasonBottomMenuProps: closedBottomMenu,
      snackbarProps: idleSnackbar,
      onlineReturnModalData,
      isContinueButtonDisabled: true,
      getReturnsConfig: noop,
      onDeletePress: noop,
      onChangeQuantityPress: noop,
      onSelectQuantityPress: noop,
      onChangeReasonPress: noop,
      onSelectReasonPress: noop,
      onContinuePress: noop,
    }),
    useReturnItemsSummaryScreenAnalytics: off({
      sendReturnRequestConfirmedEvent: noop,
      sendReturnRequestErrorEvent: noop,
    }),
    useReturnItemsSummaryScreenData: off({
      ...noItems,
      deliveryAddress: '',
      paymentMethod: {
        type: [],
        icons: [],
        maskedCC: undefined,
        loyaltyCard: undefined,
        referenceNumber: undefined,
      },
      refundDescription: '',
      onlineReturnModalData,
      loading: false,
      error: null,
      clearError: noop,
      onSubmitPress: noop,
    }),
    useReturnItemsConfirmationScreenData: off({
      ...noItems,
      userEmail: '',
      returnId: '',
      courierDate: '',
      onContinueShoppingPress: noop,
    }),
  },
  sagas: {
    cancelOrderReturnRequestSaga: { flags },
    fetchReturnsConfigSaga: { flags },
    sendOrderReturnRequestSaga: { flags },
  },
};
