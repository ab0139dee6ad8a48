/*
 * Turns calls about product reviews into gateway requests: reading reviews and form settings,
 * sending a review or a photo, voting on a review or reporting it. Lists take their filters as
 * query parameters. What the customer sends travels as form data, with the locale beside it in the
 * query. Votes and reports share one helper and differ only in the fields they fill in.
 */
import type { ProductReviewConfig } from '@framework/core/app/types';

import type { GatewayClient } from './gateway/request';
import { aRecordWith } from './http/shapes';
import { Paths } from './Paths';
import type {
  ReviewedProductRecord,
  ReviewFeedbackResponse,
  ReviewFields,
  ReviewListQuery,
  ReviewListResponse,
  ReviewReference,
  ReviewVote,
  SubmitReviewConfigResponse,
  UploadedReviewPhoto,
} from './reviews.types';

const REVIEWS = `${Paths.products}/bazaar-voice/reviews`;
const OWN_REVIEWS = `${Paths.customer}${REVIEWS}`;

/**
 * Copies just these filters, so that other parts of a larger request, such as its product codes,
 * do not slip into the query.
 */
const listQuery = ({ include, limit, offset, locale, contentLocale, sort }: ReviewListQuery) => ({
  include,
  limit,
  offset,
  locale,
  contentLocale,
  sort,
});

/**
 * Leaves out undefined fields, since `String(undefined)` would send the text "undefined". False, 0
 * and empty texts are kept: `{ rating: 5, title: undefined, isrecommended: false }` gives "5" and
 * "false" and no title.
 */
function toFormData(fields: ReviewFields) {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) {
    if (value !== undefined) form.append(name, String(value));
  }
  return form;
}

export function reviewEndpoints(http: GatewayClient) {
  // A report passes no `Vote`, which `toFormData` then drops.
  const giveFeedback = (
    { reviewId, locale }: ReviewReference,
    FeedbackType: string,
    Vote?: string,
  ) =>
    http.put<ReviewFeedbackResponse>(
      [REVIEWS, reviewId],
      toFormData({ FeedbackType, ContentType: 'review', Vote }),
      { params: { locale } },
    );

  return {
    getProductReviewConfig: () => http.get<ProductReviewConfig>(`${REVIEWS}/config`, aRecordWith()),

    getSubmitReviewConfigForProduct: (productCode: string) =>
      http.get<SubmitReviewConfigResponse>([REVIEWS, 'config', productCode], aRecordWith()),

    getProductReviewsForProduct: (request: ReviewListQuery & { productCode: string }) =>
      http.get<ReviewListResponse>([REVIEWS, request.productCode], {
        ...aRecordWith(),
        params: listQuery(request),
      }),

    /** Takes the codes joined by commas. */
    getReviewProducts: ({
      productCodes,
      include,
      limit,
      locale,
      offset,
    }: ReviewListQuery & { productCodes: string }) =>
      http.get<ReviewListResponse<ReviewedProductRecord>>(REVIEWS, {
        params: { include, limit, locale, offset, skus: productCodes },
      }),

    getUserProductReviewsList: (request: ReviewListQuery) =>
      http.get<ReviewListResponse>(OWN_REVIEWS, { ...aRecordWith(), params: listQuery(request) }),

    // Joins the codes itself, unlike `getReviewProducts`: `['A1', 'B2']` is sent as "A1,B2".
    getCustomerReviewsForProduct: (request: ReviewListQuery & { productCodes: string[] }) =>
      http.get<ReviewListResponse>(`${OWN_REVIEWS}/bulk`, {
        ...aRecordWith(),
        params: { ...listQuery(request), productCodes: request.productCodes.join(',') },
      }),

    // The locale is taken out of the fields first, so that it goes into the query and not into the
    // form.
    submitProductReview: ({ locale, ...fields }: ReviewFields) =>
      http.post(REVIEWS, toFormData(fields), { params: { locale } }),

    uploadReviewPhotos: ({ imageFormData, locale }: { imageFormData: FormData; locale?: string }) =>
      http.post<UploadedReviewPhoto>(`${REVIEWS}/photo`, imageFormData, { params: { locale } }),

    submitProductReviewFeedback: (vote: ReviewReference & { feedback: ReviewVote }) =>
      giveFeedback(vote, 'helpfulness', vote.feedback),

    sendReportForProductReview: (review: ReviewReference) => giveFeedback(review, 'inappropriate'),
  };
}
