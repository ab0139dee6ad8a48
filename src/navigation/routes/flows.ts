/*
 * Defines the nested stacks that each carry one flow: first run, sign-in, reviews, e-gifts, the
 * Instagram feed and the shop pages that open above the tabs. `stack` turns each list into a
 * single route, and the flow opens on the first entry unless a caller names another screen. The
 * root and the tabs place these route objects in their own lists, so a change here shows wherever
 * the flow is used.
 */
import { GIFT_TOPUP_PORTAL_HOST } from '@framework/core/constants/portals';

import { brandScreen, screen, stack } from './builders';
import {
  all,
  backButton,
  bare,
  closeButton,
  dismiss,
  goBack,
  noAnimation,
  noBackButton,
  noHeader,
  noRightButton,
  noTopLine,
  secondBackground,
  untitled,
} from './options';

/**
 * While the customer is not onboarded the root lists this stack first, so `language` is the first
 * page she sees.
 */
export const InitAppNavigator = stack('initApp', [
  screen('language', 'LanguageSelectionScreen', noHeader),
  screen('country', 'CountrySelectionScreen', noHeader),
  screen('permissions', 'PermissionsRequestScreen', noHeader),
]);

/**
 * Going back from the first screen of a nested stack passes to the parent, so the cross on
 * `signIn` closes the whole flow. `signInWithEmail` keeps its arrow even when it is opened as the
 * first screen.
 */
export const SignInNavigator = stack('startSignIn', [
  screen('signIn', 'SignInScreen', all(closeButton(goBack), noTopLine)),
  screen('emailVerification', 'EmailVerificationScreen'),
  screen('signInWithEmail', 'SignInWithEmailScreen', backButton),
  screen('register', 'RegisterScreen'),
  screen('forgotPassword', 'ForgotPasswordScreen'),
]);

export const SubmitReviewStackNavigator = stack('submitReview', [
  screen('reviewGeneralRating', 'ReviewGeneralRatingScreen'),
  screen('secondaryRating', 'ReviewSecondaryRatingScreen'),
  screen('questionnaire', 'ReviewQuestionnaireScreen'),
  screen('writingReviewSummary', 'WritingReviewSummaryScreen'),
  screen('photoAddition', 'ReviewPhotoAdditionScreen'),
  screen('reviewSubmission', 'ReviewFinalizationScreen', all(noBackButton, untitled)),
  screen('reviewSubmissionFailure', 'ReviewSubmissionFailureScreen', untitled),
  screen('reviewListSubmissionSuccess', 'ReviewListSubmissionSuccessScreen', untitled),
]);

/**
 * The cross on `eGiftBalance` uses `dismiss`, because a plain `goBack` there would only return to
 * the step before it.
 */
export const EGiftStackNavigator = stack(
  'eGift',
  [
    screen('eGiftAdd', 'EGiftAddScreen'),
    screen('eGiftVerify', 'EGiftBalanceOtpScreen'),
    screen('eGiftAmount', 'EGiftSpendingAmountScreen', backButton),
    screen('eGiftAmountOTP', 'EGiftSpendingAmountOtpScreen'),
    screen(
      'eGiftRedeemedAmount',
      'EGiftUpdateRedeemedAmountScreen',
      all(backButton, noRightButton),
    ),
    screen('eGiftBalance', 'EGiftBalanceScreen', closeButton(dismiss)),
  ],
  GIFT_TOPUP_PORTAL_HOST,
);

/**
 * Must stay above `ShopPagesNavigator`, which reads this constant while the module loads.
 */
export const InstagramFeedStackNavigator = stack('instagramFeed', [
  screen('instagramFeedCategory', 'InstagramFeedCategoryScreen'),
  screen('instagramFeedCategoriesMedia', 'InstagramFeedCategoriesMediaScreen'),
  screen('instagramFeedExploringStyle', 'InstagramFeedExploringStyleScreen'),
  screen('instagramFeedReportPhoto', 'InstagramFeedReportPhotoScreen'),
  screen('instagramFeedReportPhotoSuccess', 'InstagramFeedReportPhotoSuccessScreen'),
]);

/** The tabs' shop pages once more, for screens that cover the tabs: Back then leads to that screen. */
export const ShopPagesNavigator = stack('shopPages', [
  brandScreen('productDetail', 'ProductDetailScreen', bare),
  screen('productList', 'ProductListScreen'),
  screen('noStackAnimationProductList', 'ProductListScreen', noAnimation),
  screen('productSubcategories', 'ProductSubcategoriesScreen', secondBackground),
  screen('productSearch', 'ProductSearchScreen'),
  screen('magazineDetails', 'MagazineDetailsScreen'),
  screen('magazineList', 'MagazineListScreen'),
  screen('SliderCtaList', 'SliderCtaListScreen'),
  InstagramFeedStackNavigator,
  screen('deeplinkErrorScreen', 'DeeplinkErrorScreen'),
]);
