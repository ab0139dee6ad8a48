import { DeliveryMethodsCodes } from '@framework/core/constants/delivery';
import { isFreeGiftLine, isGiftCardLine } from '@framework/features/bag/model/lines';
import type { CartLine } from '@framework/services/api/cart.types';

export function getIsAllCartItemsAvailableForHomeDelivery(lines?: CartLine[] | null) {
  const goods = (lines ?? []).filter((line) => !isGiftCardLine(line) && !isFreeGiftLine(line));
  const canBeDelivered = (line: CartLine) =>
    line.ordered_product?.shipping_methods?.some(
      ({ carrier_code }) => carrier_code !== DeliveryMethodsCodes.clickAndCollect,
    );
  return goods.length > 0 && goods.every(canBeDelivered);
}
