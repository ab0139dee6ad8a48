/*
 * Styles for the Android splash screen: the picture and a dark, half-transparent layer both fill
 * the container, and the layer centres its content below the status bar.
 */
import { StyleSheet } from 'react-native';

import { STATUS_BAR_HEIGHT } from '@framework/core/constants/layout';

export function androidSplashStylesCreator() {
  return StyleSheet.create({
    container: { flex: 1 },
    image: { position: 'absolute', inset: 0 },
    logoContainerBackground: {
      position: 'absolute',
      inset: 0,
      alignItems: 'center',
      justifyContent: 'center',
      paddingTop: STATUS_BAR_HEIGHT,
      backgroundColor: 'rgba(0, 0, 0, 0.4)',
    },
    iconSize: { width: 158 },
  });
}
