import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const signInTemplateStylesCreator = (theme: Theme) =>
  StyleSheet.create({
    container: { flex: 1, backgroundColor: theme.getColors().background.option2 },
    // The sheet is higher than this margin, so it covers the banner's lower edge.
    banner: { flex: 1, marginBottom: 190, overflow: 'hidden' },
    page: { width: '100%' },
    socialButton: { width: '100%' },
  });
