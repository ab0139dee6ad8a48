/*
 * Supplies the analytics events of the order details screen as three functions. Two send a bare
 * event name. The third reports a selected product with its list name and also stores that list
 * for the product.
 */
import { useDispatch, useSelector } from 'react-redux';

import {
  selectCountryThreeLetterAbbreviation,
  selectLanguageOrDefault,
} from '@framework/core/user/selectors';
import { saveItemListAttributesForProduct } from '@framework/features/analytics/model/actions';
import {
  AnalyticsFixedCategoryNames,
  prepareAnalyticsItemListName,
} from '@framework/features/analytics/model/listNames';
import { prepareCartSelectItemEventData } from '@framework/features/analytics/model/payloads/bag';
import { selectAnalyticsCurrency } from '@framework/features/analytics/model/selectors';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';

import type { OrderItem } from '../model/orderItems';

export function useOrderDetailsAnalytics() {
  const dispatch = useDispatch();
  const send = useSendAnalyticsEvent();
  const currency = useSelector(selectAnalyticsCurrency);
  const language = useSelector(selectLanguageOrDefault);
  const country = useSelector(selectCountryThreeLetterAbbreviation);

  return {
    // useOrderDetails calls this when the screen was opened from the order confirmation.
    sendHelpSupportPressEvent: () => send({ name: 'e_c_orderdetails_tap_helpsupport' }),
    sendDownloadInvoicePressEvent: () => send({ name: 'e_c_orderdetails_tap_downloadinvoice' }),
    // Called before the product page is pushed, so the stored attributes are dispatched ahead of
    // the navigation.
    sendSelectItemEvent: (product: OrderItem) => {
      // The list name is built from language, country and the fixed category for orders. One
      // object serves both the event and the store, which keeps the two from naming different
      // lists.
      const listAttributes = {
        itemListName: prepareAnalyticsItemListName(language, country, [
          AnalyticsFixedCategoryNames.MyOrders,
        ]),
      };
      send({
        name: 'select_item',
        data: prepareCartSelectItemEventData({
          currency,
          product,
          listAttributes,
          isDyProduct: false,
        }),
      });
      // Saved under the product's code and not the variant's, with the context 'pdp'. A reader of
      // the stored attributes has to look them up by the same code.
      const productCode = product.currentProductCode;
      dispatch(saveItemListAttributesForProduct({ productCode, listAttributes, context: 'pdp' }));
    },
  };
}
