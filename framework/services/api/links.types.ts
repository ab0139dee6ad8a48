import type { StockStatus } from './catalogue.types';

export interface ProductLinkAnswer {
  type: 'PDP';
  productCode?: string;
  styleCode?: string;
  name?: string;
  'max-price'?: number;
  currency?: string;
  percentOff?: number;
  productUrl?: string;
  stockStatus?: StockStatus;
  /** An app link that holds the `styleCode` in its query. */
  deeplink?: string;
}

export interface CategoryLinkAnswer {
  type: 'PLP';
  /** Category titles joined by " > ". */
  categoryTree: string;
}

export interface ContentLinkAnswer {
  type: 'CONTENT';
  /** A link or a path, with a query. */
  url: string;
}

export type DeepLinkAnswer = ProductLinkAnswer | CategoryLinkAnswer | ContentLinkAnswer;
