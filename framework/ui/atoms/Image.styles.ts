/*
 * Creates the Image atom's clipping, centring box and the background it shows before a remote
 * picture has loaded.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../theme/ThemeProvider';

export const imageStylesCreator = (theme: Theme) =>
  StyleSheet.create({
    container: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
    placeholder: { backgroundColor: theme.getColors().elements.image.placeholder },
  });
