/*
 * Maps shopping-cart actions to gateway requests. `cartEndpoints` binds one gateway client, and
 * the small builders above it turn the app's camelCase lines into the snake_case bodies that the
 * cart routes take. Calls that change lines pass an expected shape for the answer, which is the
 * whole cart or just the key the caller depends on. No cart state is kept here, so callers must
 * take the new cart and totals from each answer.
 */
import type {
  AppliedCoupon,
  AppliedCouponAnswer,
  BenefitsToRemove,
  BulkCartAnswer,
  CartData,
  CartLineReference,
  CartOffer,
  CartRemovalAnswer,
  CartToken,
  ConfigurableLine,
  DynamicPromotionsRequest,
  FreeDeliveryConfig,
  GiftCardDetails,
  GiftCardLineChange,
  ItemDynamicPromotion,
  LineQuantity,
  NewGiftCardLine,
  ShortCartData,
  StockAnswer,
  StockQuestion,
  VariantLine,
} from './cart.types';
import type { GatewayClient } from './gateway/request';
import { aCart, aRecordWith } from './http/shapes';
import { Paths } from './Paths';

const ITEMS = `${Paths.cart}/items`;
const COUPON = `${Paths.cart}/coupon`;

/**
 * The default of 1 applies when `quantity` is undefined, so a line built without one asks for a
 * single piece. The other line builders spread this result, so a field added here reaches their
 * bodies too.
 */
const variantBody = ({ productCode, productVariantCode, quantity = 1 }: VariantLine) => ({
  parent_product_sku: productCode,
  child_product_sku: productVariantCode,
  quantity,
});

const configurableBody = (line: ConfigurableLine) => ({
  ...variantBody(line),
  product_option: {
    extension_attributes: { configurable_item_options: line.configurableItemOptions },
  },
});

const quantityBody = (line: LineQuantity) => ({ item_id: line.itemId, ...variantBody(line) });

/**
 * The message is a separate argument because the two callers hold it under different names,
 * `senderMessage` for a new card and `message` for a changed one.
 */
const giftCardOption = (card: GiftCardDetails, message?: string | null) => ({
  extension_attributes: {
    hps_giftcard_item_option: {
      hps_custom_giftcard_amount: card.amount,
      hps_giftcard_sender_name: card.senderName,
      hps_giftcard_sender_email: card.senderEmail,
      hps_giftcard_recipient_name: card.recipientName,
      hps_giftcard_recipient_email: card.recipientEmail,
      hps_giftcard_message: message,
    },
  },
});

export const cartEndpoints = (http: GatewayClient) => ({
  getShoppingCart: () => http.get<CartData>(`${Paths.cart}/details`, aCart),

  getCartInfo: (cart_token?: CartToken) =>
    http.get<ShortCartData>(Paths.cart, { ...aCart, params: { cart_token } }),

  mergeSharedShoppingCart: (shared_data: string) =>
    http.put<CartData>(`${Paths.cart}/shared/merge`, {}, { ...aCart, params: { shared_data } }),

  addItemToShoppingCart: (line: ConfigurableLine) =>
    http.post<ShortCartData>(ITEMS, configurableBody(line), aCart),

  // A product without sizes is its own variant, so its code goes out as both parent and child: "A"
  // gives parent "A", child "A" and quantity 1 unless the line says otherwise.
  addSimpleItemToShoppingCart: (line: Omit<VariantLine, 'productVariantCode'>) =>
    http.post<ShortCartData>(
      ITEMS,
      {
        ...variantBody({ ...line, productVariantCode: line.productCode }),
        product_type: 'simple',
      },
      aCart,
    ),

  addGiftCardToShoppingCart: (card: NewGiftCardLine) =>
    http.post<ShortCartData>(
      ITEMS,
      {
        ...variantBody(card),
        product_type: card.productType,
        product_option: giftCardOption(card, card.senderMessage),
      },
      aCart,
    ),

  replaceShoppingCartItem: (line: ConfigurableLine & { itemId: number }) =>
    http.post<CartData>([ITEMS, line.itemId, 'replace'], configurableBody(line), aCart),

  // No quantity is passed to `variantBody`, so the replaced line goes out with quantity 1. The
  // card's `sku` fills both the parent and the child code.
  replaceShoppingCartCardItem: (card: GiftCardLineChange) =>
    http.post<CartData>(
      [ITEMS, card.itemId, 'replace'],
      {
        ...variantBody({ productCode: card.sku, productVariantCode: card.sku }),
        product_type: 'virtual',
        product_option: giftCardOption(card, card.message),
      },
      aCart,
    ),

  updateShoppingCartItemQuantity: (line: LineQuantity) =>
    http.put<ShortCartData>(
      ITEMS,
      { ...quantityBody(line), product_type: line.productType },
      aCart,
    ),

  // `map` also passes an index and the array, which `quantityBody` ignores; a second parameter
  // added there would receive the index. The answer is checked for `totals`, since `cart` may be
  // absent, and success is reported per line.
  bulkUpdateShoppingCartItemsQuantity: (lines: (LineQuantity & { quantity: number })[]) =>
    http.put<BulkCartAnswer>(`${ITEMS}/bulk`, lines.map(quantityBody), aRecordWith('totals')),

  // Checked for `cart` alone, because an answer without totals is valid here.
  removeFromShoppingCart: ({ itemId }: { itemId: number }) =>
    http.remove<CartRemovalAnswer>([ITEMS, itemId], aRecordWith('cart')),

  deleteItemsFromShoppingCart: ({ items }: { items: CartLineReference[] }) =>
    http.remove<BulkCartAnswer>(`${ITEMS}/bulk`, {
      ...aRecordWith('totals'),
      params: { item_id: items.map((item) => item.item_id) },
    }),

  // A POST because the questions travel in the body; `isRead` tells the gateway client that it
  // changes nothing.
  getShoppingCartStockInformation: ({ items }: { items: StockQuestion[] }) =>
    http.post<{ items: StockAnswer[] }>(
      `${Paths.cart}/stock-information`,
      { items },
      { isRead: true },
    ),

  /** Takes the code as it was typed. */
  applyShoppingCartCoupon: (code: string) => http.put([COUPON, code], {}),

  deleteShoppingCartCoupon: () => http.remove(COUPON),

  async getShoppingCartAppliedCoupon(): Promise<AppliedCoupon | null> {
    const coupon = await http.get<AppliedCouponAnswer | null>(COUPON);
    // A missing answer or an empty code both become null, so callers have one test for "no
    // coupon". A code that came as the number 2024 becomes "2024", which keeps the `AppliedCoupon`
    // type true.
    return coupon?.code ? { ...coupon, code: String(coupon.code) } : null;
  },

  applyShoppingCartVouchers: (coupon_codes: string[]) =>
    http.post(`${Paths.cartLoyalty}/coupons/apply`, { coupon_codes }),

  applyShoppingCartOffer: (offer: CartOffer) =>
    http.post(`${Paths.cartLoyalty}/offers/apply`, offer),

  removeBenefits: (benefits: BenefitsToRemove) =>
    http.post(`${Paths.cartLoyalty}/benefits/delete`, benefits),

  getDynamicPromotions: (request: DynamicPromotionsRequest) =>
    http.post<{ item_dynamic_promotions?: ItemDynamicPromotion[] }>(
      `${Paths.cart}/dynamic/promotions/list`,
      request,
      { isRead: true },
    ),

  getFreeDeliveryConfig: () => http.get<FreeDeliveryConfig>('/config-translations'),
});
