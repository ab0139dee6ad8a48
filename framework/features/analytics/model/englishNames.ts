import { injectLocaleService } from '@framework/services/inject';

/** Reports name screens, banners and fields in English, whatever the shopper's language. */
export const getTranslationForEnglish = (key?: string) =>
  key ? injectLocaleService().getStoredText('en', key) : undefined;

export const getScreenNameInEnglish = (route: string) =>
  route === 'secureCheckoutDeliveryMethod'
    ? 'Secure Checkout'
    : getTranslationForEnglish(`navigation.${route}`);
