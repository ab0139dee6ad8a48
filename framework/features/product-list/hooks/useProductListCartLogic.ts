/*
 * Joins the shared add-to-bag logic to the search insights by handing it the sender for
 * conversions.
 */
import { useHook } from '@framework/core/registry';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';

interface ProductListCartLogic {
  isAddToBagEnabled: boolean;
  onAddToBagPress: (product: PlpProduct) => void;
  getAddToBagLoadingStatus: (productCode: string) => boolean;
  cartSnackBarProps: Partial<SnackbarController>;
}

/**
 * `isAddToBagEnabled` comes after the spread, so it is true here even if the shared logic returns
 * a member of that name.
 */
export function useProductListCartLogic(): ProductListCartLogic {
  const { sendProductAddToCartAlgoliaEvent } = useHook('useProductListAlgoliaAnalytics')();
  return {
    ...useHook('useRecommendationsAddToBag')(sendProductAddToCartAlgoliaEvent),
    isAddToBagEnabled: true,
  };
}
