/*
 * Shared types of the page hooks: the analytics senders, derived from the registered hook, and the
 * input of a page request.
 */
import type { Hooks } from '@framework/core/registry';

import type { ProductDetailRouteParams } from '../../model/types';

export type PageAnalytics = ReturnType<Hooks['useProductDetailsAnalytics']>;

export interface PageRequest extends Pick<
  ProductDetailRouteParams,
  'styleCode' | 'productPageUrl' | 'predefinedProductVariantAttributes' | 'preferredColors'
> {
  productCode: string;
}
