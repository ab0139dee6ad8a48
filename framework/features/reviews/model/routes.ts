/*
 * Defines the parameters of the review screens and merges them into the app's Routes interface.
 * Each step name becomes a route with the same parameters, so the chosen products and the current
 * position can be passed on from step to step.
 */
import type { ProductAnalyticsMetadata } from '@framework/features/catalogue/model/types';
import type { SnackbarMessage } from '@framework/ui/hooks/useSnackbar';

import type { ReviewStepName } from './form';
import type { SubmitProductReviewPayload } from './types';

export interface ProductToReview {
  productCode: string;
  styleCode: string;
  productImageUrl: string;
  productTitle: string;
  analyticsMetadata?: ProductAnalyticsMetadata;
}

export interface WriteReviewRouteParams {
  /** One product, or those chosen from an order. */
  productsToReview: ProductToReview[];
  currentReviewingProductIndex?: number;
  orderId?: string;
  orderNumber?: string;
}

export type ReviewMessage = Pick<
  SnackbarMessage,
  'testID' | 'title' | 'description' | 'type' | 'iconName'
>;

declare module '@framework/core/navigation/routes' {
  // A name added to STEP_NAMES in form.ts gets its route here without further work, because the
  // record follows ReviewStepName.
  interface Routes extends Record<ReviewStepName, WriteReviewRouteParams> {
    reviewListSubmissionSuccess: WriteReviewRouteParams;
    reviewSubmissionFailure: WriteReviewRouteParams & {
      message: ReviewMessage;
      requestPayload: SubmitProductReviewPayload;
    };
    detailedProductReview: Omit<ProductToReview, 'productTitle'>;
    myOrdersSubmitReviews: { orderId: string; orderNumber: string };
  }
}

export const toFirstReviewStep = (params: WriteReviewRouteParams) =>
  ({ screen: 'reviewGeneralRating', params }) as const;
