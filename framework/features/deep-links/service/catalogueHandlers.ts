/*
 * Turns back-end answers and link queries into navigation to product, category and review screens.
 * The product and list handlers work from the answer passed to them, while the subcategory and
 * review handlers first load what they lack. They navigate through the context's dispatch, so the
 * caller can still drop a navigation that comes too late.
 */
import { CATEGORY_ID_DELIMITER } from '@framework/core/constants/catalogue';
import { navigationService } from '@framework/core/navigation/navigationService';
import { dangerouslyGetStoreInstance } from '@framework/core/store/instance';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import { setShopCategories } from '@framework/features/catalogue/model/actions';
import { prepareShopCategories } from '@framework/features/catalogue/model/categories';
import {
  selectIsShopCategoriesLoaded,
  selectShopCategories,
} from '@framework/features/catalogue/model/selectors';
import type { ProductDetailsModel } from '@framework/features/catalogue/model/types';
import type { CategoryLinkAnswer, ProductLinkAnswer } from '@framework/services/api/links.types';

import type { HandlerContext, HandlerInput } from '../model/types';
import { toPage, within } from './navigate';

/** Enough of the product for its screen to show while the details load. */
function toPlaceholderProduct(answer: ProductLinkAnswer): ProductDetailsModel | undefined {
  const { name, productCode, styleCode, 'max-price': price } = answer;
  // The placeholder is all or nothing: an empty name or code, or a price of 0, counts as missing
  // and the screen gets none.
  if (!price || !name || !productCode || !styleCode) return undefined;
  return {
    analyticsDataType: 'pdpProduct',
    name,
    currentProductCode: productCode,
    styleCode,
    price: {
      amount: price,
      finalAmount: price,
      currency: answer.currency ?? '',
      percentOff: answer.percentOff ?? 0,
    },
    productUrl: answer.productUrl ?? '',
    stockStatus: answer.stockStatus,
    collectionLabels: [],
    mediaItems: [],
    sizeItems: [],
    promotions: [],
    optionAttributes: [],
    chipsTags: [],
    styleRelatedProductsItems: [],
  };
}

export function productDetailsHandle({
  dispatchNavigationAction,
  productData,
}: HandlerContext & { productData: ProductLinkAnswer }) {
  const { productCode: sku = '', styleCode = '' } = productData;
  // Decoded once here, so the route's name and the placeholder's name agree.
  const name = decodeHTMLEntities(productData.name ?? '');
  const product = toPlaceholderProduct({ ...productData, name });
  // Name and product are left out when absent, but `sku` and `styleCode` are present even if
  // empty.
  const params = { sku, styleCode, ...(name && { name }), ...(product && { product }) };
  dispatchNavigationAction(toPage('productDetail', params, 'search'));
}

/**
 * The whole tree serves as the id and its last part as the title, so `women` and `shoes` joined by
 * the delimiter give the title `shoes`.
 */
export function productListHandle({
  dispatchNavigationAction,
  categoryData: { categoryTree },
}: HandlerContext & { categoryData: CategoryLinkAnswer }) {
  dispatchNavigationAction(
    toPage('productList', {
      categoryId: categoryTree,
      categoryTitle: categoryTree.split(CATEGORY_ID_DELIMITER).at(-1) ?? '',
      navigateFromLink: true,
      analyticsMetadata: {},
    }),
  );
}

export async function productSubcategoriesHandle({
  dispatchNavigationAction,
  networkService,
  query,
}: HandlerInput) {
  const store = dangerouslyGetStoreInstance();
  if (!store) return;

  // The screen reads the category's children from the store.
  if (!selectIsShopCategoriesLoaded(store.getState())) {
    // Fetched only when the store has no categories yet, and dispatched before the lookup below,
    // which reads the state afresh.
    const tree = await networkService.getShopCategories();
    store.dispatch(setShopCategories(prepareShopCategories(tree).preparedCategories));
  }

  // The check on `url_path` keeps a category without a path from matching a query without one,
  // since undefined equals undefined. If nothing matches, no navigation follows.
  const parentCategory = selectShopCategories(store.getState()).find(
    ({ id, url_path }) => id === query.id || (!!url_path && url_path === query.url_path),
  );
  if (parentCategory) dispatchNavigationAction(toPage('productSubcategories', { parentCategory }));
}

export async function productReviewHandle({
  dispatchNavigationAction,
  networkService,
  query,
}: HandlerInput) {
  // Missing parameters throw, which `LinkingService` turns into the error route. A complete link
  // with another action is ignored quietly by the next line.
  if (!query.bvaction || !query.bvproductId) throw new Error('Incorrect url params');
  if (query.bvaction !== 'rr_submit_review') return;

  // The link carries only a SKU, so the product is fetched for its style code and the tags that
  // the screen is given.
  const product = await networkService.getProductBySku(query.bvproductId);
  const tags = product.external_attributes?.tag_manager_attributes;
  const params = {
    sku: product.product_code,
    styleCode: product.style_code,
    name: tags?.name,
    category: tags?.category,
    pageAction: { name: 'openWriteReview' },
  } as const;
  // The shopper can write one review at a time, so an open one has to close first.
  const isWriting = navigationService.getIsScreenPresentInNavigation('submitReview');
  dispatchNavigationAction(
    isWriting ? within('search', 'productDetail', params) : toPage('productDetail', params),
  );
}
