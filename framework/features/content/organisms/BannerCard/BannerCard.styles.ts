/*
 * Styles for the banner card and its text block. The content styles are made to be stacked:
 * BannerCardContent starts from the look beside the media, then adds the variant over the media
 * and the one for the framed text box.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function bannerCardStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  // Two spacings build on others. The text box's top padding is x10 less x3, because the header
  // adds x3 of its own, which makes x10 above the words. The tagline wrapper's top margin of -x5
  // cancels the x5 padding of the framed content.
  const { x2, x3, x4, x5, x6, x8, x9, x10 } = theme.getSpacing();

  // In React Native paddingHorizontal and paddingVertical beat padding, whatever the order of the
  // styles. Over the media, contentOverImage therefore keeps its own paddings even when
  // contentWithTextBoxOutline comes after it.
  return StyleSheet.create({
    container: { flexGrow: 1 },
    // The texts are pulled back over the picture's shape, and the taller of the two gives the height.
    picture: { flexDirection: 'row' },
    shape: { width: '100%' },
    overShape: { width: '100%', marginStart: '-100%' },
    layer: StyleSheet.absoluteFill,
    content: { alignItems: 'center' },
    contentNextToImage: {
      justifyContent: 'center',
      padding: x6,
      backgroundColor: colors.background.option1,
    },
    contentOverImage: {
      flexGrow: 1,
      paddingHorizontal: x6,
      paddingVertical: x4,
      backgroundColor: 'transparent',
    },
    contentWithTextBoxOutline: { padding: x5 },
    texts: { alignSelf: 'stretch' },
    textInverted: { color: colors.text.primaryOpt1 },
    buttonInverted: {
      borderColor: colors.background.option1,
      backgroundColor: colors.background.option1,
    },
    buttonTextInverted: { color: colors.text.primary },
    tagline: { ...presets.taglineRM, color: colors.text.primary, textAlign: 'center' },
    taglineTextOutline: {},
    header: {
      ...presets.h3,
      color: colors.text.title.h3,
      paddingVertical: x3,
      textAlign: 'center',
    },
    description: { ...presets.bodyRS, color: colors.text.primary, textAlign: 'center' },
    legalText: {
      ...presets.bodyRXS,
      color: colors.text.primary,
      textAlign: 'center',
      marginTop: x9,
    },
    button: { width: 'auto', maxWidth: '100%', marginTop: x3, paddingHorizontal: x10 },
    outline: {
      ...StyleSheet.absoluteFill,
      borderWidth: 1,
      borderColor: colors.elements.divider.option1,
      pointerEvents: 'none',
    },
    outlineTopContent: { borderBottomWidth: 0 },
    outlineBottomContent: { borderTopWidth: 0 },
    taglineWrapper: { height: 44, justifyContent: 'flex-end', marginTop: -x5, paddingBottom: x2 },
    textBoxWrapperWithOutline: {
      alignSelf: 'stretch',
      alignItems: 'center',
      paddingTop: x10 - x3,
      paddingBottom: x8,
      paddingHorizontal: x5,
    },
  });
}
