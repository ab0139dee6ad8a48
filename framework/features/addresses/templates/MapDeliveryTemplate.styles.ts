/*
 * Builds the map screen's styles. The area clips the map when it is shifted, and the overlay
 * covers its parent yet lets touches through.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function mapDeliveryStyleCreator(theme: Theme) {
  const { x5 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flex: 1 },
    mapArea: { flex: 1, overflow: 'hidden' },
    map: { flex: 1 },
    overlay: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      pointerEvents: 'none',
    },
    // The tip of the drawing, not its middle, marks the place.
    pin: { top: -15 },
    hint: { position: 'absolute', top: '50%', marginTop: x5 },
  });
}
