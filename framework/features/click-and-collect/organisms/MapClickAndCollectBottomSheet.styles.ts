import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

import { LIST_HEADER_HEIGHT } from './StoreAddressList.styles';

export function mapClickAndCollectBottomSheetStyleCreator(theme: Theme) {
  const colors = theme.getColors();

  return StyleSheet.create({
    content: { flex: 1 },
    // The sheet is as tall as the screen even while most of it is out of sight.
    loader: { bottom: '55%' },
    footer: {
      position: 'absolute',
      top: LIST_HEADER_HEIGHT,
      start: 0,
      end: 0,
      backgroundColor: colors.background.option1,
    },
    bottomBar: { borderTopWidth: 0 },
    safeArea: {
      position: 'absolute',
      start: 0,
      end: 0,
      bottom: 0,
      backgroundColor: colors.background.option1,
    },
  });
}
