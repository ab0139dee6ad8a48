import { Dimensions, StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function webViewTemplateStylesCreator(theme: Theme) {
  const { width } = Dimensions.get('window');
  const { x4, x8 } = theme.getSpacing();

  return StyleSheet.create({
    screen: { flex: 1 },
    // A fully opaque web view crashes some Android phones while its screen slides in.
    container: { width: width - x4, opacity: 0.99 },
    selfAlignContainer: { width: width - x8, alignSelf: 'center' },
    scrollContent: { alignItems: 'center' },
  });
}
