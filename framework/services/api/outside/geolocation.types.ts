/**
 * Describes the map provider's answers to geocoding, place predictions and place details. Each
 * answer extends ProviderAnswer, and positions may be missing at every level, down to `lat` and
 * `lng`, so check them before use.
 */
export interface Geometry {
  location?: { lat?: number; lng?: number };
}

export interface GeocodeResult {
  place_id: string;
  formatted_address?: string;
  types?: string[];
  address_components?: { long_name?: string; short_name?: string; types?: string[] }[];
  geometry?: Geometry;
}

/** The provider reports its own failures in `status`, inside a successful answer. */
interface ProviderAnswer {
  status?: string;
}

/**
 * Here the payload is required, which matches the shape that GeolocationService asks for.
 */
export interface GeocodeAnswer extends ProviderAnswer {
  results: GeocodeResult[];
}

export interface PlacePrediction {
  place_id: string;
  description?: string;
  /**
   * Ranges within `description`: offset 0 with length 3 covers its first three characters.
   */
  matched_substrings?: { offset: number; length: number }[];
  structured_formatting?: { main_text?: string; secondary_text?: string };
}

export interface PredictionsAnswer extends ProviderAnswer {
  predictions?: PlacePrediction[];
}

export interface PlaceDetailsAnswer extends ProviderAnswer {
  result?: { geometry?: Geometry };
}
