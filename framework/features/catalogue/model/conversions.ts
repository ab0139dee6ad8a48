import type { ExternalAttributes, ProductPromotion } from '@framework/services/api/catalogue.types';
import { preparePdpShortStyleRelatedProductItem } from './colours';
import { ProductDetailItemType, TervaloProductStockStatus } from './enums';
import type { PlpProduct, ProductDetailsModel, ProductPrice } from './types';

/** What the product page shows while the full record loads. */
export const prepareShortProductDetailsData = (
  card: Partial<PlpProduct>,
  currency: string,
): ProductDetailsModel => ({
  analyticsDataType: 'pdpProduct',
  name: card.name ?? '',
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

interface CardSource {
  currentProductCode: string;
  name: string;
  styleCode?: string;
  collectionLabels?: string[];
  price: Omit<ProductPrice, 'percentOff'>;
}

const cardBasics = ({ currentProductCode, price, ...source }: CardSource) => ({
  analyticsDataType: 'plpProduct' as const,
  id: currentProductCode,
  productCode: currentProductCode,
  fullSku: currentProductCode,
  currentProductCode,
  name: source.name,
  styleCode: source.styleCode ?? '',
  collectionLabels: source.collectionLabels ?? [],
  price: price.amount ?? 0,
  finalPrice: price.finalAmount ?? 0,
  currency: price.currency,
  isSimpleProduct: false,
});

export const preparePlpProductFromPdpProductData = (model: ProductDetailsModel): PlpProduct => ({
  ...cardBasics(model),
  promotions: model.promotions,
  tagManagerAttributes: model.external_attributes?.tag_manager_attributes,
  media: model.mediaItems.map((baseUrl) => ({ baseUrl })),
  chipsTags: model.chipsTags,
});

interface BagLine extends CardSource {
  price: CardSource['price'] & { promotions?: ProductPromotion[] };
  extension_attributes?: ExternalAttributes;
  swatchImageForPDP?: string;
}

export const prepareShoppingCartToProductData = (line: BagLine): PlpProduct => ({
  ...cardBasics(line),
  promotions: line.price.promotions ?? [],
  tagManagerAttributes: line.extension_attributes?.tag_manager_attributes,
  media: [{ baseUrl: line.swatchImageForPDP ?? '' }],
  chipsTags: [],
});
