/*
 * Holds the event names of five smaller features, one set for each. eventClasses builds a
 * predicate from each set, and events.ts draws the permitted names from whatever this module
 * exports. A further exported set therefore widens EventName at once, but belongs to no class
 * until eventClasses gets a predicate for it.
 */
import { nameSet } from './nameSet';

export const customerFacingErrorEventNames = nameSet([
  'e_issuetracker',
  'e_error_outofstock_pdp',
  'e_error_outofstock_cart',
  'e_error_outofstock_partial',
  'e_error_purchaselimit',
  'e_error_carterror',
  'e_error_transactiondeclined',
  'e_error_checkouterror',
  'e_error_404',
  'e_error_pdp_cartbuttondisabled',
  'e_error_pdp_addtocartfailed',
  'e_error_login_fail',
  'e_warning_fieldnameisrequired',
]);

/**
 * The class depends on the listing and not on how a name begins: e_warning names occur here and
 * among the customer-facing errors.
 */
export const onlineReturnsEventNames = nameSet([
  'e_returns_itemspecifications_continue',
  'e_returns_returnrequest_confirmed',
  'e_warning_failedreturncreation',
  'e_returns_orderdetails_cancelreturn',
  'e_warning_failedreturncancellation',
]);

/**
 * These names have no e_ in front, and 'screen_view' is a different event from 'log_screen_view',
 * which isScreenTrackingEvent recognises.
 */
export const staticPagesEventNames = nameSet([
  'screen_view',
  'custom_screen_view',
  'change_country',
  'contact_executed',
  'contact_copy',
  'accept_tc',
  'user_error',
]);

export const notificationInboxEventNames = nameSet([
  'e_notification_bell_tap',
  'e_notification_signin',
  'e_notification_register',
  'e_notification_enable',
  'e_notification_list_select',
  'e_notification_apply_promo',
  'e_notification_copy_promo',
  'e_notification_promo_applied_success',
  'e_notification_promo_applied_failed',
]);

export const productReviewEventNames = nameSet([
  'e_pdp_reviews',
  'e_reviewslist_readmore',
  'e_reviewslist_readless',
  'e_reviewslist_helpful_yes',
  'e_reviewslist_helpful_no',
  'e_writereview_rating',
  'e_writereview_skip',
  'e_writereview_close',
  'e_writereview_submit',
  'e_writereview_submitted',
  'e_myaccount_reviews',
  'e_reviewslist_sort',
  'e_reviewslist_report',
  'e_reviewslist_report_submit',
  'e_writereview',
  'e_writereview_notsubmitted',
]);
