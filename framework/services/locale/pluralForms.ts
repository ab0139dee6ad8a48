import type { I18nFormatModule } from 'i18next';

export type PluralForm = 'zero' | 'one' | 'two' | 'few' | 'many' | 'other';

function arabicForm(count: number): PluralForm {
  const lastTwo = count % 100;
  if (count === 0) return 'zero';
  if (count === 1) return 'one';
  if (count === 2) return 'two';
  if (!Number.isInteger(count) || lastTwo < 3) return 'other';
  return lastTwo <= 10 ? 'few' : 'many';
}

export function getPluralForm(language: string, count: number): PluralForm {
  if (language === 'ar') return arabicForm(count);
  return count === 1 ? 'one' : 'other';
}

/** Reads 5 and "1,250". Of a range such as "3-5" the last number counts, as the noun follows it. */
const readCount = (count: unknown) =>
  Number(/[\d.]+$/.exec(String(count).replaceAll(',', ''))?.[0] ?? NaN);

/**
 * Finds the form of a text for its `count`: "days_few" before "days_other" and "days".
 * i18next would ask `Intl.PluralRules`, which Hermes lacks.
 */
export const pluralFormat: I18nFormatModule = {
  type: 'i18nFormat',
  handleAsObject: true,
  addLookupKeys(finalKeys, key, language, _namespace, { count }: { count?: unknown }) {
    if (count === undefined) return;
    const form = getPluralForm(language, readCount(count));
    finalKeys.push(`${key}_other`, `${key}_${form}`);
  },
};
