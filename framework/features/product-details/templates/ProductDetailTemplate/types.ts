/*
 * Derives the props of the product page from the return types of the hooks that feed it, so a
 * change in a hook's result reaches the template at compile time.
 */
import type { Hooks } from '@framework/core/registry';
import type { ProductDetailsModel } from '@framework/features/catalogue/model/types';
import type { useScrollViewHandler } from '@framework/ui/hooks/useScrollViewHandler';

/**
 * Looks a hook up by its registered name, so the name must be a key of the Hooks interface that
 * features extend.
 */
type Result<Name extends keyof Hooks> = ReturnType<Hooks[Name]>;

/**
 * An interface can extend several types only if properties they share have identical types.
 * Omitting data allows it to be declared again below with the model type.
 */
export interface ProductDetailTemplateProps
  extends
    Omit<Result<'useProductData'>, 'data'>,
    Result<'useCurrentSize'>,
    Result<'useProductDetailsAnimation'>,
    Result<'useProductDetailsBottomBar'>,
    Result<'useProductDetailsCustomStyles'>,
    Result<'useProductDetailsDeliveryShippingMethods'>,
    Result<'useProductDetailsReview'>,
    Result<'useProductInstagramFeedData'>,
    Omit<ReturnType<typeof useScrollViewHandler>, 'isMounted'> {
  /** The loaded product, or until then the one that the opener passed. */
  data: ProductDetailsModel;
  shortDescriptionInfo: Result<'useProductShortDescription'>;
  sizeSystemProps: Result<'useProductSizeSystems'>;
  onPromotionPress: Result<'usePromotionNavigation'>;
  onShare?: () => void;
  productDetailPortalId: string;
  isSquareImage?: boolean;
  testID?: string;
}
