import { StyleSheet } from 'react-native';

export const orderCardWriteReviewSectionStylesCreator = () => StyleSheet.create({ container: { alignSelf: 'flex-start' }, loader: { position: 'absolute' } });
