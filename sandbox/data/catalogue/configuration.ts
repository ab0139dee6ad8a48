import type { MarketConfiguration } from '@framework/core/app/types';

import { CATEGORY } from './categories.ts';
import { SITE } from './site.ts';

/** The catalogue's share of a market's configuration. */
export const catalogueConfiguration = (): MarketConfiguration => ({
  categoriesConfig: {
    [CATEGORY.bras]: {
      styleGuide: {
        title: { en: 'Shop by style', ar: 'تسوّقي حسب القصة' },
        stylesSource: CATEGORY.bras,
        excludedCategories: [],
      },
    },
    [CATEGORY.home]: { isViewAllHidden: 'true' },
    [CATEGORY.giftCards]: { navigateTo: `${SITE}/en/egift` },
    [CATEGORY.giftGuide]: { navigateTo: `${SITE}/{lang}/gift-guide`, externalLink: 'true' },
    [CATEGORY.eGift]: { hideMenu: 'true' },
    [CATEGORY.sustainability]: { hideMenu: 'true' },
  },
  categorySearchFacet: 'field_category.lvl0',
  facetsToExclude: [
    {
      category: 'field_category.lvl0',
      language: { en: ['Sale', 'Accessories > Bags'], ar: ['تخفيضات', 'إكسسوارات > حقائب'] },
    },
  ],
  customized_categories: [
    {
      enCategoryName: 'Beauty',
      arCategoryName: 'الجمال',
      isSupercategory: 'true',
      plpNavigationFontPreset: 'h4',
    },
    {
      enCategoryName: 'Sleepwear > Robes',
      arCategoryName: 'ملابس النوم > أرواب',
      isSupercategory: 'false',
      plpNavigationFontPreset: 'h4',
    },
  ],
  categoriesEgiftPageUrl: 'egift',
  productDescriptionConfiguration: { type: 'product' },
  productConfiguration: {
    complexSizeAttributes: [{ primary: 'band_size', secondary: 'cup_size' }],
    primarySizeAttributeCodes: [],
    sizeSystemsByAttributeCode: {
      size: [
        { sizeAttributeCode: 'size', label: 'INT' },
        { sizeAttributeCode: 'size_uk', label: 'UK' },
        { sizeAttributeCode: 'size_eu', label: 'EU' },
      ],
    },
  },
  productRecommendations: { PDP_RECOMMENDATIONS: 'related', PDP_RECOMMENDATIONS_TWO: 'crosssell' },
});
