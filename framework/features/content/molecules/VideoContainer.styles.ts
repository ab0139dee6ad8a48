import { StyleSheet } from 'react-native';

export function videoContainerStylesCreator() {
  return StyleSheet.create({
    // As over a banner's picture, texts that are taller than the video make room for themselves.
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
