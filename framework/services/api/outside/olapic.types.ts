export interface OlapicAnswer<Embedded> {
  /** 200 for success. */
  metadata: { code: number };
  data: { _embedded: Embedded; _links?: { next?: { href: string | null } } };
}

export type OlapicMediaPage = OlapicAnswer<{ media: unknown[] }>;

export interface OlapicPaging {
  /** Counted from 1. */
  pageNumber?: number;
  count?: number;
}
