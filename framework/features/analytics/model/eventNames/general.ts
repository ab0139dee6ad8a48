/*
 * Gathers the names of the general event class. The smaller sets, among them the super categories
 * from another module, are spread into generalEventNames, which is what the predicate and the
 * event types use. Names with a variable ending cannot be listed and are covered by the prefix at
 * the end.
 */
import { superCategoryEventNames } from '../superCategories';
import { nameSet } from './nameSet';

// The misspelt names are the ones that the reports know.
const myFitEventNames = nameSet([
  'e_myfit_shopbystyle',
  'e_myfit_shopmysize',
  'e_myfit_editsize',
  'e_myfit_saveeditedsize',
  'e_myfit_deletesize',
  'e_myfit_editstyle',
  'e_myfit_saveeditedstyle',
  'e_myfit_deletestyle',
  'e_myfit_deleteselectedsize',
  'e_myfit_deleteselectedstyle',
  'e_myfit_findmysize',
  'e_myfit_iknowmysize',
  'e_myfit_findmystyle',
  'e_myfit_sizeguide',
  'e_myfit_save',
  'e_myfit_addstyle',
  'e_screen_view_my_fit',
  'e_myfit_tap_homefitting_next',
  'e_myfit_tap_measuresize_next',
  'e_myfit_shopnearestsize',
  'e_myfit_choose_colour',
  'e_myfit_getmystyle',
  'e_myfit_shopmystyle',
  'e_myfit_tap_howtoevaluatemybra',
  'e_myfit_tap_evaluatebraszie',
  'e_myfit_tap_evaluatemybra',
  'e_myfit_tap_selecttug',
  'e_myfit_tap_selecthooks',
  'e_myfit_tap_selectstraps',
  'e_myfit_tap_selectcupfit',
]);

/**
 * None of these begins with 'e_myfit_shop_', so the dynamic prefix does not cover them and each
 * has to be listed.
 */
const myStyleEventNames = nameSet([
  'e_myfit_choose_lining',
  'e_myfit_choose_lininng_not_sure',
  'e_myfit_choose_bratype',
]);

/**
 * Spreading a set keeps its literal names in the type, so EventName knows them too. A name given
 * twice is kept once, as with 'e_screen_view_my_fit', which is both a tab view and part of
 * myFitEventNames.
 */
export const generalEventNames = nameSet([
  'sign_up',
  'login',
  'e_onboarding_apple_custom_continue',
  'e_onboarding_apple_custom_view',
  'e_onboarding_apple_opt_in',
  'e_onboarding_apple_opt_out',
  'e_country_selected',
  'e_language_selected',
  'e_remove_from_wishlist',
  'e_coupon_added',
  'e_filter',
  'e_sort',
  'e_newsletter_signup',
  'e_searchbyimage',
  // Tab screen views
  'e_screen_view_home',
  'e_screen_view_my_account',
  'e_screen_view_bag',
  'e_screen_view_wishlist',
  'e_screen_view_more',
  'e_screen_view_search',
  'e_screen_view_my_fit',
  // Search
  'search',
  'e_view_search_results',
  'e_null_search_results',
  // Product details
  'e_pdp_colourselect',
  'e_pdp_sizeselect',
  'e_pdp_share',
  'e_pdp_tap_findstore',
  'e_pdp_tap_productdetails',
  'e_pdp_tap_reviews',
  'e_pdp_tap_deliveryinfo',
  'e_pdp_tap_returns_refunds',
  // Bag
  'e_cart_colourselect',
  'e_cart_sizeselect',
  'e_cart_quantityselect',
  ...superCategoryEventNames,
  ...myFitEventNames,
  ...myStyleEventNames,
  // Purchase for ad platforms
  'snap_purchase',
]);

/**
 * Written without the closing underscore, because eventClass, EventName and
 * prepareDynamicEventName each add it. The const assertion keeps the literal text that
 * DynamicEventPrefix is made of.
 */
export const dynamicMyFitEventPrefixes = ['e_myfit_shop'] as const;
