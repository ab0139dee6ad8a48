import { StyleSheet } from 'react-native';

export const homeTabCarouselStylesCreator = () => StyleSheet.create({ contentContainerStyle: {} });
