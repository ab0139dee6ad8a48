import type { PickedPhoto } from '@framework/platform/imagePicker';
import type { UploadedReviewPhoto } from '@framework/services/api/reviews.types';

export interface ReviewFormOption {
  id: string;
  value: string;
}

/** The chosen option's id by the question's id. */
export type ReviewAnswers = Record<string, string>;

/** What the steps hold, so that going back and forth between them loses nothing. */
export interface SubmitReviewStepsData {
  productRating: number | null;
  secondaryRating: ReviewAnswers;
  questionnaire: ReviewAnswers;
  reviewSummary: { summary: string; body: string };
  pickedPhotos: PickedPhoto[];
  uploadedPhotos: UploadedReviewPhoto[];
  nickName: string;
}

export interface VotedReview {
  reviewId: string;
  /** As the review service confirmed it, in lower case. */
  vote?: string;
  feedbacksCount: number;
}

interface ReportedReview {
  reviewId: string;
}

export interface ProductReviewUserData {
  isSubmitted?: boolean;
  votedReviews?: VotedReview[];
  reportedReviews?: ReportedReview[];
}

export type SubmitProductReviewPayload = Record<
  | 'rating'
  | 'title'
  | 'reviewText'
  | 'userNickname'
  | 'userEmail'
  | 'dynamicOptions'
  | 'productId'
  | 'fp'
  | 'agreedToTermsAndConditions'
  | 'userDate',
  string
>;
