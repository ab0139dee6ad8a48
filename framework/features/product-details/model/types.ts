import type { AddressData, SavedAddress } from '@framework/core/user/types';
import type { PlpProduct, ProductDetailsModel } from '@framework/features/catalogue/model/types';
import type { CartAddress, ShippingMethod } from '@framework/services/api/cart.types';
import type {
  ProductPromotionsEntry,
  ProductRecord,
} from '@framework/services/api/catalogue.types';
import type { OlapicLinks, OlapicMedia } from '@framework/services/api/outside/olapic.types';
import type { PlendorPointsInfo } from '@framework/services/api/plendor.types';
import type { ReviewListResponse } from '@framework/services/api/reviews.types';
import type { SnackbarMessage } from '@framework/ui/hooks/useSnackbar';

export interface DeliveryShippingData {
  methods: ShippingMethod[] | null;
  addressFromAddressBook: SavedAddress | null;
  checkoutAddress: CartAddress | null;
}

export interface RecommendationList {
  title?: string;
  items: PlpProduct[];
}

export interface ProductRecommendations {
  similarRecommendations: RecommendationList | null;
  togetherRecommendations: RecommendationList | null;
}

export type RecommendationSlot =
  'PDP_RECOMMENDATIONS' | 'PDP_RECOMMENDATIONS_TWO' | 'PDP_RECOMMENDATIONS_BOTTOM';

export type ProductMedia = OlapicMedia[];

export interface ProductMediaPaging {
  /** The last page loaded. */
  page: number;
  linksData: OlapicLinks;
}

export type ReviewSummaries = Partial<Record<string, ReviewListResponse | null>>;

/** What every screen of one product shares. */
export interface ProductDetailsEntry {
  data: ProductRecord | null;
  promotions: ProductPromotionsEntry[];
  chipsTags: string[];
  /** The chosen colour; null stands for the record's own. */
  currentProductCode: string | null;
  currentProductVariantCode: string | null;
  productDetailsInfo?: Partial<ProductRecord> | null;
  recommendations: ProductRecommendations | null;
  deliveryShipping: DeliveryShippingData;
  plendorPointsInfo: PlendorPointsInfo | null;
  olapicProductMedia: { data: ProductMedia; pagingOptions: ProductMediaPaging };
  /** The bag's lines when the page loaded. */
  cartItemSkus: string[];
  ilvoPoints: { money_amount: number } | null;
  reviews: ReviewSummaries;
}

export type ProductAttributes = Record<string, string | string[] | null>;

export interface ProductDetailRouteParams {
  sku: string;
  styleCode?: string;
  /** Resolved to a style code when there is none. */
  productPageUrl?: string;
  /** A size to preselect, by its labels. */
  predefinedProductVariantAttributes?: { code: string; name?: string }[];
  /** Colour names, of which the first that the style has is preselected. */
  preferredColors?: string[];
  pageAction?: { name: 'openWriteReview' };
  /** "searchFlow" when opened from search results. */
  context?: string;
  /** Shown while the details load. */
  product?: ProductDetailsModel | null;
  /** In English, for analytics. */
  name?: string;
  category?: string;
  snackBarProps?: Pick<SnackbarMessage, 'testID' | 'title' | 'description' | 'type' | 'iconName'>;
}

/** Of a screen that works on the entry of the product page below it. */
interface PageSideParams {
  productCode: string;
  owner?: string;
}

declare module '@framework/core/navigation/routes' {
  interface Routes {
    productDetail: ProductDetailRouteParams;
    productDetailsDeliveryShippingInfo: PageSideParams;
    productDetailsSelectAddress: PageSideParams & {
      initialySelectedAddressId?: number;
      /** From the map, and not in the address book yet. */
      addressData?: AddressData;
    };
    productDetailInfo: {
      productCode: string;
      productVariantCode?: string;
      productType?: string;
    };
  }
}
