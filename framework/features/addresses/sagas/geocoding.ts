/*
 * Asks the map provider for places and search suggestions and puts the outcome into the store. The
 * three pin sagas differ in their lookup and action triple and leave the rest to `geocode`, which
 * drops an answer once a newer pin request for the same map comes in. Suggestions have no such
 * race of their own and rely on their watcher to cancel an outdated search.
 */
import type { Action } from '@reduxjs/toolkit';
import { call, put, race, select, take } from 'typed-redux-saga';

import { createUnexpectedAnswerError, RequestError } from '@framework/core/errors/RequestError';
import { abandonRequest } from '@framework/core/requests/actions';
import type { Saga } from '@framework/core/sagas/types';
import type { MetaAction, RequestActionTriple } from '@framework/core/store/actions';
import {
  selectCountryName,
  selectCountryTwoLetterAbbreviation,
  selectLanguageOrDefault,
} from '@framework/core/user/selectors';
import { injectGeolocationService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { MIN_SEARCH_LENGTH } from '../model/search';
import type { AddressFromLocation } from '../model/types';

/**
 * Typed as `unknown[]` so that `includes` accepts the type of whichever action passes by.
 */
const PIN_REQUESTS: unknown[] = [
  actions.fetchAddressByLocationRequest,
  actions.fetchLocationByAddressRequest,
  actions.fetchLocationByPlaceIdRequest,
].map(({ type }) => type);

/** The map provider also reports its failures in successful answers. */
async function accepted<Answer extends { status?: string }>(asked: Promise<Answer>) {
  const answer = await asked;
  // An answer without a status passes as OK, and finding nothing is a valid answer too.
  // `UNKNOWN_ERROR`, for example, throws and so reaches the caller's catch.
  const { status = 'OK' } = answer;
  if (['OK', 'ZERO_RESULTS'].includes(status)) return answer;
  throw new RequestError(createUnexpectedAnswerError(`The map provider said ${status}`));
}

/** All three requests answer for a map's one pin, so a newer one of any kind supersedes this one. */
function* geocode<Query>(
  { meta }: MetaAction<Query>,
  [request, success, failure]: RequestActionTriple<Query, AddressFromLocation>,
  ask: (language: string) => Promise<AddressFromLocation>,
): Saga {
  try {
    const language = yield* select(selectLanguageOrDefault);
    // The loser of the race is cancelled. A lookup under way is not aborted, but its late answer
    // no longer reaches the store. Comparing reducer ids keeps two maps from superseding each
    // other.
    const { answer, newer } = yield* race({
      answer: call(() => accepted(ask(language))),
      newer: take(
        (action: Action & Partial<MetaAction<unknown>>) =>
          PIN_REQUESTS.includes(action.type) && action.meta?.reducerId === meta?.reducerId,
      ),
    });
    // A newer request of the same type takes over this one's loading entry. One of another type
    // does not, so a lookup by location overtaken by one by address has to be abandoned
    // explicitly, or it would stay loading.
    if (answer) yield* put(success(answer));
    else if (newer?.type !== request.type) yield* put(abandonRequest({ type: request.type, meta }));
  } catch (error) {
    yield* put(failure(error));
  }
}

export function* fetchAddressByLocationSaga(
  request: ReturnType<typeof actions.fetchAddressByLocationRequest>,
): Saga {
  yield* geocode(
    request,
    [
      actions.fetchAddressByLocationRequest,
      actions.fetchAddressByLocationSuccess,
      actions.fetchAddressByLocationFailure,
    ],
    (language) =>
      injectGeolocationService().getAddressByLocation({ location: request.payload, language }),
  );
}

export function* fetchLocationByAddressSaga(
  request: ReturnType<typeof actions.fetchLocationByAddressRequest>,
): Saga {
  // Narrows the search to the shopper's country: `Salmiya` is asked for as `Kuwait+Salmiya`.
  const address = `${yield* select(selectCountryName)}+${request.payload}`;
  yield* geocode(
    request,
    [
      actions.fetchLocationByAddressRequest,
      actions.fetchLocationByAddressSuccess,
      actions.fetchLocationByAddressFailure,
    ],
    (language) => injectGeolocationService().getLocationByAddress({ address, language }),
  );
}

export function* fetchLocationByPlaceIdSaga(
  request: ReturnType<typeof actions.fetchLocationByPlaceIdRequest>,
): Saga {
  yield* geocode(
    request,
    [
      actions.fetchLocationByPlaceIdRequest,
      actions.fetchLocationByPlaceIdSuccess,
      actions.fetchLocationByPlaceIdFailure,
    ],
    (language) =>
      injectGeolocationService().getLocationByPlaceId({ placeId: request.payload, language }),
  );
}

export function* fetchAutocompletePredictionsSaga({
  payload,
}: ReturnType<typeof actions.fetchAutocompletePredictionsRequest>): Saga {
  // Text that is too short clears the former suggestions with null and costs no request.
  if (payload.input.length < MIN_SEARCH_LENGTH) {
    yield* put(actions.fetchAutocompletePredictionsSuccess(null));
    return;
  }
  try {
    const language = yield* select(selectLanguageOrDefault);
    const countryCode = yield* select(selectCountryTwoLetterAbbreviation);
    // The method is called detached from its service, so it must not depend on `this`.
    const { getAutocompletePredictions } = injectGeolocationService();
    const answer = yield* call(() =>
      accepted(getAutocompletePredictions({ ...payload, language, countryCode })),
    );
    yield* put(actions.fetchAutocompletePredictionsSuccess(answer));
  } catch (error) {
    yield* put(actions.fetchAutocompletePredictionsFailure(error));
  }
}
