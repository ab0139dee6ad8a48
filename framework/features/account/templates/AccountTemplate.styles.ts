/*
 * Gives the account template a container that fills the space its parent leaves.
 */
import { StyleSheet } from 'react-native';

export const accountStylesCreator = () => StyleSheet.create({ container: { flex: 1 } });
