export interface ReviewListQuery {
  include?: string;
  locale?: string;
  contentLocale?: string;
  limit?: number | string;
  offset?: number;
  sort?: string;
}

export interface ReviewListResponse {
  results: unknown[];
  includes?: unknown;
  offset: number;
  limit: number;
  total_results: number;
}

export type ReviewFields = Record<string, string | number | boolean | undefined>;

export interface ReviewReference {
  reviewId: string;
  locale?: string;
}
