/**
 * Maps the font roles used by the typography presets to family names, once for Latin and once for
 * Arabic.
 */
export const fonts = {
  PRIMARY_REGULAR: 'BentonSans-Book',
  PRIMARY_SEMIBOLD: 'BentonSans-Medium',
  PRIMARY_ITALIC: '',
  PRIMARY_BOLD: 'BentonSans-Bold',
  PRIMARY_BOOK: 'BentonSans-Book',
  DIDOT_REGULAR: 'Didot',
  DIDOT_MEDIUM: 'Didot-HTF-M96-Medium',
  DIDOT_BOLD: 'DidotLTStd-Bold',
  BRISEL_SANS_BOLD: 'BriselSans-130',
  BRISEL_SANS_MEDIUM: 'BriselSans-100',
  BRISEL_SANS_REGULAR: 'BriselSans-070',
};

/**
 * The type demands the same roles as in fonts. Kufi comes in two cuts here, so semibold shares the
 * bold one and medium the regular.
 */
export const arabicFonts: typeof fonts = {
  PRIMARY_REGULAR: 'Droid Arabic Kufi',
  PRIMARY_SEMIBOLD: 'Droid Arabic Kufi Bold',
  PRIMARY_ITALIC: 'Droid Arabic Kufi',
  PRIMARY_BOLD: 'Droid Arabic Kufi Bold',
  PRIMARY_BOOK: 'Droid Arabic Kufi',
  DIDOT_REGULAR: 'Droid Arabic Kufi',
  DIDOT_MEDIUM: 'Droid Arabic Kufi',
  DIDOT_BOLD: 'Droid Arabic Kufi Bold',
  BRISEL_SANS_BOLD: 'Droid Arabic Kufi Bold',
  BRISEL_SANS_MEDIUM: 'Droid Arabic Kufi',
  BRISEL_SANS_REGULAR: 'Droid Arabic Kufi',
};
