/*
 * Styles for the map page, which clip the map to its area when it shifts.
 */
import { StyleSheet } from 'react-native';

export const mapСlickAndCollectStyleCreator = () =>
  StyleSheet.create({
    container: { flex: 1 },
    mapArea: { flex: 1, overflow: 'hidden' },
    map: { flex: 1 },
  });
