import { DEFAULT_LOCALE } from '@framework/core/constants/market';
import { useLocale } from '@framework/services/hooks';

/** Translates into the language that is being chosen, while the app stays in its own. */
export function usePreviewTexts(languageCode: string) {
  const { t, isTranslationProvided } = useLocale();
  const lng = isTranslationProvided(languageCode) ? languageCode : DEFAULT_LOCALE;
  return (key: string) => t(key, { lng });
}
