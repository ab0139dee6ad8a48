/*
 * Builds the calls that load languages, countries, a market's settings, server texts and deep
 * links through the gateway client. The two list calls unwrap their answer to the bare list, while
 * the settings call alters its answer before handing it on. Translations and deep links are sent
 * with the client's ordinary authorization.
 */
import type { AppConfiguration } from '@framework/core/app/types';
import type { CountryEntry, LanguageEntry, ServerTranslations } from './configuration.types';
import type { DeepLinkAnswer } from './links.types';
import { V2, type GatewayClient } from './gateway/request';
import { aRecordWith } from './http/shapes';
import { Paths } from './Paths';

// These are asked for before there is any token.
const anonymous = { skipAuthorization: true };

export const configurationEndpoints = (http: GatewayClient) => ({
  getLanguagesData: async () =>
    (
      await http.get<{ languages: LanguageEntry[] }>(
        [Paths.configuration, http.brandName, 'language'],
        { ...aRecordWith('languages'), ...anonymous },
      )
    ).languages,

  getCountriesData: async (language: string) =>
    (
      await http.get<{ countries: CountryEntry[] }>(
        [Paths.configuration, http.brandName, language, 'country'],
        { ...aRecordWith('countries'), ...anonymous },
      )
    ).countries,

  async getFrontendConfiguration(market: string) {
    // The expected shape names `runtimeData` because the destructuring below would throw if it
    // were undefined.
    const configuration = await http.get<AppConfiguration>(`${Paths.configuration}/frontend`, {
      ...V2,
      ...aRecordWith('runtimeData'),
      ...anonymous,
      params: { brand: http.brandName, market },
    });
    // The back end writes any entry that is not set as an empty text, lists included.
    const { market_configurations: entries = {} } = configuration.runtimeData;
    // Deletes from the answer itself, while `Object.entries` loops over a copy of the pairs. Only
    // the top level is looked at: `excludeDeepLinks: ''` goes, but `social: { instagram: '' }`
    // keeps its empty text.
    for (const [key, value] of Object.entries(entries)) {
      if (value === '') Reflect.deleteProperty(entries, key);
    }
    return configuration;
  },

  getTranslations: () =>
    http.get<ServerTranslations>([Paths.translations, http.brandName, 'list'], {
      headers: { Accept: 'application/json' },
    }),

  /** Empty when the back end does not know the link. */
  getDeepLink: ({ url, location }: { url: string; location?: string }) =>
    http.get<DeepLinkAnswer | ''>('/deeplink', { ...V2, params: { url, location } }),
});
