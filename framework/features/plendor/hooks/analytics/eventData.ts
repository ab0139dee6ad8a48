/*
 * Prepares store data for analytics events and sends it. Two plain functions pick fields out of
 * the state, and the hook returns a function that reads the store at the moment of the call and
 * passes the result on.
 */
import { useStore } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import type { RootState } from '@framework/core/registry';
import { selectUserCurrencyEn } from '@framework/core/user/selectors';
import type { PlainEventName } from '@framework/features/analytics/model/events';
import { prepareListAttributesArray } from '@framework/features/analytics/model/items';
import {
  selectAnalyticsFirstTimeTransactionValue,
  selectItemListAttributesForProductsInContext,
} from '@framework/features/analytics/model/selectors';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import { selectShoppingCartTransformedData } from '@framework/features/bag/model/selectors';

export const firstTimeOf = (state: RootState) => ({
  first_time_transaction: selectAnalyticsFirstTimeTransactionValue(state),
});

/**
 * A bag that is not there gives an empty product list instead of failing. The first-time field is
 * already included, so callers need not add it.
 */
export function bagOf(state: RootState) {
  const products = selectShoppingCartTransformedData(state)?.items ?? [];
  const lists = selectItemListAttributesForProductsInContext(state, 'cart');
  return {
    ...firstTimeOf(state),
    products,
    listAttributesArray: prepareListAttributesArray(products, lists),
    currency: selectUserCurrencyEn(state),
  };
}

/** The data is read when an event is sent, so that no screen redraws for the sake of its events. */
export function useReport() {
  // Unlike useSelector, useStore does not subscribe the component to changes. The describe
  // callback gets the whole state, so bagOf or firstTimeOf can be passed as it stands.
  const store = useStore<RootState>();
  const send = useSendAnalyticsEvent();
  return useStaticCallback((name: PlainEventName, describe: (state: RootState) => object) =>
    send({ name, data: describe(store.getState()) }),
  );
}
