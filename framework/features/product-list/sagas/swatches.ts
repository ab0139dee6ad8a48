/*
 * Completes the cards of a product list after the search has delivered them, first with the
 * details of a page and later with those of a colour that the shopper picks. Slow extras are
 * waited for only briefly, so a card can be stored without them. As the list may change during a
 * request, the sagas read the cards from the store again before they merge and store the result.
 * Some steps are called through the registry, so they can be replaced there.
 */
import { all, call, put, select } from 'typed-redux-saga';

import { selectFeatureToggles } from '@framework/core/app/selectors';
import { SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { selectUserCurrency } from '@framework/core/user/selectors';
import {
  addDetailsToPlpProductVariation,
  addProductDetailsToPlpProducts,
  addPromotionsToPlpProducts,
  type PlpVariationDetails,
} from '@framework/features/catalogue/model/cardDetails';
import {
  addProductDetailsSwatchesToPlpProducts,
  addSwatchesToPlpProducts,
} from '@framework/features/catalogue/model/cards';
import { prepareProductChipsTagsFromAmastyLabels } from '@framework/features/catalogue/model/chips';
import { prepareProductPromotions } from '@framework/features/catalogue/model/promotions';
import { selectProductDefaultSortOption } from '@framework/features/catalogue/model/searchSettings';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import type {
  ProductPromotionsEntry,
  ProductRecord,
  ProductReference,
  SearchHit,
} from '@framework/services/api/catalogue.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { listIdOf } from '../model/listId';
import { findVariation } from '../model/card';
import { selectCategoryProducts } from '../model/selectors';
import { searchTypeOf, whileListIsCurrent } from './requests';

export function* addSwatchesToPlpProductsSaga(
  cards: PlpProduct[],
  hits: SearchHit[],
): Saga<PlpProduct[] | null> {
  return yield* call(addSwatchesToPlpProducts, cards, hits);
}

export function* fetchPlpProductsSwatchesSaga(products: ProductReference[]): Saga<ProductRecord[]> {
  // The search hits have brought the swatches already.
  if ((yield* select(selectFeatureToggles))?.isFeatureAlgoliaSwatchesEnabled) return [];
  return yield* call(injectNetworkService().getProductsSwatches, products);
}

/**
 * Turns a function that returns a promise into a saga, the form in which `awaitBriefly` is given
 * its work here.
 */
function* ask<Answer>(send: () => Promise<Answer>): Saga<Answer> {
  return yield* call(send);
}

/**
 * `range` is the rest of the payload and goes to the merge unchanged, to tell it which cards are
 * concerned.
 */
function* loadDetails({
  payload: { products, ...range },
  meta,
}: ReturnType<typeof actions.fetchPlpProductsDetailsRequest>): Saga {
  // Takes promotions that arrive after the wait was given up. The cards are read at that moment,
  // so details stored in the meantime are kept and only the promotions are added.
  function* takeLate(promotions: ProductPromotionsEntry[]): Saga {
    const cards = yield* select(selectCategoryProducts, listIdOf(meta));
    const productData = addPromotionsToPlpProducts(cards, promotions);
    yield* put(actions.fetchPlpProductsDetailsSuccess({ productData }, meta));
  }

  try {
    // Without products this is `false`, and spreading `false` adds nothing. The success is still
    // stored, so a page with nothing to ask for does not stay unfinished.
    const details =
      products.length > 0 &&
      (yield* all({
        productPromotionsData: awaitBriefly(
          () => ask(() => injectNetworkService().getProductPromotions(products)),
          takeLate,
        ),
        productSwatchesData: call(injectSagas().fetchPlpProductsSwatchesSaga, products),
      }));
    // Read only now, as further pages may have been added meanwhile.
    const productsList = yield* select(selectCategoryProducts, listIdOf(meta));
    const userCurrency = yield* select(selectUserCurrency);
    const productData = addProductDetailsToPlpProducts({
      productsList,
      userCurrency,
      ...details,
      ...range,
    });
    yield* put(actions.fetchPlpProductsDetailsSuccess({ productData }, meta));
  } catch (error) {
    yield* put(actions.fetchPlpProductsDetailsFailure(error, meta));
  }
}

/** Stops when the list reloads: details are stored by a card's position, where another card may be then. */
export function* fetchPlpProductsDetailsSaga(
  action: ReturnType<typeof actions.fetchPlpProductsDetailsRequest>,
): Saga {
  yield* whileListIsCurrent(action, () => loadDetails(action));
}

/** Finds a card's other colours by searching for its style code. */
export function* addAlgoliaSwatchesVariantsToPlpProductSaga({
  currentProduct,
  ...request
}: actions.VariationRequest & { currentProduct: PlpProduct }): Saga<PlpProduct | null> {
  // The search runs under the general search category with the default sorting. The list's own
  // category and filters are not passed on, as they could hide the other colours.
  const searchType = searchTypeOf(request);
  const sortBy = yield* select(selectProductDefaultSortOption(searchType));
  const { items } = yield* call(
    injectNetworkService().getProductsList,
    SEARCH_CATEGORY_ID,
    { sortBy },
    0,
    searchType,
    request.styleCode,
  );
  return addProductDetailsSwatchesToPlpProducts({
    product: currentProduct,
    productsWithSwatchesData: items,
  });
}

/**
 * Asks for three kinds of details at once. One that does not come in time is `undefined` and is
 * left out of the result.
 */
function* fetchVariationDetails(
  product_code: string,
  style_code: string,
): Saga<PlpVariationDetails> {
  const api = injectNetworkService();
  const briefly = <Answer>(send: () => Promise<Answer>) => awaitBriefly(() => ask(send));
  const { offers, labels, records } = yield* all({
    offers: briefly(() => api.getProductPromotions([{ product_code }])),
    labels: briefly(() => api.getProductChips({ product_code })),
    records: briefly(() => api.getAnalyticsMetadataByProductIds([{ style_code, product_code }])),
  });
  // An empty answer differs from none: with `labels` as `[]` the product is unknown and the colour
  // fails, while with both `undefined` it continues without promotions and chips.
  if (offers?.length === 0 || labels?.length === 0)
    throw new Error(`The catalogue does not know ${product_code}`);
  const tagManagerAttributes = records?.[0]?.external_attributes?.tag_manager_attributes;
  // A missing key tells the merge that nothing was learned, whereas an empty value would pass for
  // an answer and could replace what the card has.
  return {
    ...(offers && { promotions: prepareProductPromotions(offers[0]?.promotions) }),
    ...(labels && { chipsTags: prepareProductChipsTagsFromAmastyLabels(labels[0]?.amasty_labels) }),
    ...(tagManagerAttributes && { tagManagerAttributes }),
  };
}

/**
 * Loads a colour in two steps: it completes the card's variations if the wanted one is lacking,
 * then fetches the details of that colour. Any error, such as a position without a card, ends in
 * the failure action.
 */
export function* fetchPlpProductVariationDetailsSaga({
  payload,
  meta,
}: ReturnType<typeof actions.fetchPlpProductVariationDetailsRequest>): Saga {
  const listId = listIdOf(meta);
  const { productItemIndex, productCode, styleCode } = payload;
  try {
    const card = (yield* select(selectCategoryProducts, listId))[productItemIndex];
    if (!card) throw new Error(`The list has no card ${productItemIndex}`);

    // Both conditions are needed: the other colours have been searched for, and the wanted one is
    // among them. Otherwise the search runs, even for a colour found before it.
    const isKnown = card.isAlgoliaSwatchesLoaded && findVariation(card, productCode);
    const completed = isKnown
      ? null
      : yield* call(injectSagas().addAlgoliaSwatchesVariantsToPlpProductSaga, {
          ...payload,
          currentProduct: card,
        });
    const { id: cardId } = card;
    const details = yield* fetchVariationDetails(productCode, styleCode);

    // The card may have turned to another colour meanwhile, which must not be undone.
    const latest =
      (yield* select(selectCategoryProducts, listId)).find(({ id }) => id === cardId) ?? card;
    // Everything except the variations comes from the latest card. The variations come from the
    // search if there was one, since the card in the store does not have them yet.
    const updatedProduct = addDetailsToPlpProductVariation({
      product: { ...latest, variations: (completed ?? latest).variations },
      isAlgoliaSwatchesLoaded: true,
      targetVariationCode: productCode,
      details,
    });
    yield* put(
      actions.fetchPlpProductVariationDetailsSuccess(
        { productItemIndex, updatedProduct, selectedVariationCode: productCode },
        meta,
      ),
    );
  } catch (error) {
    yield* put(actions.fetchPlpProductVariationDetailsFailure(error, meta));
  }
}
