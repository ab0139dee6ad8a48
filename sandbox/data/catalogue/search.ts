/*
 * Finds products by words and suggests queries while someone types. Phrases on both sides pass
 * through wordsOf, so the index and the query are normalised alike before holdsAll compares them.
 * suggestionsFor filters a fixed list of queries, then runs the best two through searchProducts to
 * learn which categories they lead to.
 */
import type { SuggestionItem, SuggestionsResponse } from '@framework/services/api/catalogue.types';

import type { Language } from '../markets.ts';
import { titlePathOf } from './categories.ts';
import { COLOUR_FAMILIES } from './colours.ts';
import { PRODUCTS, STYLES, type Product } from './products.ts';
import { text } from './text.ts';
import { SITE } from './site.ts';

/** Ignores case, accents, the forms of alef and the Arabic article. */
const wordsOf = (phrase: string) =>
  phrase
    .normalize('NFD')
    .toLowerCase()
    .replace(/\p{M}|&amp;/gu, '')
    .split(/[^\p{L}\d]+/u)
    .filter(Boolean)
    .map((word) => word.replace(/^ال(?=..)/, ''));

/**
 * Built once, when the module loads. Both languages go in, so an Arabic query finds products for
 * an English viewer too. The map keeps the order of PRODUCTS, and so do search results.
 */
const INDEX = new Map(
  PRODUCTS.map((product) => {
    const { name, style, colour, breadcrumb } = product;
    const texts = [name, style.collection, colour.name, COLOUR_FAMILIES[colour.family].name];
    texts.push(...breadcrumb.map(({ title }) => title));
    // The code is split like any other text: "HB110-BLK" is found by "hb110" or "blk".
    return [product, wordsOf([product.code, ...texts.flatMap(({ en, ar }) => [en, ar])].join(' '))];
  }),
);

/**
 * Each wanted part must begin some word, or be that word plus "s": "lac" finds "lace" and "robes"
 * finds "robe". With nothing wanted the answer is true, so callers must deal with empty queries
 * themselves.
 */
const holdsAll = (words: string[], wanted: string[]) =>
  wanted.every((part) => words.some((word) => word.startsWith(part) || `${word}s` === part));

export function searchProducts(query: string): Product[] {
  const wanted = wordsOf(query);
  if (wanted.length === 0) return [];
  return [...INDEX].filter(([, words]) => holdsAll(words, wanted)).map(([product]) => product);
}

const TRENDING = [
  text('lace bra', 'حمالة دانتيل'),
  text('satin pyjamas', 'بيجامة ساتان'),
  text('oud', 'عود'),
  text('robe', 'روب'),
  text('leggings', 'ليقنز'),
  text('body mist', 'معطر جسم'),
  text('silk', 'حرير'),
  text('bodysuit', 'بودي سوت'),
];

/**
 * Order is priority, since suggestionsFor keeps the first matches: general terms, then trending
 * ones, then style names. Names with an ampersand, such as "Cami & Shorts Set", are left out.
 */
const COMMON_QUERIES = [
  text('bra', 'حمالة صدر'),
  text('bralette', 'براليت'),
  text('push-up bra', 'حمالة رافعة'),
  text('sports bra', 'حمالة رياضية'),
  text('strapless bra', 'حمالة بدون حمالات'),
  text('briefs', 'سروال'),
  text('lace', 'دانتيل'),
  text('satin', 'ساتان'),
  text('slip', 'قميص نوم'),
  text('pyjamas', 'بيجامة'),
  text('cotton', 'قطن'),
  text('rose', 'ورد'),
  ...TRENDING,
  ...STYLES.map(({ name }) => name).filter(({ en }) => !en.includes('&')),
];

const MAX_SUGGESTIONS = 7;
const REDIRECTED_QUERIES = ['gift card', 'egift', 'بطاقة هدية'];

function categoriesOf(query: string, language: Language) {
  // Products without a second breadcrumb level add nothing here. The Set then drops repeats by
  // identity, leaving the first two sections in catalogue order.
  const sections = searchProducts(query).flatMap(({ breadcrumb }) => breadcrumb[1] ?? []);
  return [...new Set(sections)].slice(0, 2).map((section) => titlePathOf(section, language));
}

export const trendingQueries = (language: Language): SuggestionsResponse => ({
  items: TRENDING.map((query) => ({ query: query[language] })),
});

export function suggestionsFor(typed: string, language: Language): SuggestionsResponse {
  const wanted = wordsOf(typed);
  const items = COMMON_QUERIES.map((query) => query[language].toLowerCase())
    .filter((query) => wanted.length > 0 && holdsAll(wordsOf(query), wanted))
    .slice(0, MAX_SUGGESTIONS)
    .map((query, position): SuggestionItem => {
      // Only the best two come with categories, and the gateway files them under either level.
      const paths = position < 2 ? categoriesOf(query, language) : [];
      return position === 0
        ? { query, fieldCategoryNameLvl0: paths }
        : { query, fieldCategoryNameLvl0: [], fieldCategoryNameLvl1: paths };
    });
  // Compares the whole phrase, not its words: " Gift Card " redirects, "gift cards" does not.
  // Suggestions are returned either way.
  const isRedirected = REDIRECTED_QUERIES.includes(typed.trim().toLowerCase());
  return { items, redirectUrl: isRedirected ? `${SITE}/${language}/egift` : undefined };
}
