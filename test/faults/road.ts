import { globSync } from 'node:fs';
import path from 'node:path';

import { initializeAppRequest } from '@framework/core/app/actions';
import type { RootState } from '@framework/core/registry';
import { getRequestKey } from '@framework/core/requests/requestKey';
import {
  addItemToShoppingCartRequest,
  fetchShoppingCartRequest,
  getShoppingCartStockInformationRequest,
} from '@framework/features/bag/model/actions';
import * as checkout from '@framework/features/checkout/model/actions';
import { selectIsOrderSummarySectionVisible } from '@framework/features/checkout/model/selectors/sections';
import { fetchProductDetailsPageRequest } from '@framework/features/product-details/model/actions';
import { selectProductDetails } from '@framework/features/product-details/model/selectors';
import * as list from '@framework/features/product-list/model/actions';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { findProduct } from '@sandbox/data/catalogue/products.ts';
import { ordersOf } from '@sandbox/data/orders/orders.ts';
import type { RecordedRequest } from '@sandbox/world/Traffic.ts';

import type { TestApp } from '../app';
import { ADDRESS, CONTACT, newCard, PYJAMAS } from '../checkout';

const sku = EXAMPLE.sized;
const bras = { categoryId: 'Lingerie > Bras' };
const method = { carrier_code: 'tervalodelivery', method_code: 'armx_s01' };

export const runningRequests = ({ loading }: RootState) =>
  Object.keys(loading).filter((key) => loading[key]?.default);

/** Requests that differ only in a product's or an order's code count as one. */
export const nameOf = ({ method, path, query }: RecordedRequest) =>
  [method, path.replace(/\/[^/]*[A-Z\d][^/]*/g, '/:code'), query.context].join(' ').trim();

/** Null when there was none, also where a lost session took the start's empty slot with it. */
export const startUpError = ({ error }: RootState) =>
  error[getRequestKey(initializeAppRequest)]?.default?.error ?? null;

const selectors = globSync('framework/**/{*[sS]electors.ts,selectors/*.ts}')
  .flatMap((file) => Object.entries(jest.requireActual<object>(path.resolve(file))))
  .filter(([name, select]) => name.startsWith('select') && typeof select === 'function');

/**
 * A selector that throws takes down the screen that reads it, so they stand in for the screens.
 * A few always throw for want of an argument: compare with what a sound app gives.
 */
export const brokenSelectors = (app: TestApp) =>
  selectors.flatMap(([name, select]) => {
    try {
      app.select(select);
      return [];
    } catch {
      return name;
    }
  });

/** What the screens ask for between start-up and the confirmation. Each step can be tried again. */
export function mainRoad(app: TestApp): Record<string, () => Promise<unknown>> {
  const { request, select } = app;
  return {
    async list() {
      await app.dispatch(list.initProductCategoryStore());
      await request(list.fetchProductsRequest(bras));
    },
    product: () =>
      request(
        fetchProductDetailsPageRequest(
          { sku, styleCode: findProduct(sku)?.style.code },
          { stateBranchName: 'productDetails', reducerId: sku },
        ),
      ),
    add: () =>
      request(
        addItemToShoppingCartRequest({
          productCode: sku,
          productVariantCode: PYJAMAS,
          productDetailsData: select((state) => selectProductDetails(state, sku).data),
        }),
      ),
    bag: () => request(fetchShoppingCartRequest({ needToUpdateAppliedCoupon: true })),
    stock: () => request(getShoppingCartStockInformationRequest()),
    checkout: () =>
      request(checkout.fetchAggregatedInformationRequest({ guestEmail: CONTACT.email })),
    couriers: () => request(checkout.fetchShippingMethodsRequest(ADDRESS)),
    delivery: () =>
      request(checkout.saveShippingInformationRequest({ addressData: ADDRESS, method })),
    contact: () => request(checkout.saveContactInformationRequest(CONTACT)),
    card: () => request(checkout.savePaymentMethodInformationRequest(newCard())),
    async pay() {
      if (!select(selectIsOrderSummarySectionVisible)) throw new Error('The page offers no button');
      await request(checkout.placeOrderRequest());
    },
    confirmation: () =>
      request(
        checkout.fetchOrderRequest({
          orderId: String(ordersOf(app.world).at(-1)?.id),
        }),
      ),
  };
}
