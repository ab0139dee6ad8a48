/*
 * Builds the styles shared by the categories page and its header from the current theme, with the
 * header raised by zIndex over siblings that overlap it.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const productCategoriesTemplateStylesCreator = (theme: Theme) => {
  const { background } = theme.getColors();

  return StyleSheet.create({
    container: { flex: 1, backgroundColor: background.option1 },
    header: { zIndex: 1, backgroundColor: background.option1 },
    body: { flex: 1 },
    content: { flex: 1, backgroundColor: background.option2 },
    firstBlock: { marginTop: -1 },
    imageList: { padding: theme.getSpacing().x4 },
  });
};
