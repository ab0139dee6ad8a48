/*
 * Sets the side padding of the nested section title to zero.
 */
import { StyleSheet } from 'react-native';

export function textHeadingSectionStylesCreator() {
  return StyleSheet.create({
    sectionHeadingContainer: { paddingHorizontal: 0 },
  });
}
