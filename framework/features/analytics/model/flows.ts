/** A flow's trace stops once all its metrics are marked. The home flows skip what is loaded already. */
export const FLOW_METRICS = {
  HomePageVisible: ['home_page_visible_part_loaded'],
  HomePage: ['home_page_fully_loaded'],
  HomePageWithTabBar: [
    'cart_count_bottom_bar_visible',
    'wishlist_received',
    'home_page_fully_loaded',
  ],
  ProductListPage: ['product_list_page_loaded'],
  SearchListPage: ['search_list_page_loaded'],
  ProductListPageWithSwatches: ['product_list_page_with_swatches_loaded'],
  SearchListPageWithSwatches: ['search_list_page_with_swatches_loaded'],
  ProductDetailPage: ['product_details_page_loaded'],
  ProductDetailPageFirstPaint: ['product_details_page_first_paint'],
  ProductDetailPageWithPromotions: ['product_details_promotions_loaded'],
  CartPage: ['shopping_cart_page_loaded'],
  CheckoutPage_1_AuthStep: ['checkout_auth_page_rendered'],
  CheckoutPage_2_FinalStep: ['checkout_delivery_page_loaded'],
  ShippingMethodPage: ['shipping_methods_page_loaded'],
  PaymentPage: ['payment_methods_page_loaded'],
  BillingPage: ['billing_methods_page_loaded'],
  ContactInfoPage: ['contact_info_page_rendered'],
  SearchPage: ['search_page_loaded'],
  FavoritePage: ['favorites_page_loaded'],
  ClickAndCollectPage: ['click_and_collect_map_rendered', 'click_and_collect_stores_loaded'],
  HomeDeliveryPage: ['home_delivery_form_rendered'],
  HomeDeliveryPageWithMap: ['home_delivery_map_rendered', 'home_delivery_address_loaded'],
  HomeDeliveryPageWithAddressList: ['home_delivery_user_addresses_loaded'],
  DepartmentPage: ['categories_page_loaded'],
  CategoryPage: ['categories_page_loaded'],
  OrderConfirmationPage: ['order_confirmation_page_loaded'],
  LoginPage: ['login_page_rendered'],
  LoginPageWithPicture: ['login_banner_loaded'],
} as const;

/**
 * Comes from the keys of FLOW_METRICS, so a new entry there is enough for the start and cancel
 * actions to accept the flow. The number of marks a flow waits for is the length of its list: one
 * for CartPage, two for ClickAndCollectPage, three for HomePageWithTabBar.
 */
export type FlowName = keyof typeof FLOW_METRICS;
/**
 * The union of the metrics of all flows; without the const assertion above it would widen to
 * string. A metric does not identify a flow: 'home_page_fully_loaded' is listed for HomePage and
 * HomePageWithTabBar, and 'categories_page_loaded' for DepartmentPage and CategoryPage.
 */
export type FlowMetric = (typeof FLOW_METRICS)[FlowName][number];
