import { useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { addItemToShoppingCartRequest } from '@framework/features/bag/model/actions';
import { isSimpleProductType } from '@framework/features/catalogue/model/record';
import { goToBag } from '@framework/features/deep-links/shared/goToBag';
import { useLocale } from '@framework/services/hooks';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';
import { confirmation, failure } from '@framework/ui/utils/notices';

import { removeProductFromWishlistRequest } from '../model/actions';
import { selectFavoriteProductsList, selectFullFavoriteProductsData } from '../model/selectors';
import type { FavoriteProductModel } from '../model/types';
import type { useFavoritesAnalytics } from './useFavoritesAnalytics';

const entityOf = (productCode?: string) => `favourites-${productCode}`;

interface Options {
  /** Of the product whose card or sheet was used last. */
  selectedCode?: string;
  analytics: ReturnType<typeof useFavoritesAnalytics>;
  show: SnackbarController['show'];
  onMoved: (productCode: string) => void;
  onFailed: () => void;
}

export function useMoveToBag({ selectedCode, analytics, show, onMoved, onFailed }: Options) {
  const dispatch = useDispatch();
  const { t } = useLocale();
  const records = useSelector(selectFullFavoriteProductsData);
  const productsList = useSelector(selectFavoriteProductsList);
  // The list can reload while a product is being added, and the analytics events need it as it was pressed.
  const moving = useRef(new Map<string, FavoriteProductModel>());

  const viewBag = { actionName: t('products.viewBag'), onActionPress: goToBag };

  const { getLoadingStateByEntityId } = useRequestLoading(addItemToShoppingCartRequest);
  const add = useOwnRequest(addItemToShoppingCartRequest, {
    errorGroup: 'products.addToShoppingCart',
    onSettled(error, isAway, { productCode, productVariantCode }) {
      const product = moving.current.get(productCode);
      if (product && !error) analytics.sendAddToCartEvent(product, productVariantCode);
      tellIfAway()(error, isAway);
    },
    onSuccess({ requestData: { productCode, productVariantCode } }, _id, wasCovered) {
      const product = moving.current.get(productCode);
      if (!product || wasCovered) return;
      analytics.sendDYAddToCartEvent(product, productVariantCode);
      analytics.sendRemoveFromWishListEvent(product, productVariantCode);
      dispatch(removeProductFromWishlistRequest({ productCode, styleCode: product.styleCode }));
      show(confirmation(t('products.notificationText'), viewBag));
      onMoved(productCode);
    },
    onError({ text }, entityId, isTold) {
      if (!isTold) show(failure(text, viewBag));
      // The shopper may be choosing a size for another product by now.
      if (entityId === entityOf(selectedCode)) onFailed();
    },
  });

  const moveToBag = useStaticCallback(
    (productCode: string, productVariantCode: string, productType?: string) => {
      const record = records.find(({ product_code }) => product_code === productCode);
      const product = productsList.find(
        ({ currentProductCode }) => currentProductCode === productCode,
      );
      // The product's card looks idle again once the shopper has used another card.
      const isMoving = getLoadingStateByEntityId(entityOf(productCode));
      if (!record || !product || isMoving) return;

      moving.current.set(productCode, product);
      const details = isSimpleProductType(productType)
        ? { type: 'simple' as const }
        : { productDetailsData: record };
      add.send(
        { productCode, productVariantCode, ...details },
        { entityId: entityOf(productCode) },
      );
    },
  );

  return { moveToBag, addToCartLoading: getLoadingStateByEntityId(entityOf(selectedCode)) };
}
