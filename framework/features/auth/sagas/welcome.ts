/*
 * Runs what has to follow once a session exists: analytics, personalisation, loyalty, cart and
 * other customer data. welcome picks the guest or the customer list by isGuest and takes its steps
 * in order, each through runStep and awaitBriefly. The Login object is the one input that all
 * steps share; whatever else they need they read from the store or the injected services. Some
 * steps wait for the saga they call, while others only dispatch a request or spawn a task and so
 * end at once.
 */
import { all, call, put, select, spawn } from 'typed-redux-saga';

import {
  selectCurrentCountryThreeCharAbbreviation,
  selectFeatureToggles,
  selectPermissionsSetupIsFinished,
} from '@framework/core/app/selectors';
import { configurableHomeScreenSettings } from '@framework/core/constants/content';
import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { guarded } from '@framework/core/sagas/watchers';
import {
  fetchSavedPaymentMethodsRequest,
  fetchUserDetailsRequest,
  resetLocallyLastUsedPaymentMethod,
  setGuestCheckoutEmail,
} from '@framework/core/user/actions';
import { selectLanguageOrDefault } from '@framework/core/user/selectors';
import {
  fetchShoppingCartInfoRequest,
  removeShoppingCart,
} from '@framework/features/bag/model/actions';
import { fetchConfigurablePageStructureRequest } from '@framework/features/content/model/actions';
import { fetchWishlistRequest } from '@framework/features/favourites/model/actions';
import { mergeMyFitRequest } from '@framework/features/my-fit/model/actions';
import type { AuthTokenResponse } from '@framework/services/api/auth.types';
import {
  injectCrashlyticsService,
  injectPersonalizationService,
  injectSecureUserStorageService,
} from '@framework/services/inject';

import { userAuthSuccess } from '../model/actions';

export interface Login {
  isGuest: boolean;
  isInCheckout: boolean;
  answer: AuthTokenResponse;
  /** The address that was stored with the tokens, and the one it replaced. */
  email: string;
  previousEmail: string;
  phone?: string;
}

/**
 * The result is unknown because nobody reads it. That lets plain functions such as
 * identifyToCrashReporter stand in the same list as generators.
 */
type Step = (login: Login) => unknown;

function* setPersonalisationUserType({ isGuest }: Login): Saga {
  // Toggles that have not been loaded count as switched off, so the evaluator is set in that case
  // too.
  if ((yield* select(selectFeatureToggles))?.isFeatureDyApiEnabled) return;
  // The arrow function keeps the method bound to its service; passing the bare method to `call`
  // would lose `this`.
  yield* call(() =>
    injectPersonalizationService().setEvaluatorByName('userType', isGuest ? 'guest' : 'user'),
  );
}

function* loadPlendorProgress(): Saga {
  yield* call(injectSagas().fetchPlendorProgressSaga);
}

function* refreshFirstOrder({ email }: Login): Saga {
  yield* call(injectSagas().refreshUserFirstOrderDataSaga, email);
}

/**
 * A guest is reported with the address that the new session replaced, a customer with her own.
 */
function* updateAnalyticsUser({ isGuest, answer, email, previousEmail }: Login): Saga {
  yield* call(injectSagas().updateAnalyticsUserPropertiesSaga, {
    jwt: answer.accessToken,
    type: isGuest ? ('guest' as const) : ('loggedIn' as const),
    userEmail: isGuest ? previousEmail : email,
  });
}

function* identifyInExponea({ email, phone }: Login): Saga {
  // With "kwt" and "en" the market becomes "KWT" and the language "KWT_en". Without a country both
  // stay undefined, so no half-built language code is sent.
  const market = (yield* select(selectCurrentCountryThreeCharAbbreviation))?.toUpperCase();
  const language = market && `${market}_${yield* select(selectLanguageOrDefault)}`;
  yield* call(injectSagas().identifyCustomerInExponeaSaga, { email, market, language, phone });
}

function identifyToCrashReporter({ isGuest, email }: Login) {
  const crashlytics = injectCrashlyticsService();
  // Takes the address out of the data set earlier and keeps the other fields. A guest who follows
  // a customer is thus not reported under that customer's address.
  const { email: _previous, ...anonymous } = crashlytics.crashlyticUserData ?? {};
  crashlytics.captureUserData(isGuest ? anonymous : { ...anonymous, email });
}

