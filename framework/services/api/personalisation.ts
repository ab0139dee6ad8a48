/*
 * Asks for personalised choices, reports what the user does, and reads the customer's consents.
 * Choice requests share the CHOOSE path and the CHOICE options, while reports share the time limit
 * in REPORT. `choiceBody` turns the flat request into the nested body the service takes.
 */
import { os } from '@framework/platform/os';
import { logParams } from '../logParams';
import type { GatewayClient } from './gateway/request';
import { Paths } from './Paths';
import type {
  ConsentAnswer,
  DyChoice,
  DyChoiceRequest,
  DyEngagement,
  DyPageView,
} from './personalisation.types';

const CHOOSE = `${Paths.dy}/choose`;
const COLLECT = `${Paths.dy}/collect`;
/** A report that is answered meanwhile does not change the choice. */
const CHOICE = { isRead: true, mayBeOvertaken: true };
/** Nobody waits for a report's answer, and a few reports that hang would take up every connection. */
const REPORT = { limitMs: 10_000 };

/**
 * The order counts: consents are asked for in this order, and the results are matched to it by
 * index.
 */
const allConsentCategories = ['newsletter', 'sms', 'whatsapp'] as const;

/**
 * Builds the body from a flat request. Custom values are turned into text first, so 5 becomes "5"
 * and false becomes "false".
 */
function choiceBody(request: DyChoiceRequest) {
  const { locale, userType, market, pageName, customAttributes = {} } = request;
  const customTexts = Object.entries(customAttributes).map(
    ([name, value]) => [name, String(value)] as const,
  );
  // `location` prefers the page's name and falls back to `request.location`, and a missing page
  // type becomes "OTHER". Custom attributes are spread last, so one called `market` replaces the
  // standard value.
  return {
    selector: { names: request.choices, args: request.filterArgs },
    context: {
      page: {
        type: request.pageType || 'OTHER',
        location: pageName || request.location,
        locale,
        data: request.additionalData ?? [],
      },
      pageAttributes: {
        platform: 'mobile',
        userType,
        market,
        page: pageName,
        ...Object.fromEntries(customTexts),
      },
      device: { dateTime: request.dateTime },
    },
    options: request.options,
  };
}

export const personalisationEndpoints = (http: GatewayClient) => ({
  // Names no campaign and uses a fixed location, so it needs nothing but the locale.
  initDyApiTokens: (locale: string) =>
    http.post(
      CHOOSE,
      { context: { page: { type: 'OTHER', location: 'appInit', data: [], locale } } },
      CHOICE,
    ),

  // `Data` is the caller's statement about the payload; it is not checked here.
  getCustomerDyChoice: <Data = unknown>(request: DyChoiceRequest) =>
    http.post<{ choices: DyChoice<Data>[] }>(CHOOSE, choiceBody(request), CHOICE),

  trackDyEvent: logParams('ANALYTICS_LOG_DY_EVENT', (name: string, properties?: object) =>
    http.post(
      `${COLLECT}/event`,
      { events: [{ name, properties: { ...properties, platform: os } }] },
      REPORT,
    ),
  ),

  trackDyPageView: logParams(
    'ANALYTICS_LOG_DY_PAGEVIEW',
    ({ type, data = [], locale, pageName }: DyPageView) =>
      http.post(
        `${COLLECT}/pageview`,
        { context: { page: { type, location: pageName, locale, data } } },
        REPORT,
      ),
  ),

  trackDyEngagement: logParams(
    'ANALYTICS_LOG_DY_ENGAGEMENT',
    ({ type, decisionId, variationId, slotId }: DyEngagement) =>
      http.post(
        `${COLLECT}/engagement`,
        { engagements: [{ type, decisionId, variations: [variationId], slotId }] },
        REPORT,
      ),
  ),

  // Passes the event on unchanged, without the logParams wrapper that the other reports have.
  sendAlgoliaAnalyticsEvents: (event: object) => http.post(Paths.algoliaAnalytics, event, REPORT),

  // Gives one entry for each category that has a result. The email is written after the spread, so
  // its lower-case form replaces the one passed in, while other ids stay as they are.
  getUserConsentAttributes: async (customerIds: Record<string, string>) => {
    const { success, results = [] } = await http.post<ConsentAnswer>(
      Paths.exponeaAnalytics,
      {
        customer_ids: { ...customerIds, email: customerIds.email?.toLowerCase() },
        attributes: allConsentCategories.map((category) => ({
          type: 'consent',
          category,
          mode: 'valid',
        })),
      },
      { isRead: true },
    );
    // A failed answer counts as no consent, for all the categories.
    if (!success) return allConsentCategories.map((category) => ({ category, value: false }));
    // Only a successful result whose value is exactly true counts as consent, and a category
    // without a result is left out. If the results are a success with true and then a failure,
    // newsletter is true, sms is false and whatsapp is absent.
    return allConsentCategories.flatMap((category, index) => {
      const result = results[index];
      return result ? { category, value: result.success === true && result.value === true } : [];
    });
  },
});
