/*
 * Gives the detailed review template its one style, which fills the available space.
 */
import { StyleSheet } from 'react-native';

export const detailedProductReviewStylesCreator = () => StyleSheet.create({ fill: { flex: 1 } });
