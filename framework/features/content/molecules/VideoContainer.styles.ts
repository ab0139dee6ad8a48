import { StyleSheet } from 'react-native';

export function videoContainerStylesCreator() {
  return StyleSheet.create({
    container: { width: '100%' },
    layer: StyleSheet.absoluteFill,
    contentWrapper: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
    videoPauseContainer: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      pointerEvents: 'none',
    },
  });
}
