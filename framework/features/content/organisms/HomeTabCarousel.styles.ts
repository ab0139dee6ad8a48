/*
 * Supplies an empty content container style for the home tab carousel.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const homeTabCarouselStylesCreator = (_theme: Theme) =>
  StyleSheet.create({ contentContainerStyle: {} });
