/*
 * Gathers the fields that Exponea events have in common and sends the consent, category view and
 * page visit events built on them. Locale and currency come from the store, the brand from the
 * notifications service, and the location from the caller or the current screen. Consent choices
 * take a detour: they are dispatched as analytics events and come back through the event routing
 * to consentEventHandler. Customer identification stands apart and reports its own errors.
 */
import { call, put, select } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { injectNotificationsService } from '@framework/services/inject';
import type { Customer } from '@framework/services/notifications/NotificationService';

import { sendAnalyticsEvent } from '../model/actions';
import { getScreenNameInEnglish } from '../model/englishNames';
import type { EventOf, NamedEvent } from '../model/events';
import { prepareCategoriesArrayFromItemListName } from '../model/listNames';
import {
  createCategoriesListFromItemListName,
  type ExponeaCommonData,
  withoutBrand,
} from '../model/payloads/exponea';
import { prepareScreenTrackingData, readParam } from '../model/screenNames';
import { selectAnalyticsCurrency, selectAnalyticsLocale } from '../model/selectors';
import type { ItemListAttributes } from '../model/types';
import { reportProfileError } from './errors';
import { trackInExponea } from './sinks';

/**
 * The default argument lets callers such as the login handler pass nothing.
 */
export function* getExponeaAnalyticsCommonData({
  screenName,
}: { screenName?: string } = {}): Saga<ExponeaCommonData> {
  const { languageCode, countryCode } = yield* select(selectAnalyticsLocale);
  // Empty strings become undefined here. The screen-tracking saga runs only when no screen name
  // was given. countryCode must be a string, since toUpperCase is called on it: 'de' gives 'DE',
  // and '' gives undefined.
  return {
    brand: injectNotificationsService().analyticsBrandName,
    language: languageCode || undefined,
    market: countryCode.toUpperCase() || undefined,
    location: screenName || (yield* call(injectSagas().getScreenTrackingDataSaga)).screen_name,
    local_currency: (yield* select(selectAnalyticsCurrency)) || undefined,
  };
}

export function* getExponeaAnalyticsCategoriesCommonData({
  itemListName,
  itemListId,
}: ItemListAttributes): Saga<Record<string, string | undefined>> {
  return {
    categories_path: itemListName ?? '',
    ...createCategoriesListFromItemListName(itemListName),
    category_id: itemListId,
  };
}

export function* exponeaEventsSaga(event: NamedEvent): Saga {
  // Other event names pass through both checks without effect.
  if (event.name === 'consent') yield* call(injectSagas().consentEventHandler, event);
  if (event.name === 'view_category')
    yield* call(injectSagas().viewCategoryEventHandlerSaga, event);
}

export function* consentEventHandler({ name, data }: EventOf<'consent'>): Saga {
  const { languageCode, countryCode } = yield* select(selectAnalyticsLocale);
  // An empty country is sent as null and the code keeps its case, unlike in the common data.
  // Spreading false adds nothing, so a rejected consent has no valid_until key.
  yield* trackInExponea(name, {
    ...data,
    language: languageCode,
    market: countryCode || null,
    ...(data.action === 'accept' && { valid_until: 'unlimited' }),
  });
}

export function* sendExponeaConsentActionsSaga(choices: Partial<Record<string, boolean>>): Saga {
  // One event per category: { ads: true, stats: false } dispatches an 'accept' for ads, then a
  // 'reject' for stats. A category whose value is undefined counts as rejected.
  for (const [category, isGiven] of Object.entries(choices)) {
    yield* put(
      sendAnalyticsEvent({
        name: 'consent',
        data: { action: isGiven ? 'accept' : 'reject', category },
      }),
    );
  }
}

export function* viewCategoryEventHandlerSaga({ name, data }: EventOf<'view_category'>): Saga {
  const sagas = injectSagas();
  // The brand is taken out of the common data for this event. The category name is the last entry
  // of the list's path, or undefined when the path is empty.
  yield* trackInExponea(name, {
    ...withoutBrand(
      yield* call(sagas.getExponeaAnalyticsCommonData, {
        screenName: data.pageData?.trackingScreenName,
      }),
    ),
    ...(yield* call(sagas.getExponeaAnalyticsCategoriesCommonData, data)),
    category_name: prepareCategoriesArrayFromItemListName(data.itemListName).at(-1),
    category_listed_products: data.productIds,
  });
}

function getPageName({ currentRouteKey: route, params }: EventOf<'log_screen_view'>['data']) {
  // On a product list the search query wins over the category title, which is used when the query
  // is missing or empty.
  if (route === 'productList')
    return readParam(params, 'searchQuery') || readParam(params, 'categoryTitle');
  if (route === 'productSubcategories') return readParam(params, 'parentCategory', 'title');
  // The delivery method step is reported under the name of the secure checkout screen.
  return getScreenNameInEnglish(
    route === 'secureCheckoutDeliveryMethod' ? 'secureCheckout' : route,
  );
}

export function* sendExponeaPageVisitEventHandlerSaga({ data }: EventOf<'log_screen_view'>): Saga {
  const { languageCode, countryCode } = yield* select(selectAnalyticsLocale);
  // Derived from the event's own route and passed on, so the location describes the visited screen
  // and not the one current when the common data is read.
  const screenName = prepareScreenTrackingData({
    ...data,
    locale: languageCode,
    countryCode,
  }).screen_name;
  // Split off because this event sends the currency under the key 'currency' instead of
  // 'local_currency'.
  const { local_currency, ...common } = yield* call(injectSagas().getExponeaAnalyticsCommonData, {
    screenName,
  });
  yield* trackInExponea('page_visit', {
    ...common,
    pageName: getPageName(data),
    currency: local_currency,
  });
}

export function* identifyCustomerInExponeaSaga(customer: Customer): Saga {
  try {
    injectNotificationsService().identifyCustomer(customer);
  } catch (error) {
    // A synchronous failure is reported and goes no further, so the calling saga continues.
    reportProfileError(error);
  }
}
