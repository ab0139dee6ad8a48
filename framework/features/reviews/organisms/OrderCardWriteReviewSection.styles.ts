/*
 * Puts the button at the end of the card and lays the loader over it without taking up room.
 */
import { StyleSheet } from 'react-native';

export const orderCardWriteReviewSectionStylesCreator = () =>
  StyleSheet.create({ container: { alignSelf: 'flex-end' }, loader: { position: 'absolute' } });
