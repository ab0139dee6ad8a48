import { StyleSheet } from 'react-native';

export function videoContainerStylesCreator() {
  return StyleSheet.create({
    // The texts are pulled back over the video's shape, and the taller of the two gives the height.
    container: { width: '100%', flexDirection: 'row' },
    shape: { width: '100%' },
    layer: StyleSheet.absoluteFill,
    contentWrapper: { width: '100%', marginStart: '-100%', justifyContent: 'center' },
    videoPauseContainer: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      pointerEvents: 'none',
    },
  });
}
