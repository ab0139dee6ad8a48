/*
 * Lets the title take the free space and centres card text.
 */
import { StyleSheet } from 'react-native';

export function topOffersStylesCreator() {
  return StyleSheet.create({
    title: { flex: 1 },
    cardText: { textAlign: 'center' },
  });
}
