import type { PlpProduct } from '@framework/features/catalogue/model/types';
import type { TagManagerAttributes } from '@framework/services/api/catalogue.types';
import type { OlapicLinks, OlapicMedia } from '@framework/services/api/outside/olapic.types';

export interface PhotoFeedPagingOptions {
  /** The last page that was loaded, counted from 1. */
  page: number;
  linksData: OlapicLinks;
}

export interface PhotoList {
  data: OlapicMedia[];
  pagingOptions: PhotoFeedPagingOptions;
}

export interface PhotoFeedImage {
  id: string;
  imageUri: string;
  uploaderName: string;
}

/** A tagged product, shaped so that product cards and hearts accept it. */
export interface ReflectedProduct extends PlpProduct {
  productPageUrl: string;
  tagManagerAttributes: TagManagerAttributes & { price: number | null };
}

export interface ExploringStylePhoto extends PhotoFeedImage {
  reflectedProducts: ReflectedProduct[];
}

/** Which list a photo was tapped in. */
export type PhotoSource =
  | { dataRoot: 'home' }
  | { dataRoot: 'departmentPage'; departmentId: string }
  | { dataRoot: 'pdp'; /** Of the product page. */ productId: string }
  | { dataRoot: 'instagramFeedCategory'; instagramFeedCategoryId: string };

export type ExploringStyleParams = PhotoSource & { mediaId: string };

export interface PhotoBlock {
  type: 'instagram';
  data: PhotoFeedImage[];
  /** The page whose photos these are. Without it they are the account's. */
  departmentId?: string;
}

declare module '@framework/core/navigation/routes' {
  interface Routes {
    instagramFeedCategory: undefined;
    instagramFeedCategoriesMedia: { categoryId: string; screenName?: string };
    instagramFeedExploringStyle: ExploringStyleParams;
    instagramFeedReportPhoto: { mediaId: string };
    instagramFeedReportPhotoSuccess: undefined;
  }
}
