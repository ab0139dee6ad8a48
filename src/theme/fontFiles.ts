import franklinRegular from '@expo-google-fonts/libre-franklin/400Regular/LibreFranklin_400Regular.ttf';
import franklinMedium from '@expo-google-fonts/libre-franklin/500Medium/LibreFranklin_500Medium.ttf';
import franklinSemiBold from '@expo-google-fonts/libre-franklin/600SemiBold/LibreFranklin_600SemiBold.ttf';
import franklinBold from '@expo-google-fonts/libre-franklin/700Bold/LibreFranklin_700Bold.ttf';
import kufiRegular from '@expo-google-fonts/noto-kufi-arabic/400Regular/NotoKufiArabic_400Regular.ttf';
import kufiBold from '@expo-google-fonts/noto-kufi-arabic/700Bold/NotoKufiArabic_700Bold.ttf';
import playfairRegular from '@expo-google-fonts/playfair-display/400Regular/PlayfairDisplay_400Regular.ttf';
import playfairBold from '@expo-google-fonts/playfair-display/700Bold/PlayfairDisplay_700Bold.ttf';

/** Freely licensed faces under the theme's family names. Licensed ones can take their places here. */
export const fontFiles = {
  'BentonSans-Book': franklinRegular,
  'BentonSans-Medium': franklinSemiBold,
  'BentonSans-Bold': franklinBold,
  Didot: playfairRegular,
  'Didot-HTF-M96-Medium': playfairRegular,
  'DidotLTStd-Bold': playfairBold,
  'BriselSans-130': franklinSemiBold,
  'BriselSans-100': franklinMedium,
  'BriselSans-070': franklinRegular,
  'Droid Arabic Kufi': kufiRegular,
  'Droid Arabic Kufi Bold': kufiBold,
};
