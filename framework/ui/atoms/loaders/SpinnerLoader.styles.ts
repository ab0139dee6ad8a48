/*
 * Builds the spinner's styles from the theme's spinner colours. SpinnerLoader composes the names
 * from a size and a suffix, so renaming a style here breaks its lookup.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export const spinnerLoaderStylesCreator = (theme: Theme) => {
  const { accentDefault, backgroundDefault } = theme.getColors().elements.spinner;

  // Each radius is half its box, such as 32 for 64, which makes the ring round.
  return StyleSheet.create({
    container: { alignItems: 'center', justifyContent: 'center', transform: [{ rotate: '45deg' }] },
    big: { width: 64, height: 64 },
    normal: { width: 48, height: 48 },
    small: { width: 24, height: 24 },
    bigCircle: { borderWidth: 7 },
    normalCircle: { borderWidth: 5.2 },
    smallCircle: { borderWidth: 2.5 },
    bigRadius: { borderRadius: 32 },
    normalRadius: { borderRadius: 24 },
    smallRadius: { borderRadius: 12 },
    mainCircle: { width: '100%', height: '100%', borderColor: backgroundDefault },
    animatedCircle: {
      ...StyleSheet.absoluteFill,
      borderColor: backgroundDefault,
      borderTopColor: accentDefault,
    },
  });
};
