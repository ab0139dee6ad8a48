/*
 * Turns raw cart lines of eGift cards and free gifts into the item shape used in the bag. Both
 * start from the common basics and then set their own fields, so a field written here wins over
 * the basic one of the same name.
 */
import { GIFT_CARD_PERSONALISATION_VALUES } from '@framework/core/constants/shopping';
import {
  preparePictureItem,
  prepareStyleRelatedCardItem,
} from '@framework/features/catalogue/model/colours';
import { UIStockStatuses } from '@framework/features/catalogue/model/enums';
import type { CartLine } from '@framework/services/api/cart.types';
import { injectLocaleService } from '@framework/services/inject';
import { prepareCartItemBasics } from './lines';
import { prepareShoppingCartCardPrice } from './prices';
import { prepareGiftCardStockData } from './stock';
import type { CartItem, CartItemCardData } from './types';

/**
 * Missing options become empty texts. Whether the card is a gift is not stored but derived: a line
 * with a message counts as gift, one without as forMe.
 */
export function prepareGiftCardData({ extension_attributes: extras }: CartLine): CartItemCardData {
  const { gift, forMe } = GIFT_CARD_PERSONALISATION_VALUES;
  const options = extras?.egift_options;
  return {
    email: options?.hps_giftcard_recipient_email ?? '',
    name: options?.hps_giftcard_recipient_name ?? '',
    cardNumber: String(extras?.top_up_card_number ?? ''),
    personalisationOption: options?.hps_giftcard_message ? gift : forMe,
  };
}

/**
 * The name is the translated title, not the line's own. It is looked up during the call, so after
 * a change of language the items have to be prepared again.
 */
export const prepareShoppingCartGiftCard = (line: CartLine, currency: string): CartItem => ({
  ...prepareCartItemBasics(line),
  productType: 'giftCard',
  name: injectLocaleService().t('eGiftCard.title'),
  stock: prepareGiftCardStockData(line),
  price: prepareShoppingCartCardPrice(line, currency),
  styleRelatedProductsItem: prepareStyleRelatedCardItem(line),
  cardData: prepareGiftCardData(line),
});

/**
 * The stock is fixed at one piece, whatever the line says, and the empty promotions must follow
 * the spread price to replace its own. For analytics only the name and the price are filled in.
 */
export function prepareFreeGiftCartItem(line: CartLine, currency: string): CartItem {
  const picture = line.extension_attributes?.image_url ?? '';
  return {
    ...prepareCartItemBasics(line),
    productType: 'simple',
    freeGift: true,
    styleCode: '',
    currentProductCode: line.extension_attributes?.parent_product_sku ?? '',
    categorisation: [],
    stock: { availableQuantity: 1, maxQuantity: 1, status: UIStockStatuses.IN_STOCK },
    price: { ...prepareShoppingCartCardPrice(line, currency), promotions: [] },
    styleRelatedProductsItem: preparePictureItem(picture, { rgb_color: '', productCode: line.sku }),
    extension_attributes: {
      tag_manager_attributes: {
        name: line.name,
        id: '',
        variant: '',
        price: line.price,
        brand: '',
        category: '',
        dimension2: '',
        dimension3: '',
        dimension4: 0,
      },
    },
    swatchImageForPDP: picture,
    dynamicPromotion: null,
    isOnlyOneVariantAndSize: true,
  };
}
