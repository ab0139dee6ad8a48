export interface OlapicLinks {
  next?: { href?: string | null };
}

export interface OlapicAnswer<Embedded> {
  /** 200 for success. */
  metadata: { code: number };
  data?: { _embedded?: Embedded; _links?: OlapicLinks };
}

export interface OlapicCategory {
  id: string;
  key: string;
  /** With HTML entities. */
  name?: string;
  /** The category's thumbnail. */
  product_url?: string;
}

/** A product that is tagged on a photo. */
export interface OlapicStream {
  id: string;
  name?: string;
  /** The shop's product code. */
  tag_based_key?: string;
  product_url?: string;
  /** Such as "KWD 12.500". */
  product_info?: { price?: string | null };
  _embedded?: { base_image?: { images?: { normal?: string } } };
}

export interface OlapicMedia {
  id: string;
  images?: { normal?: string };
  _embedded?: {
    uploader?: { username?: string };
    'streams:all'?: { _embedded?: { stream?: OlapicStream[] } | null };
    'categories:all'?: { _embedded?: { category?: OlapicCategory[] } | null };
  };
}

export type OlapicMediaPage = OlapicAnswer<{ media?: OlapicMedia[] }>;

export interface OlapicPaging {
  /** Counted from 1. */
  pageNumber?: number;
  count?: number;
}
