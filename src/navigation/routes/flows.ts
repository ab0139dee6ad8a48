import { GIFT_TOPUP_PORTAL_HOST } from '@framework/core/constants/portals';

import { screen, stack } from './builders';
import {
  all,
  backButton,
  closeButton,
  dismiss,
  goBack,
  noBackButton,
  noHeader,
  noRightButton,
  noTopLine,
  untitled,
} from './options';

export const InitAppNavigator = stack('initApp', [
  screen('language', 'LanguageSelectionScreen', noHeader),
  screen('country', 'CountrySelectionScreen', noHeader),
  screen('permissions', 'PermissionsRequestScreen', noHeader),
]);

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

export const InstagramFeedStackNavigator = stack('instagramFeed', [
  screen('instagramFeedCategory', 'InstagramFeedCategoryScreen'),
  screen('instagramFeedCategoriesMedia', 'InstagramFeedCategoriesMediaScreen'),
  screen('instagramFeedExploringStyle', 'InstagramFeedExploringStyleScreen'),
  screen('instagramFeedReportPhoto', 'InstagramFeedReportPhotoScreen'),
  screen('instagramFeedReportPhotoSuccess', 'InstagramFeedReportPhotoSuccessScreen'),
]);
