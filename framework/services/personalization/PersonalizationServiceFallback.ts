/*
 * Stands in for the personalization service with members that store and send nothing. Calls that
 * promise a list or a text resolve to an empty one, the other asynchronous calls resolve to
 * undefined, and the rest return at once.
 */
import type { PublicPart } from '../publicPart';
import type { PersonalizationService } from './PersonalizationService';

const ignore = () => {};
const nothing = async () => undefined;

export class PersonalizationServiceFallback implements PublicPart<PersonalizationService> {
  secretKey = '';
  marketEvaluator = '';
  languageEvaluator = '';

  /**
   * A caller can loop over the lists without a check, as they are empty and not undefined.
   */
  getRecommendation = async () => [];
  loadBanner = async () => [];
  getSmartVariable = async () => '';

  init = nothing;
  resetDySecretKey = nothing;
  sendUserData = nothing;
  setEvaluatorByName = nothing;
  getBannerWithEvaluator = nothing;
  loadBannerArray = nothing;

  trackEvent = ignore;
  trackPageView = ignore;
  setUseEuropeanServer = ignore;
  logEvent = ignore;
  identifyUser = ignore;
  consentOptOut = ignore;
  consentOptIn = ignore;
  setEvaluator = ignore;
  sendRecommendationRequest = ignore;
  trackRecomItemClick = ignore;
  trackRecomItemRealImpression = ignore;
  KeyguardManage = ignore;
  marketValueUpdate = ignore;
}
