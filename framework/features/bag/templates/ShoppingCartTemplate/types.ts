/*
 * Builds the props of the bag template from the return types of the hooks that feed it and from
 * the props of its child components, so a change to one of those hooks changes this type too.
 */
import type { Hooks } from '@framework/core/registry';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';

import type { ShoppingCartData } from '../../hooks/screen/useShoppingCartData';
import type { ColorSizeSelectorProps } from '../../organisms/ShoppingCartItemBottomSheetColorSizeSelector';
import type { ShippingMethodsHeaderProps } from '../../organisms/ShoppingCartShippingMethodsHeader';
import type { EmptyShoppingCartTemplateProps } from '../EmptyShoppingCartTemplate';

/**
 * The compiler rejects this interface if two of the extended types declare the same key with types
 * that differ.
 */
export interface ShoppingCartTemplateProps
  extends
    ShoppingCartData,
    ReturnType<Hooks['useDeleteShoppingCart']>,
    ReturnType<Hooks['useShoppingCartGiftCardData']>,
    ReturnType<Hooks['useIlvoPromoOffers']>,
    EmptyShoppingCartTemplateProps,
    Pick<ReturnType<Hooks['useShoppingCartRecommendationsPreview']>, 'productPreviewSheetProps'>,
    Pick<ShippingMethodsHeaderProps, 'freeDeliveryData' | 'plendorDetailsData'>,
    Pick<ColorSizeSelectorProps, 'sizeSystemProps'> {
  snackBarProps: SnackbarController;
  promoCodeSnackBarProps: SnackbarController;
  /**
   * The hook's whole return value is one prop, unlike the hooks above, whose fields become props
   * of their own.
   */
  onPromotionPress: ReturnType<Hooks['usePromotionNavigation']>;
}
