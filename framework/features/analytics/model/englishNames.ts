import { injectLocaleService } from '@framework/services/inject';

/** A reworded text is still reported in its old words, which the group "reported" holds. */
export const getReportedKeys = (key: string) => [`reported.${key}`, key];

/** Reports name screens, banners and fields in English, whatever the shopper's language. */
export function getTranslationForEnglish(key?: string) {
  const { getStoredText } = injectLocaleService();
  return key
    ? getReportedKeys(key)
        .map((candidate) => getStoredText('en', candidate))
        .find((text) => text !== undefined)
    : undefined;
}

export const getScreenNameInEnglish = (route: string) =>
  route === 'secureCheckoutDeliveryMethod'
    ? 'Secure Checkout'
    : getTranslationForEnglish(`navigation.${route}`);
