/*
 * Loads the product page and the data around it: bag, delivery, attributes, reviews and loyalty
 * progress. The product data is the one part the page can't do without, so its failure fails the
 * page, while the side data are loaded through awaitBriefly. Bag and attributes that are ready go
 * into the success action, and takeLate can send them in an action of their own. Reviews are
 * stored by their own saga, which the page saga calls for the shown product and spawns for its
 * other colours.
 */
import { all, call, put, select, spawn } from 'typed-redux-saga';

import { selectShortProductDescriptionConfig } from '@framework/core/app/selectors';
import { hasErrorCode, hasStatus } from '@framework/core/errors/RequestError';
import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { guarded } from '@framework/core/sagas/watchers';
import { selectIsGuest } from '@framework/core/user/selectors';
import {
  cancelMeasureFlowPerformance,
  markFlowPerformanceMetricAsCompleted,
  startMeasureFlowPerformance,
} from '@framework/features/analytics/model/actions';
import { selectShoppingCartToken } from '@framework/features/bag/model/selectors';
import { parseLink, prepareIndirectLink } from '@framework/features/deep-links/model/paths';
import { fetchCustomerProductReviewsRequest } from '@framework/features/reviews/model/actions';
import { getReviewParams } from '@framework/features/reviews/shared/getReviewParams';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { productNotFoundEvent } from '../model/notFoundEvent';

/**
 * Taken from the action creator, so that the loaders below and the action can't drift apart.
 */
type ProductSideData = ReturnType<typeof actions.receiveLateProductDetails>['payload'];
type PageRequest = ReturnType<typeof actions.fetchProductDetailsPageRequest>;

/**
 * A given style code, or a request without a page URL, is returned as it is, with no network call.
 * Otherwise the URL is resolved to a deep link and the code is read from its query: a 'PDP' answer
 * whose link has styleCode=12 gives '12', and an answer of another type gives an empty string.
 */
async function resolveStyleCode({ styleCode, productPageUrl }: PageRequest['payload']) {
  if (styleCode || !productPageUrl) return styleCode;
  const url = prepareIndirectLink(productPageUrl);
  const answer = await injectNetworkService().getDeepLink({ url });
  const link = answer && answer.type === 'PDP' ? answer.deeplink : '';
  return parseLink(link ?? '').query.styleCode ?? '';
}

/**
 * The cart is fetched once and handed on to the delivery saga, which would otherwise request it
 * again. The SKUs and the delivery data are returned together, after both steps have finished.
 */
function* loadBagAndDelivery(productCode: string): Saga<ProductSideData> {
  const token = yield* select(selectShoppingCartToken);
  const cartData = yield* call(() => injectNetworkService().getCartInfo(token));
  const deliveryShipping = yield* call(injectSagas().getProductDetailsDeliveryShippingDataSaga, {
    productCode,
    cartData,
  });
  return { deliveryShipping, cartItemSkus: cartData.cart?.items?.map(({ sku }) => sku) ?? [] };
}

/**
 * Only the 'dynamic_attributes' setting needs this request. With another setting, or none, the
 * field is undefined and the network is left alone.
 */
function* loadAttributesForDescription(productCode: string): Saga<ProductSideData> {
  const config = yield* select(selectShortProductDescriptionConfig);
  if (config?.type !== 'dynamic_attributes') return { productDetailsInfo: undefined };
  const load = () => injectNetworkService().getProductDetailsInfo({ productCode });
  return { productDetailsInfo: yield* call(load) };
}

