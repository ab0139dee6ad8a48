/**
 * Holds the brand name and builds the settings that send the app's outside services to one
 * sandbox. The services are told apart by their path under `origin`, which must come without a
 * trailing slash because the paths are appended as they stand. Both Tamara settings share one
 * path, as do the app store links.
 */
export const BRAND = 'halvenor';

/** The build settings that point the app at a sandbox. */
export const sandboxSettings = (origin: string) => ({
  API_HOST: `${origin}/v1`,
  API_BRAND_NAME: BRAND,
  LINKING_DOMAIN: 'halvenor.example',
  GOOGLE_API_HOST: `${origin}/maps`,
  OLAPIC_API_HOST: `${origin}/photo-feed`,
  JQUERY_URL: `${origin}/assets/jquery-2.2.4.min.js`,
  DY_STAND_IN_URL: `${origin}/personalisation`,
  DY_MARKET_EVALUATOR_ANDROID: 'market',
  DY_MARKET_EVALUATOR_IOS: 'market',
  DY_LANGUAGE_EVALUATOR_ANDROID: 'language',
  DY_LANGUAGE_EVALUATOR_IOS: 'language',
  CARD_TOKENS_URL: `${origin}/card-gateway/tokens`,
  POSTPAY_WIDGETS_URL: `${origin}/postpay`,
  TAMARA_API_URL: `${origin}/tamara`,
  TAMARA_PAGES_HOST: `${origin}/tamara`,
  TABBY_PAGES_HOST: `${origin}/tabby`,
  FAWRY_PAGES_HOST: `${origin}/fawry`,
  PAYMENT_RETURN_ORIGINS: origin,
  APP_STORE_URL_ANDROID: `${origin}/app-store`,
  ILVO_APP_URL_ANDROID: `${origin}/app-store`,
  ILVO_APP_URL_IOS: `${origin}/app-store`,
  APP_STORE_URL_IOS: `${origin}/app-store`,
});
