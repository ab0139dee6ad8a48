/*
 * Supplies the English wording for a shopper's own reviews and for reading, reporting and writing
 * product reviews. Plain strings are grouped by the part of the screen they serve, and the
 * submission group runs from the ratings through summary, body, photos and nickname to the outcome
 * messages. Three counts, of reviews, of stars and of reviews behind a summary, are made by
 * counted and spread into their groups. Failures that belong to images lie apart under errors,
 * nested first by a status and then by an error code.
 */
import { counted } from '../counted';
import { plural } from './nouns';

/**
 * The counted phrases end in their noun, as in 'Based on {{count}} customer review', so plural can
 * take the whole text and no sentence function is passed. Labels such as 'Yes ({{ratingsCount}})'
 * keep the number in brackets and read the same for 1 or 20, so they stay plain strings. The key
 * '-2' is quoted because a negative number cannot stand bare as a property name. The 10 MB
 * sentence appears under both ERROR_FORM_IMAGE_TOO_LARGE and ERROR_IMAGE_PICKER_SIZE_LIMIT, so a
 * new limit has to be written in both places.
 */
export const reviews = {
  myReviews: {
    title: "You haven't reviewed any \n products yet",
    description: 'All your reviews will be listed here for you.',
    myReviewsHeaderTitle: 'My Reviews ({{reviewsCount}})',
    today: 'Today',
  },
  productReview: {
    ...counted('reviewsCount', plural('{{count}} review')),
    ...counted('starsCount', plural('{{count}} star')),
    reviewCard: {
      productAttributes: 'Purchased colour: {{color}} / Size: {{size}}',
      expandContentLabel: 'Read more',
      collapseContentLabel: 'Show less',
      rateButtonsLabel: 'Was that helpful?',
      yesButtonLabel: 'Yes ({{ratingsCount}})',
      noButtonLabel: 'No ({{ratingsCount}})',
      reportButtonLabel: 'Report',
      reportedButtonLabel: 'Reported',
    },
    summaryCard: {
      ...counted('basedOnReviews', plural('Based on {{count}} customer review')),
      filterAndSort: 'Sort by',
    },
    reportReviewModal: {
      title: 'Report as inappropriate',
      description:
        'If you find this content inappropriate and think it should be removed, let us know by clicking the button below.',
      successText: 'Thank you for submitting feedback',
      failureText: 'Sorry, an error occurred while reporting the review',
    },
    submitReview: {
      generalRatingTitle: 'How would you rate this product overall?',
      next: 'Next',
      skip: 'Skip',
      secondaryRatingTitle: 'What would you say about the product?',
      reviewQuestionnaireTitle: 'Tell us a little about yourself',
      writeSummaryTitle: 'Share your opinion about the product.',
      summaryInputTitle: 'Sum up your opinion in one sentence',
      bodyInputTitle: 'Say something more',
      photoAdditionTitle: 'Show us how it looks.\nAdd a picture to go with your review.',
      addPhoto: 'Add a photo',
      addMorePhoto: 'Add more photos',
      selectAction: 'Select action',
      takePhoto: 'Take photo',
      photoLibrary: 'Photo library',
      submitReview: 'Submit Review',
      nameNickName: 'Name / Nickname',
      submitSumaryTitle:
        'This name will appear in your comment.\nYou can replace it with a nickname.',
      cancel: 'Cancel',
      retry: 'Retry',
      proceed: 'Proceed',
      reviewSubmissionTitle: 'Review successfully sent!',
      reviewSubmissionDescription: 'Please continue to the next item to review.',
      errorTitle: "We're Sorry!",
      errorSubTitle: 'An error has occurred while trying to post your review.',
      duplicateNicknameErrorTitle: 'The nickname is already in use.',
      duplicateNicknameErrorDescription: 'Please use a different nickname.',
      successText: 'Thank you for your review!',
      successDescription: 'The review will be verified and will be posted soon',
      listSuccessText: 'Thank you for your reviews!',
      listSuccessDescription: 'The reviews will be verified and posted soon',
      errorText: 'Your review could not be posted',
      alreadyReviewed: 'You have already reviewed this product',
      plendorSuccessDescription: 'Your points will be added once the review is verified and posted',
    },
    errors: {
      400: {
        ERROR_FORM_IMAGE_PARSE: {
          text: 'The uploaded image could not be parsed. Ensure the image is a valid PNG, GIF, JPEG, HEIC, or TIFF file.',
        },
        ERROR_FORM_IMAGE_TOO_LARGE: {
          text: 'The image could not be uploaded due to its size. Images must be less than 10 MB.',
        },
        ERROR_FORM_IMAGE_HEIGHT_TOO_SMALL: {
          text: 'Image must be a minimum number of pixels tall. ',
        },
        ERROR_FORM_IMAGE_WIDTH_TOO_SMALL: {
          text: 'Image width must be a minimum number of pixels wide. ',
        },
      },
      '-2': {
        ERROR_IMAGE_PICKER_SIZE_LIMIT: {
          text: 'The image could not be uploaded due to its size. Images must be less than 10 MB.',
        },
      },
    },
  },
};