export function* fetchProductDetailsPageSaga({ payload, meta }: PageRequest): Saga {
  const { sku } = payload;
  const sagas = injectSagas();
  const reviewsOf = (productCodes: string[]) =>
    actions.fetchProductDetailsReviewsRequest({ productCodes }, meta);
  // Takes the same shape as the loaders return and keeps the meta of the page request, so that the
  // data can be matched to the right page.
  function* takeLate(sideData: ProductSideData): Saga {
    yield* put(actions.receiveLateProductDetails(sideData, meta));
  }

  try {
    // Comes first because the page request needs the code, and before the measurement starts, so
    // the link lookup isn't counted in it.
    const styleCode = yield* call(resolveStyleCode, payload);
    const isGuest = yield* select(selectIsGuest);
    yield* put(startMeasureFlowPerformance('ProductDetailPage'));
    const ownReviews = fetchCustomerProductReviewsRequest({ productCodes: [sku] });
    // The entries run in parallel. Only three results are read here; the others are in the list so
    // that they start together with the page. For a guest the spread of false adds no tier entry.
    const { data, bag, attributes } = yield* all({
      data: call(() => injectNetworkService().getProductDetailsPage({ sku, styleCode })),
      bag: awaitBriefly(() => loadBagAndDelivery(sku), takeLate),
      attributes: awaitBriefly(() => loadAttributesForDescription(sku), takeLate),
      reviews: awaitBriefly(() => sagas.fetchProductDetailsReviewsSaga(reviewsOf([sku]))),
      ...(!isGuest && { tier: awaitBriefly(sagas.fetchPlendorProgressSaga) }),
      ownReviews: awaitBriefly(() => sagas.fetchCustomerProductReviews(ownReviews)),
    });
    yield* put(markFlowPerformanceMetricAsCompleted('product_details_page_loaded'));

    // The other colours are known only from the page's answer. Their reviews are spawned, so they
    // don't hold back the success action below and go on if this saga is cancelled.
    const otherColours = data.style_related_products?.map((each) => each.product_code) ?? [];
    yield* spawn(guarded(sagas.fetchProductDetailsReviewsSaga), reviewsOf(otherColours));
    // Spreading undefined adds nothing, so side data that are missing simply leave their fields
    // out.
    yield* put(actions.fetchProductDetailsPageSuccess({ data, ...bag, ...attributes }, meta));
  } catch (error) {
    yield* put(cancelMeasureFlowPerformance('ProductDetailPage'));
    // A 404 sends this event in addition to the failure action, not in its place.
    if (hasStatus(error, 404)) yield* put(productNotFoundEvent(payload));
    yield* put(actions.fetchProductDetailsPageFailure(error, meta));
  }
}

export function* fetchProductDetailsInfoSaga({
  payload,
  meta,
}: ReturnType<typeof actions.fetchProductDetailsInfoRequest>): Saga {
  try {
    const info = yield* call(() => injectNetworkService().getProductDetailsInfo(payload));
    yield* put(actions.fetchProductDetailsInfoSuccess(info, meta));
  } catch (error) {
    yield* put(actions.fetchProductDetailsInfoFailure(error, meta));
  }
}

/**
 * Sends one request for each product code and stores the answers under their codes. An error ends
 * in the failure action and is not thrown, so callers such as the page saga can't learn of it from
 * the call.
 */
export function* fetchProductDetailsReviewsSaga({
  payload,
  meta,
}: ReturnType<typeof actions.fetchProductDetailsReviewsRequest>): Saga {
  try {
    const params = yield* getReviewParams();
    const load = async (productCode: string) => {
      // The shared params come first, so the code, the offset and the newest-first order win over
      // fields of the same name.
      const query = { ...params, productCode, offset: 0, sort: 'SubmissionTime:Desc' };
      const summary = await injectNetworkService()
        .getProductReviewsForProduct(query)
        .catch((error: unknown) => {
          // An empty answer, which must not take the other colours' ratings.
          if (hasErrorCode(error, 'ERROR_UNEXPECTED_ANSWER')) return null;
          // Any other error rejects the whole batch, and then no summary of this request is
          // stored.
          throw error;
        });
      return [productCode, summary] as const;
    };
    // For codes A and B, where B has an empty answer, the action carries { A: summary, B: null }.
    // No codes at all give an empty object.
    const summaries = yield* call(() => Promise.all(payload.productCodes.map(load)));
    yield* put(actions.fetchProductDetailsReviewsSuccess(Object.fromEntries(summaries), meta));
  } catch (error) {
    yield* put(actions.fetchProductDetailsReviewsFailure(error, meta));
  }
}
