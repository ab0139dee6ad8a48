import { StyleSheet } from 'react-native';

import type { Theme } from '../theme/ThemeProvider';

export const imageStylesCreator = (theme: Theme) =>
  StyleSheet.create({
    container: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
    placeholder: { backgroundColor: theme.getColors().elements.image.placeholder },
    // Untouchable, or a mouse would drag the picture instead of the list that holds it.
    picture: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
    mirrored: { transform: [{ scaleX: -1 }] },
  });
