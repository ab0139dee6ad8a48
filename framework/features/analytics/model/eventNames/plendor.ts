/*
 * Lists the e_pdr_ event names in groups by page or step and joins them into plendorEventNames,
 * the one set that is exported. A name added to a group reaches isPlendorEvent and EventName
 * through that join. A new group must be spread there too, or its names stay out of both.
 */
import { nameSet } from './nameSet';

const plendorPDPEventNames = nameSet(['e_pdr_pdp_readmore']);

const plendorOTPEventNames = nameSet([
  'e_pdr_mydetails_sendotp',
  'e_pdr_mydetails_otpverified',
  'e_pdr_mydetails_otpfailed',
  'e_pdr_mydetails_otpnotreceived',
]);

const plendorRegisterEventNames = nameSet([
  'e_pdr_register_email',
  'e_pdr_register_social',
  'e_pdr_createaccount_register',
  'e_pdr_mydetails_save',
]);

/**
 * The grouping has no effect after the join, so 'e_pdr_mybenefits_menubutton' can stand here while
 * other mybenefits names are in the next group.
 */
const plendorMyAccountEventNames = nameSet([
  'e_pdr_myaccount_viewmembership',
  'e_pdr_myaccount_viewall',
  'e_pdr_myaccount_aboutmembership',
  'e_pdr_myaccount_mybenefits',
  'e_pdr_myaccount_mypoints',
  'e_pdr_myaccount_register',
  'e_pdr_mybenefits_menubutton',
  'e_pdr_mypoints_howtocollectpoints',
]);

/**
 * Names are matched with their case, so 'viewQRcode' must be sent with exactly these capitals.
 */
const plendorMyBenefitsEventNames = nameSet([
  'e_pdr_mybenefits_voucher',
  'e_pdr_mybenefits_memberoffer',
  'e_pdr_mybenefits_addtobag',
  'e_pdr_mybenefits_viewQRcode',
  'e_pdr_homepage_addtobag',
  'e_pdr_homepage_uselater',
  'e_pdr_homepage_viewbag',
]);

const plendorCheckoutEventNames = nameSet([
  'e_pdr_cart_discountcode',
  'e_pdr_cart_checkout',
  'e_pdr_discounts_voucher',
  'e_pdr_discounts_memberoffer',
  'e_pdr_discount_add',
  'e_pdr_discount_apply',
  'e_pdr_checkout_switchilvo',
  'e_pdr_checkout_keeppdr',
  'e_pdr_checkout_ilvoerror',
  'e_pdr_orderconfirmation_viewmyorder',
  'e_pdr_orderconfirmation_register',
]);

const plendorBenefitTypeEventNames = nameSet([
  'e_pdr_infotype_expand',
  'e_pdr_infotype_learnmore',
  'e_pdr_infotype_memberoffer',
  'e_pdr_competition_enternow',
]);

/**
 * 'e_pdr_competition_enternow' is also in the group above; taking it out of one group alone leaves
 * it in the joined set.
 */
const plendorExternalPartnerBenefitsEvents = nameSet([
  'e_pdr_collaboration_redeemnow',
  'e_pdr_collaboration_shopnow',
  'e_pdr_collaboration_booknow',
  'e_pdr_competition_enternow',
]);

const plendorExpandBenefitsEventNames = nameSet([
  'e_pdr_collaboration_expand',
  'e_pdr_competition_expand',
]);

export const plendorEventNames = nameSet([
  ...plendorPDPEventNames,
  ...plendorOTPEventNames,
  ...plendorRegisterEventNames,
  ...plendorMyAccountEventNames,
  ...plendorMyBenefitsEventNames,
  ...plendorCheckoutEventNames,
  ...plendorBenefitTypeEventNames,
  ...plendorExternalPartnerBenefitsEvents,
  ...plendorExpandBenefitsEventNames,
]);
