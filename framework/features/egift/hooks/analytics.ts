/*
 * Gives the gift card pages ready-made functions that send their analytics events. useSenders
 * makes two kinds: plain events with nothing but a name, and field events that also tell which
 * field was entered. The exported hooks bind these to the events of one page or step, and callers
 * such as useEGiftAmountLogic get them with useHook.
 */
import { getTranslationForEnglish } from '@framework/features/analytics/model/englishNames';
import type { PlainEventName } from '@framework/features/analytics/model/events';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';

/**
 * The functions are made anew on every render, so they don't suit the dependencies of an effect.
 */
function useSenders() {
  const send = useSendAnalyticsEvent();
  return {
    event: (name: PlainEventName) => () => send({ name }),
    // The label's English text names the field whatever the app's language, and the field passed
    // by the caller steps in when that text is missing.
    fieldEvent: (name: PlainEventName, labelKey: string) => (field: string) =>
      send({ name, data: { field_name: getTranslationForEnglish(labelKey) ?? field } }),
  };
}

export function useAddEGiftCardAnalytics() {
  const { event, fieldEvent } = useSenders();
  return {
    sendAddEGiftCardFieldEntryPrecontinueEvent: fieldEvent(
      'e_c_addegiftcard_field_entry_precontinue',
      'eGift.cardNumberInputLabel',
    ),
    sendAddEGiftCardContinueEvent: event('e_c_addegiftcard_continue'),
  };
}

export function useEGiftCardBalanceOtpAnalytics() {
  const { event, fieldEvent } = useSenders();
  return {
    sendVerifyEGiftCardFieldEntryPreverifyEvent: fieldEvent(
      'e_c_verifyegiftcard_field_entry',
      'eGift.otpInputLabel',
    ),
    sendVerifyEGiftCardVerifyEvent: event('e_c_verifyegiftcard_verify'),
    sendVerifyEGiftCardVerificationSuccessEvent: event('e_c_verifyegiftcard_verificationsuccess'),
  };
}

export function useEGiftBalanceOtpLinkingAnalytics() {
  const { event } = useSenders();
  return {
    sendEGiftVerifyAndLinkEvent: event('e_egift_verifyandlink'),
    sendEGiftVerificationSuccessEvent: event('e_egift_verificationsuccess'),
    sendEGiftVerificationFailedEvent: event('e_egift_verificationfailed'),
  };
}

/**
 * The entry event takes the field as an argument, so it can be given to the amount field's focus
 * handler as it is, while the other two take none.
 */
export function useEGiftCardAnalytics() {
  const { event, fieldEvent } = useSenders();
  return {
    sendSpecifyAmountFieldEntryPreconfirmEvent: fieldEvent(
      'e_c_specifyamount_field_entry_preconfirm',
      'eGift.amountTitle',
    ),
    sendSpecifyAmountConfirmEvent: event('e_c_specifyamount_confirm'),
    sendSpecifyAmountUseAnotherCardEvent: event('e_c_specifyamount_useanothercard'),
  };
}

export function useGiftCardDetailsAnalytics() {
  return { sendEGiftPDPCheckoutEvent: useSenders().event('e_c_egiftpdp_checkoutbutton') };
}

export function useLinkedEGiftCardDetailsAnalytics() {
  const { event } = useSenders();
  return {
    sendEGiftLinkCardEvent: event('e_egift_linkcard'),
    sendEGiftCheckBalanceAndTopUpEvent: event('e_egift_checkbalanceandtopup'),
    sendEGiftTopUpEvent: event('e_egift_topup'),
  };
}

/**
 * A banner click carries its deeplink, which neither kind of sender in useSenders can pass.
 */
export function useEGiftCategoryAnalytics() {
  const send = useSendAnalyticsEvent();
  return {
    sendBannerClickEvent: (deeplink: string) =>
      send({ name: 'DY Banner Click Event', data: { deeplink } }),
  };
}