function* keepDeviceKey({ email, previousEmail }: Login): Saga {
  // After a guest session the previous address says nothing about who used the device before, so
  // the separately saved address is taken. When one customer directly follows another,
  // previousEmail already names the last one.
  const isAfterGuest = !previousEmail || previousEmail === 'GUEST_USER';
  const lastCustomer = isAfterGuest
    ? injectSecureUserStorageService().savedUserEmail
    : previousEmail;
  // Spawned, so the step ends at once and the key exchange goes on after welcome has finished.
  // Code that depends on the key must wait for its own sign of success.
  yield* spawn(guarded(injectSagas().rsaAuthSaga), lastCustomer ?? '', email);
}

function* reportPushPermission({ isGuest }: Login): Saga {
  // On the first run a guest has not been asked for the permission yet.
  if (isGuest && !(yield* select(selectPermissionsSetupIsFinished))) return;
  yield* call(injectSagas().updateNotificationsPermissionStatusSaga);
}

function* loadLinkedEGiftCard(): Saga {
  yield* call(injectSagas().eGiftFetchLinkedSaga);
}

function* mergeFavourites(): Saga {
  yield* put(fetchWishlistRequest({ shouldMergeGuestItemsWithAPIs: true }));
}

/**
 * The two calls run one after the other and take different addresses: the one in the token answer,
 * then the one stored with the tokens.
 */
function* lookForIlvoCard({ answer, email }: Login): Saga {
  yield* call(injectSagas().setShowIlvoLoyaltyScreenSaga, answer.email);
  yield* call(injectSagas().fetchEmailOstrelleInfoSaga, email);
}

/** Home depends on the customer's loyalty tier. It is not in view now, so the sign-in does not wait. */
function* reloadHomePage(): Saga {
  // Neither branch waits for content: spawn detaches its task, and put merely dispatches the
  // request.
  if ((yield* select(selectFeatureToggles))?.isFeatureSuperCategoriesEnabled) {
    yield* spawn(guarded(injectSagas().fetchHomeShopCategoriesSaga));
  } else {
    yield* put(fetchConfigurablePageStructureRequest(configurableHomeScreenSettings));
  }
}

function* loadCustomerData({ isInCheckout }: Login): Saga {
  // During checkout the cart in hand is kept and only refreshed. Otherwise the removal must come
  // before the fetch request, or it could discard the newly fetched cart.
  if (!isInCheckout) yield* put(removeShoppingCart());
  yield* put(fetchShoppingCartInfoRequest());
  yield* put(fetchUserDetailsRequest({ shouldUpdatePhoneNumberInExponea: false }));
  yield* put(resetLocallyLastUsedPaymentMethod());
  yield* put(fetchSavedPaymentMethodsRequest());
  yield* put(setGuestCheckoutEmail(null));
  yield* put(mergeMyFitRequest());
}

/** For steps that need nothing of each other. */
const together = (...steps: Step[]) =>
  function* startTogether(login: Login): Saga {
    // `all` cancels its remaining effects as soon as one throws. Each step therefore has its own
    // awaitBriefly, so that one failure does not take the others with it.
    yield* all(steps.map((step) => awaitBriefly(() => runStep(step, login))));
  };

const GUEST_STEPS: Step[] = [
  setPersonalisationUserType,
  refreshFirstOrder,
  updateAnalyticsUser,
  reportPushPermission,
  identifyToCrashReporter,
];

/**
 * The order is the order of starting. Only the steps inside `together` overlap while they are
 * being waited for.
 */
const CUSTOMER_STEPS: Step[] = [
  keepDeviceKey,
  setPersonalisationUserType,
  together(loadPlendorProgress, refreshFirstOrder, loadLinkedEGiftCard, lookForIlvoCard),
  updateAnalyticsUser,
  identifyToCrashReporter,
  mergeFavourites,
  identifyInExponea,
  reportPushPermission,
  reloadHomePage,
  loadCustomerData,
];

/**
 * `call` runs a generator step to its end and simply invokes a plain function, so both kinds of
 * step pass through here.
 */
function* runStep(step: Step, login: Login): Saga {
  yield* call(step, login);
}

/** The shopper is signed in by now: a step that fails or stays silent holds up no other. */
export function* welcome(login: Login): Saga {
  for (const step of login.isGuest ? GUEST_STEPS : CUSTOMER_STEPS)
    yield* awaitBriefly(() => runStep(step, login));
  // Dispatched after the last step has ended or been given up, and for customers only.
  if (!login.isGuest) yield* put(userAuthSuccess());
}
