import { Dimensions, useWindowDimensions } from 'react-native';

const REFERENCE_WINDOW_HEIGHT = 812;

/** A height designed for the reference window, scaled down on smaller ones. */
export function useScaledHeight(designedHeight: number) {
  const { height } = useWindowDimensions();
  return Math.min(designedHeight, (height * designedHeight) / REFERENCE_WINDOW_HEIGHT);
}

export function useProductAttributeSheetContentHeight() {
  const maxHeight = useScaledHeight(756);
  return { contentWrapperStyle: { maxHeight, height: Math.min(maxHeight, 600) } };
}

/** The size-system tabs share the window's width equally. */
export const getSizeTabsStyle = (count: number | undefined, sideGap: number) => ({
  width: (Dimensions.get('window').width - 2 * sideGap) / (count || 1),
});
