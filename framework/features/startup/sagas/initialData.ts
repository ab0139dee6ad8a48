import { all, call, delay, put, race, select, spawn, take } from 'typed-redux-saga';

import {
  fetchAppConfigurationSuccess,
  fetchCountriesRequest,
  fetchLanguageDataRequest,
  fetchProductReviewConfigRequest,
  setInitialSetupIsCompleted,
  updateAppDataFailure,
  updateAppDataSuccess,
} from '@framework/core/app/actions';
import {
  selectFeatureToggles,
  selectIsAppMaintenance,
  selectLanguages,
  selectOnboardingCompleted,
  selectUpdatesMandatory,
} from '@framework/core/app/selectors';
import { configurableHomeScreenSettings } from '@framework/core/constants/content';
import { DEFAULT_COUNTRY } from '@framework/core/constants/market';
import { patience } from '@framework/core/constants/patience';
import { injectSagas } from '@framework/core/registry';
import { afterHome } from '@framework/core/sagas/afterHome';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { guarded } from '@framework/core/sagas/watchers';
import { fetchSavedPaymentMethodsRequest, setCountry } from '@framework/core/user/actions';
import {
  selectCountry,
  selectCountryThreeLetterAbbreviation,
  selectIsGuest,
  selectLanguage,
} from '@framework/core/user/selectors';
import { startMeasureFlowPerformance } from '@framework/features/analytics/model/actions';
import {
  fetchFreeDeliveryDataRequest,
  fetchShoppingCartRequest,
} from '@framework/features/bag/model/actions';
import { fetchProductSearchSettingsRequest } from '@framework/features/catalogue/model/actions';
import { fetchConfigurablePageStructureRequest } from '@framework/features/content/model/actions';
import { fetchWishlistTotalsRequest } from '@framework/features/favourites/model/actions';
import {
  injectCrashlyticsService,
  injectNetworkService,
  injectPersonalizationService,
} from '@framework/services/inject';

export function* fetchAppConfigurationSaga(): Saga {
  const market = (yield* select(selectCountry)) ?? DEFAULT_COUNTRY;
  const configuration = yield* call(() => injectNetworkService().getFrontendConfiguration(market));
  yield* put(fetchAppConfigurationSuccess(configuration));
}

/** The first run stored these lists. Without the market's codes, home would be that of Kuwait. */
function* replaceLostLists(language: string): Saga {
  if ((yield* select(selectLanguages)).length === 0) yield* put(fetchLanguageDataRequest());
  if (!(yield* select(selectCountryThreeLetterAbbreviation)))
    yield* awaitBriefly(() => injectSagas().fetchCountriesSaga(fetchCountriesRequest(language)));
}

/** In the first run the shopper can go back and choose another market while the departments load. */
function* loadDepartments(): Saga {
  yield* race([call(injectSagas().fetchHomeShopCategoriesSaga), take(setCountry)]);
}

function* loadHomePage(): Saga {
  yield* put(startMeasureFlowPerformance('HomePage'));
  yield* put(startMeasureFlowPerformance('HomePageWithTabBar'));
  if ((yield* select(selectFeatureToggles))?.isFeatureSuperCategoriesEnabled) {
    // If the departments are late, home waits for them itself, and the shopper has the other tabs.
    yield* awaitBriefly(loadDepartments);
  } else {
    yield* put(fetchConfigurablePageStructureRequest(configurableHomeScreenSettings));
  }
}

function* startPersonalisationSdk(language: string, country?: string | null): Saga {
  if ((yield* select(selectFeatureToggles))?.isFeatureDyApiEnabled) return;
  yield* call(() => injectPersonalizationService().init());
  if (country) {
    yield* call(() => injectPersonalizationService().sendUserData(language, country.toLowerCase()));
  }
}

/** Welcome pages that come late are left out: they would cover what the shopper has begun. */
function* loadSteppers(): Saga {
  // In the first run their answer follows another, and they are shown only then: so they get twice the time.
  const answers = (yield* select(selectOnboardingCompleted)) ? 1 : 2;
  yield* race([call(injectSagas().initAppStepperSaga), delay(answers * patience.ms)]);
  yield* call(injectSagas().completeOnboardingForAndroidSaga);
}

/** Loads what home can do without. A screen that is opened sooner asks for its own. */
function* loadForOtherScreens(language: string): Saga {
  const sagas = injectSagas();
  yield* call(afterHome);
  // Product carousels further down on home need the search settings.
  yield* put(fetchProductSearchSettingsRequest());
  yield* call(sagas.initializePaymentsSaga);
  yield* put(fetchShoppingCartRequest({ needToUpdateCrashlyticsUserData: true }));
  yield* put(fetchProductReviewConfigRequest());
  yield* spawn(guarded(sagas.fetchMissingFirstOrderDataSaga));
  yield* spawn(guarded(sagas.homePageMeasureCartPerformance));
  yield* put(fetchCountriesRequest(language));
  yield* put(fetchFreeDeliveryDataRequest());
  if (yield* select(selectIsGuest)) return;
  yield* put(fetchSavedPaymentMethodsRequest());
  yield* put(fetchWishlistTotalsRequest());
  yield* spawn(guarded(sagas.homePageMeasureWishlistPerformance));
}

/** Loads what depends on the language and the market. The failure of a step it waits for ends it. */
export function* getAppInitialDataSaga(): Saga {
  const sagas = injectSagas();
  const language = yield* select(selectLanguage);
  if (!language || !(yield* select(selectCountry))) return;

  yield* call(fetchAppConfigurationSaga);
  // Neither screen needs more, and both stay until the app is started anew.
  if ((yield* select(selectIsAppMaintenance)) || (yield* select(selectUpdatesMandatory))) return;

  yield* call(replaceLostLists, language);
  yield* call(sagas.initiGoogleServiceApiSaga);
  yield* call(sagas.initOlapicServiceSaga);
  yield* call(sagas.initializeTokenSaga);
  const isSignedIn = !(yield* select(selectIsGuest));
  const country = yield* select(selectCountryThreeLetterAbbreviation);

  yield* awaitBriefly(() => startPersonalisationSdk(language, country));
  yield* spawn(guarded(loadForOtherScreens), language);
  // Sent together, as none needs another's answer, and each would add a round trip.
  yield* all([
    awaitBriefly(sagas.initializeDyApiTokens),
    call(loadSteppers),
    ...(isSignedIn ? [awaitBriefly(sagas.fetchPlendorProgressSaga)] : []),
    call(loadHomePage),
  ]);
  yield* put(setInitialSetupIsCompleted());
}

export function* updateAppInitialData(): Saga {
  try {
    yield* call(getAppInitialDataSaga);
    yield* put(updateAppDataSuccess());
  } catch (error) {
    injectCrashlyticsService().log('updateAppInitialData', error, 'info');
    yield* put(updateAppDataFailure(error));
  }
}
