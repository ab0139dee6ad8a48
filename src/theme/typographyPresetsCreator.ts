/*
 * Builds the text presets from the bound theme's fonts and sizes. Each row pairs a family with a
 * weight and may add a decoration or a size key, and createPresets joins the rows with the size
 * table. The script and the platform decide the details: Arabic has its own weights, and Android
 * relies on the family name alone, so some rows pick another family there.
 */
import { isAndroid } from '@framework/platform/os';
import type { Theme } from '@framework/ui/theme/ThemeProvider';
import { createPresets, type FontPresets } from '@framework/ui/theme/typography';

import { arabicFonts } from './fonts';

export function typographyPresetsCreator(theme: Theme): FontPresets {
  const fonts = theme.getFonts();
  // The script is recognised by the regular family rather than by a language setting. A theme with
  // any other PRIMARY_REGULAR gets the Latin weights.
  const isArabic = fonts.PRIMARY_REGULAR === arabicFonts.PRIMARY_REGULAR;
  // Must fit the cut behind PRIMARY_SEMIBOLD: BentonSans-Medium goes with 500, while Arabic uses
  // its bold Kufi cut there and so needs 700.
  const strong = isArabic ? '700' : '500';
  // Arabic's regular Kufi cut takes 400 where the Latin book cut takes 300.
  const light = isArabic ? '400' : '300';
  // Rows using this ask for 500, which is dropped on Android, so the heavier family has to carry
  // the emphasis there: BriselSans-130 instead of BriselSans-100 in the Latin theme.
  const brisel = isAndroid ? fonts.BRISEL_SANS_BOLD : fonts.BRISEL_SANS_MEDIUM;

  // An English h1 on an iPhone becomes BentonSans-Medium with weight 500, an Arabic one Droid
  // Arabic Kufi Bold with 700; Android gets the same families without a weight. For that reason
  // buttonBS switches to the bold family on Android, where its strong weight would be lost. A size
  // option names the size entry when it differs from the preset, as priceDiscountRS does with
  // priceDiscountS.
  return createPresets(
    theme.getFontSizes(),
    {
      h1: [fonts.PRIMARY_SEMIBOLD, strong],
      h2: [fonts.PRIMARY_SEMIBOLD, strong],
      h3: [fonts.PRIMARY_SEMIBOLD, strong],
      h4: [fonts.PRIMARY_SEMIBOLD, strong],
      h5: [fonts.PRIMARY_BOLD, '700'],
      h1Decorative: [fonts.DIDOT_REGULAR, '400'],
      h2Decorative: [fonts.DIDOT_REGULAR, '400'],
      h3Decorative: [fonts.DIDOT_BOLD, '700'],
      h1Brisel: [fonts.BRISEL_SANS_BOLD, '600'],
      h2Brisel: [brisel, '500'],
      h3Brisel: [brisel, '500'],
      section: [fonts.PRIMARY_BOLD, '700'],
      category: [fonts.PRIMARY_BOLD, '700'],
      categoryBrisel: [brisel, '500'],
      topNavigationBar: [fonts.PRIMARY_SEMIBOLD, strong],
      leftAndRightTopNavBar: [fonts.PRIMARY_BOOK, light],
      tabBar: [fonts.PRIMARY_BOOK, light],
      bodyRXXS: [fonts.PRIMARY_REGULAR, light],
      bodyBXXS: [fonts.PRIMARY_BOLD, strong],
      bodyRXS: [fonts.PRIMARY_BOOK, light],
      bodyBXS: [fonts.PRIMARY_SEMIBOLD, strong],
      bodyRS: [fonts.PRIMARY_BOOK, light],
      bodyBS: [fonts.PRIMARY_SEMIBOLD, strong],
      bodyRM: [fonts.PRIMARY_BOOK, light],
      bodyBM: [fonts.PRIMARY_SEMIBOLD, strong],
      bodyRSStrikethrough: [fonts.PRIMARY_BOOK, light, { decoration: 'line-through' }],
      label: [fonts.PRIMARY_BOOK, light],
      dataPoints: [fonts.PRIMARY_SEMIBOLD, strong],
      cardNumber: [fonts.PRIMARY_BOOK, light],
      buttonBM: [fonts.PRIMARY_SEMIBOLD, strong],
      buttonBS: [isAndroid ? fonts.PRIMARY_BOLD : fonts.PRIMARY_BOOK, strong],
      buttonRM: [fonts.PRIMARY_BOOK, light],
      linkM: [fonts.PRIMARY_BOOK, light, { decoration: 'underline' }],
      linkS: [fonts.PRIMARY_BOOK, light, { decoration: 'underline' }],
      linkXS: [fonts.PRIMARY_SEMIBOLD, strong, { decoration: 'underline' }],
      footnoteBS: [fonts.PRIMARY_SEMIBOLD, strong],
      footnoteRM: [fonts.PRIMARY_BOOK, light],
      footnoteBM: [fonts.PRIMARY_SEMIBOLD, strong],
      footnoteRS: [fonts.PRIMARY_BOOK, light],
      taglineRS: [fonts.PRIMARY_SEMIBOLD, strong],
      taglineRM: [fonts.PRIMARY_SEMIBOLD, strong],
      taglineRL: [fonts.PRIMARY_BOLD, strong],
      tooltip: [fonts.PRIMARY_SEMIBOLD, strong],
      priceDefaultBS: [fonts.PRIMARY_SEMIBOLD, strong],
      priceDefaultBM: [fonts.PRIMARY_SEMIBOLD, strong],
      priceDiscountRS: [
        fonts.PRIMARY_BOOK,
        light,
        { size: 'priceDiscountS', decoration: 'line-through' },
      ],
      priceBeforeDiscountRS: [fonts.PRIMARY_BOOK, light, { decoration: 'line-through' }],
      priceAfterDiscountBS: [fonts.PRIMARY_SEMIBOLD, strong],
      priceAfterDiscountBM: [fonts.PRIMARY_SEMIBOLD, strong],
      productDescriptionCardBodyRs: [
        fonts.PRIMARY_BOOK,
        light,
        { size: 'productDescriptionCardBodyRS' },
      ],
      loyaltyCardPointsRM: [fonts.PRIMARY_BOOK, light],
      loyaltyCardPointsBM: [fonts.PRIMARY_SEMIBOLD, strong],
      eGiftCardTitle: [fonts.DIDOT_BOLD, isArabic ? '400' : '700'],
      eGiftCardAmount: [fonts.PRIMARY_SEMIBOLD, strong],
      orderCardTitle: [
        isAndroid ? fonts.PRIMARY_REGULAR : fonts.PRIMARY_SEMIBOLD,
        isArabic ? '400' : '500',
      ],
      productDetailsCardProductName: [fonts.PRIMARY_BOOK, light],
      avatarRS: [fonts.PRIMARY_REGULAR, light],
      avatarRM: [fonts.PRIMARY_REGULAR, light],
      avatarRL: [fonts.PRIMARY_REGULAR, light],
      navigationTopNavigationBarBrisel: [brisel, '500', { size: 'navigationTopNavigationBrisel' }],
      cardsProductDetailsCardProductNameBrisel: [brisel, '500'],
    },
    // Android finds the cut by its family name; a weight would make it fall back to the system font.
    { withWeights: !isAndroid },
  );
}
