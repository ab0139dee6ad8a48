/*
 * Builds a theme's text presets by pairing font families from its fonts with entries of its size
 * table. Each recipe gives a family, a weight and sometimes options, and `createPresets` merges it
 * with the size entry into one style.
 */
import type { Theme } from './ThemeProvider';
import { createPresets, type FontPresets } from './typography';

/**
 * Both tables are read at the moment of the call, so the theme must already hold its fonts and
 * sizes.
 */
export function typographyPresetsCreator(theme: Theme): FontPresets {
  const { PRIMARY_REGULAR, PRIMARY_SEMIBOLD, PRIMARY_BOLD } = theme.getFonts();

  // The key of a recipe is also the name of its size entry, so renaming one means renaming the
  // other; `priceDiscountRS` is the exception and reads `priceDiscountS`. With a size entry of
  // [14, 20], `linkM` becomes the regular family at size 14 and line height 20, underlined. A
  // missing entry raises no error: the preset just comes out without size fields.
  return createPresets(theme.getFontSizes(), {
    h1: [PRIMARY_SEMIBOLD, '600'],
    h2: [PRIMARY_SEMIBOLD, '600'],
    h3: [PRIMARY_SEMIBOLD, '600'],
    h4: [PRIMARY_SEMIBOLD, '600'],
    h5: [PRIMARY_BOLD, '700'],
    bodyRM: [PRIMARY_REGULAR, 'normal'],
    bodyBM: [PRIMARY_SEMIBOLD, '600'],
    bodyRS: [PRIMARY_REGULAR, 'normal'],
    bodyBS: [PRIMARY_SEMIBOLD, '600'],
    bodyRXS: [PRIMARY_REGULAR, '400'],
    bodyBXS: [PRIMARY_BOLD, '700'],
    navigationBar: [PRIMARY_REGULAR, 'normal'],
    tabBar: [PRIMARY_REGULAR, 'normal'],
    label: [PRIMARY_REGULAR, 'normal'],
    buttonBM: [PRIMARY_SEMIBOLD, '600'],
    buttonBS: [PRIMARY_SEMIBOLD, '600'],
    buttonRL: [PRIMARY_REGULAR, 'normal'],
    linkM: [PRIMARY_REGULAR, 'normal', { decoration: 'underline' }],
    linkS: [PRIMARY_SEMIBOLD, '600', { decoration: 'underline' }],
    linkXS: [PRIMARY_SEMIBOLD, '600', { decoration: 'underline' }],
    section: [PRIMARY_BOLD, '600'],
    footnoteBM: [PRIMARY_BOLD, '700'],
    footnoteBS: [PRIMARY_BOLD, '700'],
    footnoteRS: [PRIMARY_REGULAR, '400'],
    footnoteRM: [PRIMARY_REGULAR, '400'],
    cardNumber: [PRIMARY_REGULAR, '400'],
    priceDiscountRS: [
      PRIMARY_REGULAR,
      'normal',
      { size: 'priceDiscountS', decoration: 'line-through' },
    ],
    priceBeforeDiscountRS: [PRIMARY_REGULAR, 'normal', { decoration: 'line-through' }],
    priceAfterDiscountBM: [PRIMARY_SEMIBOLD, '600'],
    priceDefaultBM: [PRIMARY_SEMIBOLD, '600'],
    productDescriptionCardBodyRs: [PRIMARY_REGULAR, '400'],
    taglineRM: [PRIMARY_REGULAR, 'normal'],
    productDetailsCardProductName: [PRIMARY_REGULAR, '400'],
    category: [PRIMARY_SEMIBOLD, '600'],
    priceDefaultBS: [PRIMARY_SEMIBOLD, '600'],
    priceAfterDiscountBS: [PRIMARY_SEMIBOLD, '600'],
  });
}
