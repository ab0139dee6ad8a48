/*
 * Reports a new colour or size for a cart line as an add to cart, followed by the matching
 * selection events. The returned function takes the chosen codes, builds the product details for
 * them from the data of the open line, and uses that one product for every event. It also saves
 * the line's list attributes for the new codes.
 */
import { useDispatch, useSelector } from 'react-redux';

import { selectProductConfiguration } from '@framework/core/app/selectors';
import { saveItemListAttributesForProduct } from '@framework/features/analytics/model/actions';
import { preparePdpSnapchatEventData } from '@framework/features/analytics/model/payloads/product';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import { prepareProductDetailsData } from '@framework/features/catalogue/model/productDetails';
import { toProductDetailItemType } from '@framework/features/catalogue/model/record';

import { selectShoppingCartItemDetails } from '../../model/selectors';
import type { VariantChoice } from '../../model/types';
import { useEventContext } from './useEventContext';
import { useSelectionEvents } from './useSelectionEvents';

/** Reports that the line of the open sheet gets another colour or size. */
export function useUpdatedProductEvent() {
  const dispatch = useDispatch();
  const send = useSendAnalyticsEvent();
  const { currency, getPageData, listOf } = useEventContext();
  const { sendCartSizeSelectEvent, sendCartColourSelectEvent } = useSelectionEvents();
  const line = useSelector(selectShoppingCartItemDetails);
  const productConfiguration = useSelector(selectProductConfiguration);

  return ({ productCode, productVariantCode: variantCode }: VariantChoice) => {
    // Without loaded details there are no sizes or colours to look names up in, so nothing is
    // saved or sent.
    if (!line.data) return;
    // Read from the line as it was before the change and then saved under the new codes, so the
    // new variant keeps the list that the old one was credited to.
    const listAttributes = listOf(line);
    const product = prepareProductDetailsData({
      data: line.data,
      currentProductCode: productCode,
      currentProductVariantCode: variantCode,
      currentProductQuantity: line.quantity,
      currentProductType: toProductDetailItemType(line.data.product_type),
      currency,
      productConfiguration,
    });
    const size = product.sizeItems.find((item) => item.productVariantCode === variantCode);

    dispatch(
      saveItemListAttributesForProduct({
        productCode,
        variantCode,
        listAttributes,
        context: 'cart',
      }),
    );
    send({
      name: 'add_to_cart',
      data: {
        ...preparePdpSnapchatEventData({ product, variantCode, currency, listAttributes }),
        pageData: getPageData(),
        itemSizeNames: [size?.attribute_name],
      },
    });
    // Both calls are made whatever was changed, because each sends nothing when the name stays the
    // same. A change from S to M in one colour thus gives a size event only.
    sendCartSizeSelectEvent(product.sizeItems, variantCode, line.currentProductVariantCode);
    sendCartColourSelectEvent(
      product.styleRelatedProductsItems,
      productCode,
      line.currentProductCode,
    );
  };
}
