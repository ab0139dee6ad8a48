import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const notificationInboxStylesCreator = (theme: Theme) =>
  StyleSheet.create({
    container: { flex: 1 },
    signInCard: { flex: 1, justifyContent: 'center', paddingHorizontal: theme.getSpacing().x5 },
  });

export const emptyNotificationInboxStylesCreator = (theme: Theme) =>
  StyleSheet.create({
    centered: { flexGrow: 1, justifyContent: 'center' },
    belowBanner: { paddingTop: theme.getSpacing().x16 },
  });
