/*
 * Holds the styles of the two inbox templates.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const notificationInboxStylesCreator = (theme: Theme) =>
  StyleSheet.create({
    container: { flex: 1 },
    signInCard: { flex: 1, justifyContent: 'center', paddingHorizontal: theme.getSpacing().x5 },
  });

export function emptyNotificationInboxStylesCreator(theme: Theme) {
  // The two spacings are added up to make the top padding, which sets the content apart from the
  // banner above it.
  const { x5, x16 } = theme.getSpacing();

  return StyleSheet.create({
    belowBanner: { justifyContent: 'flex-start', paddingTop: x5 + x16 },
  });
}
