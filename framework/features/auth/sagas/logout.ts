/*
 * Ends sessions, by signing out or by deleting the account. Both ways lead to performLogoutSaga,
 * which gives a guest a short ending and takes a customer through the removal of her tokens, the
 * reset of the stores and the clean-up of other services. The session lives in two places, secure
 * storage and the store, and for a customer storage is emptied of tokens before the store is told.
 * The reset of the stores is a saga of its own because openSession also runs it when someone else
 * signs in over a customer's session.
 */
import { call, put, select } from 'typed-redux-saga';

import { navigationService } from '@framework/core/navigation/navigationService';
import { injectSagas } from '@framework/core/registry';
import { sessionEnded } from '@framework/core/sagas/session';
import type { Saga } from '@framework/core/sagas/types';
import { resetStoresToInitialState } from '@framework/core/store/reset';
import {
  logoutFailure,
  logoutSuccess,
  resetPaymentsData,
  resetUserDetails,
  setAuthorization,
} from '@framework/core/user/actions';
import { selectIsUserAuthorized, selectLoginType } from '@framework/core/user/selectors';
import { resetUserSpecificAnalyticsData } from '@framework/features/analytics/model/actions';
import { eGiftClearLinkedCard } from '@framework/features/egift/model/actions';
import { addProductListToFavorites } from '@framework/features/favourites/model/actions';
import { selectGuestFavorites } from '@framework/features/favourites/model/selectors';
import { resetIlvoData } from '@framework/features/ilvo/model/actions';
import { selectIsMyFitMergeDue } from '@framework/features/my-fit/model/selectors';
import { resetBenefitsData } from '@framework/features/plendor/model/actions';
import { resetProductReviewData } from '@framework/features/reviews/model/actions';
import { isAndroid } from '@framework/platform/os';
import {
  injectCrashlyticsService,
  injectNetworkService,
  injectSecureUserStorageService,
  injectSocialAuthService,
} from '@framework/services/inject';

import { deleteAccountFailure, deleteAccountSuccess } from '../model/actions';
import { setIsPublicRSASaved } from '../model/biometrics';

export function* resetSessionSpecificDataSaga(): Saga {
  yield* put(sessionEnded());
  // The guest's favourites are read before the reset and added again after it, so they last
  // whatever the reset does to that state.
  const guestFavourites = yield* select(selectGuestFavorites);
  const isFitOfGuest = yield* select(selectIsMyFitMergeDue);
  yield* put(
    resetStoresToInitialState({
      omitStates: [
        'favorites',
        'orders',
        'orderConfirmation',
        'plendor',
        'secureCheckout',
        'shoppingCart',
        'userData',
        ...(isFitOfGuest ? [] : (['myFit'] as const)),
      ],
    }),
  );
  yield* put(addProductListToFavorites(guestFavourites));
  yield* put(resetUserSpecificAnalyticsData());
  yield* put(resetUserDetails());
  yield* put(resetPaymentsData());
  yield* put(resetBenefitsData());
  yield* put(resetIlvoData());
  yield* put(resetProductReviewData());
}

/** What a guest has lies only on this phone, so it stays, and she gets a new token. */
function* endGuestSession(): Saga {
  yield* put(setAuthorization({ isAuthorised: false, isGuest: false }));
  yield* call(injectSecureUserStorageService().deleteGuestTokens);
}

/** Leaves the app without a token; the reload that follows fetches a guest's. */
export function* performLogoutSaga(): Saga {
  // Someone with no session at all takes the guest's way too. No store is reset there and no
  // address is saved.
  if (!(yield* select(selectIsUserAuthorized))) return yield* endGuestSession();
  const storage = injectSecureUserStorageService();
  // Read before the resets below, because it still has to decide on the Google sign-out near the
  // end.
  const loginType = yield* select(selectLoginType);

  yield* call(injectSagas().logoutActionsSaga);
  // Deleting the tokens takes the stored address along, so it is kept here for savedUserEmail and
  // for the analytics call.
  const email = storage.userEmail;
  // The tokens go first, so that no request from here on is made in the customer's name.
  if (storage.accessToken) yield* call(storage.deleteTokens);
  yield* put(setAuthorization({ isAuthorised: false, isGuest: false }));
  yield* call(resetSessionSpecificDataSaga);
  // Pages that the customer left open in other tabs are hers, such as an order.
  navigationService.closeTabsBehind();

  // Biometric sign-in offers this address later.
  if (email) yield* call(storage.setData, { savedUserEmail: email });
  if (loginType === 'google' && isAndroid)
    yield* call(() => injectSocialAuthService().handleGoogleSignOut());

  injectCrashlyticsService().captureUserData({});
  yield* put(eGiftClearLinkedCard());
  yield* call(injectSagas().updateAnalyticsUserPropertiesSaga, {
    type: 'logout' as const,
    userEmail: email,
  });
  yield* call(injectSagas().disablePreviewForContentTeamSaga);
}

export function* logoutSaga(): Saga {
  try {
    yield* call(injectSagas().performLogoutSaga);
    yield* put(logoutSuccess());
  } catch (error) {
    yield* put(logoutFailure(error));
  }
}

export function* deleteAccountSaga(): Saga {
  try {
    // The back end goes first: if it refuses, the customer stays signed in with her tokens.
    yield* call(injectNetworkService().deleteAccount);
    // logoutSaga catches its own errors, so the steps below run even after a logoutFailure.
    yield* call(injectSagas().logoutSaga);
    // Has to follow the logout, which has just stored the address as savedUserEmail.
    yield* call(injectSecureUserStorageService().deleteUserEmail);
    yield* put(setIsPublicRSASaved(false));
    yield* put(deleteAccountSuccess());
  } catch (error) {
    yield* put(deleteAccountFailure(error));
  }
}
