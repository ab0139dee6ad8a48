/**
 * Describes what goes to and comes from the review endpoints: the filters of a list, the reviews
 * with their authors and products, the form for writing one, and the answers to photos and votes.
 * Nearly every field of an answer is optional, so readers must cope with gaps. Scales and
 * moderation data are declared once and extended by the records that carry them.
 */
export interface ReviewListQuery {
  include?: string;
  locale?: string;
  contentLocale?: string;
  limit?: number | string;
  offset?: number;
  sort?: string;
}

/**
 * `Partial` makes every lookup possibly undefined, so a key taken from one of the `_order` lists
 * still needs a check before its record is used.
 */
type ByKey<Value> = Partial<Record<string, Value>>;

interface ScaleRecord {
  id?: string;
  label?: string;
  value_range?: number | string;
  min_label?: string;
  max_label?: string;
}

/**
 * The average may be null as well as missing, so test for both before formatting it.
 */
interface RatingStatistics {
  'average-overall_rating'?: number | null;
  rating_distribution?: { rating_value?: number; count?: number }[];
}

interface Moderated {
  moderation_status?: string;
  last_moderated_time?: string;
}

/**
 * The scale as rated in one review, with a single `value`; `SecondaryAverageRecord` has an average
 * in its place.
 */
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
  review_statistics?: RatingStatistics & {
    secondary_ratings_averages?: ByKey<SecondaryAverageRecord>;
    secondary_ratings_averages_order?: string[];
  };
}

export interface ReviewAuthorRecord extends Moderated {
  id?: string;
  user_nickname?: string;
  contributor_rank?: string;
  submission_time?: string;
  total_review_count?: number;
  review_statistics?: RatingStatistics & {
    ratings_only_review_count?: number;
    helpful_vote_count?: number;
    not_helpful_vote_count?: number;
    recommended_count?: number;
    not_recommended_count?: number;
  };
}

export interface ReviewRecord extends Moderated {
  id?: string;
  cid?: string;
  content_locale?: string;
  product_id?: string;
  author_id?: string;
  source_client?: string;
  is_recommended?: boolean;
  last_modification_time?: string;
  rating?: number;
  'rating-range'?: number;
  title?: string;
  review_text?: string;
  user_nickname?: string;
  total_positive_feedback_count?: number;
  total_negative_feedback_count?: number;
  photos?: { sizes?: { normal?: { Url?: string } } }[];
  secondary_ratings?: ByKey<SecondaryRatingRecord>;
  secondary_ratings_order?: string[];
}

/**
 * Holds reviews unless told otherwise; `getReviewProducts` asks for products instead. `results`
 * may be null, which a default value in destructuring does not replace.
 */
export interface ReviewListResponse<Result = ReviewRecord> {
  results?: Result[] | null;
  includes?: {
    products?: ByKey<ReviewedProductRecord>;
    products_order?: string[];
    authors?: ByKey<ReviewAuthorRecord>;
    authors_order?: string[];
  };
  offset?: number;
  limit?: number;
  total_results?: number;
}

/**
 * The keys begin with "#", so they can be read only in quotes, as in `field['#required']`.
 */
export interface ReviewFormField {
  '#id'?: string;
  '#type'?: string;
  '#group_type'?: string;
  '#title'?: string;
  '#text'?: string;
  '#format'?: string;
  '#required'?: boolean;
  '#visible'?: boolean;
  '#value'?: string | number | boolean;
  '#default_value'?: string | number | boolean;
  '#wrapper_attributes'?: Record<string, unknown>;
  '#minlength'?: number | string;
  '#maxlength'?: number | string;
  '#options'?: Record<string, string>;
}

type FixedFieldKey =
  | 'rating'
  | 'title'
  | 'reviewtext'
  | 'usernickname'
  | 'useremail'
  | 'photo_upload'
  | 'isrecommended'
  | 'sendemailalertwhencommented'
  | 'sendemailalertwhenpublished';

/** Beside its fixed fields, a form has one for each of its scales and personal questions. */
export type ReviewForm = Partial<
  Record<FixedFieldKey | `rating_${string}` | `contextdatavalue_${string}`, ReviewFormField>
>;

export interface SubmitReviewConfigResponse {
  write_review_form?: ReviewForm;
  /** The ids of fields not to ask. */
  hide_fields_write_review?: string[];
}

/**
 * Here `Photo` and `Sizes` are capitalised, while a `ReviewRecord` has `photos` and `sizes`, so
 * one reader cannot serve both.
 */
export interface UploadedReviewPhoto {
  Photo?: { Sizes?: { normal?: { Url?: string } } };
}

export interface ReviewFeedbackResponse {
  feedback?: { Helpfulness?: { vote?: string } };
}

export type ReviewVote = 'positive' | 'negative';

/**
 * Undefined is allowed, so that callers can pass optional answers as they are; `toFormData` skips
 * them.
 */
export type ReviewFields = Record<string, string | number | boolean | undefined>;

export interface ReviewReference {
  reviewId: string;
  locale?: string;
}
