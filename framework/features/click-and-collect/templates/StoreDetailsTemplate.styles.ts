/*
 * Lets the container and the map inside it fill the available space.
 */
import { StyleSheet } from 'react-native';

export const storeDetailsTemplateStyles = () =>
  StyleSheet.create({ container: { flex: 1 }, map: { flex: 1 } });
