/*
 * Answers what a client needs to set itself up: configuration for a market, the languages, the
 * countries and the translations. Each route checks the brand before it does anything else, then
 * reads from the world or from the fixed market table.
 */
import type { CountryEntry, ServerTranslations } from '@framework/services/api/configuration.types';

import { findLanguage, findMarket, MARKETS } from '../data/markets.ts';
import { createRoutes } from '../http/context.ts';
import { invalid } from '../http/errors.ts';
import { checkBrand } from '../http/guards.ts';

/**
 * Both languages are present but hold no texts, so a reader finds the expected structure with no
 * keys in it.
 */
const translations: ServerTranslations = { en: { translation: {} }, ar: { translation: {} } };

export const configurationRoutes = createRoutes()
  .get('/configuration/frontend', (c) => {
    const { world } = c.env;
    checkBrand(c.req.query('brand'));
    const market = findMarket(c.req.query('market')) ?? invalid('Unknown market');
    // Global and market settings are sent side by side and not merged, so which one wins is left
    // to the caller.
    return c.json({
      runtimeData: {
        global_configs: world.globalConfiguration,
        market_configurations: world.marketConfiguration(market.code),
      },
    });
  })
  .get('/configuration/:brand/language', (c) => {
    checkBrand(c.req.param('brand'));
    return c.json({ languages: c.env.world.languages });
  })
  .get('/configuration/:brand/:language/country', (c) => {
    checkBrand(c.req.param('brand'));
    const language = findLanguage(c.req.param('language')) ?? invalid('Unknown language');
    // Names follow the language in the path. The two-letter code is lower-cased, while the other
    // codes go out as stored.
    const countries = Object.values(MARKETS).map((market): CountryEntry => ({
      code: market.code,
      name: market.name[language],
      two_char_abbreviation: market.alpha2.toLowerCase(),
      three_char_abbreviation: market.abbreviation,
    }));
    return c.json({ countries });
  })
  .get('/translation/:brand/list', (c) => {
    checkBrand(c.req.param('brand'));
    return c.json<object>(translations);
  });
