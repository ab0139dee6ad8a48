/*
 * Turns coordinates, addresses and place ids into geocoding results, and serves a place search
 * with predictions and the position of a chosen place. Each lookup builds its query and ends in
 * `ask`, which adds the API key. Both `ask` and the Android headers read `keys`, so setSecureKeys
 * has to run before the first lookup. Rejected requests are turned into geolocation errors on
 * their way back.
 */
import type { Coordinates } from '@framework/core/user/types';
import { deviceInfo } from '@framework/platform/deviceInfo';
import { isIOS } from '@framework/platform/os';
import type { Query } from '../http/address';
import { provideCustomErrorWithInterceptor, provideCustomGeolocationError } from '../http/failures';
import { NetworkEngine, type HeaderTable, type HttpRequest } from '../http/NetworkEngine';
import { aRecordWith, type ExpectedShape } from '../http/shapes';
import { Paths } from '../Paths';
import type { GeocodeAnswer, PlaceDetailsAnswer, PredictionsAnswer } from './geolocation.types';

/**
 * Merges the service into the registry's type, so that its name is known there. This has no effect
 * at run time and registers no instance.
 */
declare module '@framework/core/registry' {
  interface Services {
    GeolocationService: GeolocationService;
  }
}

const RESULT_TYPES =
  'street_address|political|point_of_interest|colloquial_area|neighborhood|premise|subpremise';

interface PredictionsRequest {
  input: string;
  language: string;
  /** Groups the predictions and the details request of one search. */
  sessionToken: string;
  countryCode: string;
}

/** The map provider's geocoding and place search. */
export class GeolocationService extends NetworkEngine {
  private keys = { apiKey: '', androidSHAFingerprint: '' };

  /**
   * Replaces both values together. They are read as each request is built, so new keys count from
   * the next request on.
   */
  setSecureKeys = (keys: { apiKey: string; androidSHAFingerprint: string }) => {
    this.keys = keys;
  };

  /**
   * Latitude comes first in the text: 29.3 and 47.9 give "29.3, 47.9".
   */
  getAddressByLocation = ({ location, language }: { location: Coordinates; language: string }) =>
    this.geocode({
      latlng: `${location.latitude}, ${location.longitude}`,
      language,
      result_type: RESULT_TYPES,
    });

  getLocationByAddress = ({ address, language }: { address: string; language: string }) =>
    this.geocode({ address, language });

  getLocationByPlaceId = ({ placeId, language }: { placeId: string; language: string }) =>
    this.geocode({ place_id: placeId, language });

  getAutocompletePredictions = ({
    input,
    language,
    sessionToken,
    countryCode,
  }: PredictionsRequest) =>
    this.ask<PredictionsAnswer>('place/autocomplete/json', {
      input,
      language,
      sessiontoken: sessionToken,
      components: `country:${countryCode}`,
    });

  /**
   * Asks for the geometry alone, so the answer brings a position but no name or address.
   */
  getAutocompletePlaceDetails = ({
    placeId,
    sessionToken,
  }: {
    placeId: string;
    sessionToken: string;
  }) =>
    this.ask<PlaceDetailsAnswer>('place/details/json', {
      place_id: placeId,
      sessiontoken: sessionToken,
      fields: 'geometry',
    });

  /** The provider accepts the key only from the app that these headers name. */
  override getHeaders(): HeaderTable {
    return isIOS
      ? { 'X-IOS-Bundle-Identifier': deviceInfo.bundleId }
      : {
          'X-Android-Package': deviceInfo.bundleId,
          'X-Android-Cert': this.keys.androidSHAFingerprint,
        };
  }

  /**
   * Sends the request and hands any rejection to the shared error helper with the geolocation
   * mapping. What the helper returns or throws becomes the outcome of the call.
   */
  protected override applyInterceptors<Answer>(request: HttpRequest) {
    return this.send<Answer>(request).catch((failure: unknown) =>
      provideCustomErrorWithInterceptor(failure, provideCustomGeolocationError),
    );
  }

  /**
   * The three geocoding lookups meet here, so each of them expects `results` in its answer.
   */
  private geocode(params: Query) {
    return this.ask<GeocodeAnswer>(Paths.geocode, params, aRecordWith('results'));
  }

  /**
   * The key is written after the spread, so a `key` among the params cannot replace it. A missing
   * shape adds nothing, as spreading undefined is allowed.
   */
  private ask<Answer>(path: string, params: Query, shape?: ExpectedShape) {
    return this.get<Answer>(path, { ...shape, params: { ...params, key: this.keys.apiKey } });
  }
}
