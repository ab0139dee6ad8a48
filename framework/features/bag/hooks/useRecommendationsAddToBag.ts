/*
 * Adds a recommended product to the bag and tells the shopper how it went. A press sends the
 * request under the product's code, which also keys the loading state, so each product card can
 * show its own progress. Outcomes go to a snackbar queue, which the caller renders from
 * cartSnackBarProps.
 */
import { hasErrorCode } from '@framework/core/errors/RequestError';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import { goToBag } from '@framework/features/deep-links/shared/goToBag';
import { useLocale } from '@framework/services/hooks';
import { useSnackbarQueue } from '@framework/ui/hooks/useSnackbarQueue';
import { tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';
import { confirmation, failure } from '@framework/ui/utils/notices';

import { addRecommendationItemToShoppingCartRequest } from '../model/actions';

const MESSAGE_MS = 3000;

const isPurchaseLimit = (error: unknown) => hasErrorCode(error, 'ERROR_CART_ITEM_PURCHASE_LIMIT');

export function useRecommendationsAddToBag(onAddToBag?: (productCode: string) => void) {
  const { t } = useLocale();
  const messages = useSnackbarQueue(MESSAGE_MS);
  const { getLoadingStateByEntityId } = useRequestLoading(
    addRecommendationItemToShoppingCartRequest,
  );

  // Shared by the success message and the purchase limit error.
  const viewBag = { actionName: t('products.viewBag'), onActionPress: goToBag };

  const { send } = useOwnRequest(addRecommendationItemToShoppingCartRequest, {
    errorGroup: 'products.addToShoppingCart',
    onSettled: tellIfAway(),
    onSuccess: () =>
      messages.show(confirmation(t('productPreview.addToCartSuccessTitle'), viewBag)),
    // With isTold set, the handler ends before it queues a second message. For a purchase limit
    // error, the spread adds the action that opens the bag; for other errors it spreads false,
    // which adds nothing.
    onError({ text, originalError }, _id, isTold) {
      if (isTold) return;
      messages.show(
        failure(t('error_view.other_errors_title'), {
          description: text,
          ...(isPurchaseLimit(originalError) && viewBag),
        }),
      );
    },
  });

  // onAddToBag runs before the request is sent, so it reports the press and not a successful
  // addition. The product code doubles as the variant code, and type is left out entirely unless
  // the product is simple.
  const onAddToBagPress = useStaticCallback(({ productCode, isSimpleProduct }: PlpProduct) => {
    onAddToBag?.(productCode);
    send(
      {
        productCode,
        productVariantCode: productCode,
        ...(isSimpleProduct && { type: 'simple' }),
      },
      { entityId: productCode },
    );
  });

  const getAddToBagLoadingStatus: (productCode: string) => boolean = getLoadingStateByEntityId;
  return { onAddToBagPress, getAddToBagLoadingStatus, cartSnackBarProps: messages };
}
