export { defaultSpacing as spacing } from '@framework/ui/theme/defaultSpacing';

export { arabicFontSizes } from './arabicFontSizes';
export { colors } from './colors/colors';
export { arabicFonts, fonts } from './fonts';
export { fontSizes } from './fontSizes';
export { icons } from './icons/icons';
export { images } from './images/images';
export { typographyPresetsCreator } from './typographyPresetsCreator';
