export interface ReviewListQuery {
  include?: string;
  locale?: string;
  contentLocale?: string;
  limit?: number | string;
  offset?: number;
  sort?: string;
}

type ByKey<Value> = Partial<Record<string, Value>>;

interface ScaleRecord {
  id?: string;
  label?: string;
  value_range?: number | string;
}

export interface SecondaryRatingRecord extends ScaleRecord {
  value?: number | string;
}

export interface SecondaryAverageRecord extends ScaleRecord {
  average_rating?: number;
  /** Lowest first. */
  value_label?: string[];
}

export interface ReviewedProductRecord {
  id?: string;
  name?: string;
  image_url?: string;
  total_review_count?: number;
  review_statistics?: {
    'average-overall_rating'?: number | null;
    rating_distribution?: { rating_value?: number; count?: number }[];
    secondary_ratings_averages?: ByKey<SecondaryAverageRecord>;
    secondary_ratings_averages_order?: string[];
  };
}

export interface ReviewRecord {
  id?: string;
  product_id?: string;
  last_modification_time?: string;
  rating?: number;
  title?: string;
  review_text?: string;
  user_nickname?: string;
  total_positive_feedback_count?: number;
  total_negative_feedback_count?: number;
  photos?: { sizes?: { normal?: { Url?: string } } }[];
  secondary_ratings?: ByKey<SecondaryRatingRecord>;
  secondary_ratings_order?: string[];
}

export interface ReviewListResponse<Result = ReviewRecord> {
  results?: Result[] | null;
  includes?: { products?: ByKey<ReviewedProductRecord> };
  offset?: number;
  limit?: number;
  total_results?: number;
}

export interface ReviewFormField {
  '#id'?: string;
  '#title'?: string;
  '#minlength'?: number | string;
  '#maxlength'?: number | string;
  '#options'?: Record<string, string>;
}

export interface SubmitReviewConfigResponse {
  write_review_form?: ByKey<ReviewFormField>;
  /** The ids of fields not to ask. */
  hide_fields_write_review?: string[];
}

export interface UploadedReviewPhoto {
  Photo?: { Sizes?: { normal?: { Url?: string } } };
}

export interface ReviewFeedbackResponse {
  feedback?: { Helpfulness?: { vote?: string } };
}

export type ReviewVote = 'positive' | 'negative';

export type ReviewFields = Record<string, string | number | boolean | undefined>;

export interface ReviewReference {
  reviewId: string;
  locale?: string;
}
