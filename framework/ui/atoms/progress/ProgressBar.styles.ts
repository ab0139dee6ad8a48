/*
 * Styles the progress bar. The track and the markers share one divider colour, and the filled part
 * is positioned absolutely so that it lies over the track instead of below it.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export const progressBarStylesCreator = (theme: Theme) => {
  const backgroundColor = theme.getColors().elements.divider.option2;

  return StyleSheet.create({
    container: { width: '100%' },
    progress: { position: 'absolute', top: 0, start: 0 },
    points: { height: '100%', justifyContent: 'center' },
    intermediatePoint: {
      position: 'absolute',
      width: 8,
      height: 8,
      borderRadius: 6,
      borderWidth: 2,
      backgroundColor,
    },
    intermediatePointsTrack: { width: '100%', backgroundColor },
  });
};
