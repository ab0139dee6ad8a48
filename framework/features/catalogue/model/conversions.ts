import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';

import { preparePdpShortStyleRelatedProductItem } from './colours';
import { ProductDetailItemType, TervaloProductStockStatus } from './enums';
import type { PlpProduct, ProductDetailsModel } from './types';

/** What the product page shows while the full record loads. */
export const prepareShortProductDetailsData = (
  card: Partial<PlpProduct>,
  currency: string,
): ProductDetailsModel => ({
  analyticsDataType: 'pdpProduct',
  name: decodeHTMLEntities(card.name ?? ''),
  currentProductCode: card.productCode ?? '',
  styleCode: card.styleCode ?? '',
  collectionLabels: card.collectionLabels ?? [],
  mediaItems: [card.media?.[0]?.baseUrl ?? ''],
  price: {
    amount: card.price,
    finalAmount: card.finalPrice || card.price,
    currency,
    percentOff: 0,
  },
  sizeItems: [],
  styleRelatedProductsItems: card.swatches?.map(preparePdpShortStyleRelatedProductItem) ?? [],
  promotions: card.promotions ?? [],
  productUrl: '',
  external_attributes: { tag_manager_attributes: card.tagManagerAttributes },
  optionAttributes: [],
  stockStatus: TervaloProductStockStatus.IN_STOCK,
  chipsTags: card.chipsTags ?? [],
  productType: card.isSimpleProduct ? ProductDetailItemType.SIMPLE_PRODUCT : '',
});
