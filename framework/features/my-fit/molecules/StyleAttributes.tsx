/*
 * Renders the attributes of a saved style as one line of text with colour thumbnails behind it. A
 * swatch is either a colour code, painted as a background, or an address, loaded as an image;
 * isColorCode decides which.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { MY_STYLES_MAX_COLORS_TO_DISPLAY } from '@framework/core/constants/myFit';
import { useMolecule, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { injectLocaleService } from '@framework/services/inject';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { isColorCode } from '../model/styles';

/**
 * The colon leads over to the thumbnails, so it appears only when there are colours.
 */
const getBraAttributes = (attributes: string[], selectedColors: string[]) =>
  injectLocaleService().joinList(attributes) + (selectedColors.length > 0 ? ': ' : '');

interface StyleAttributesProps {
  attributes?: string[];
  colors?: string[];
  maxVisibleColors?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A saved style's words, followed by its first colours and the number of the others. */
export function StyleAttributes({
  attributes = [],
  colors = [],
  maxVisibleColors = MY_STYLES_MAX_COLORS_TO_DISPLAY,
  style,
  testID,
}: StyleAttributesProps): ReactNode {
  const ImageContainer = useMolecule('ImageContainer');
  const styles = useOrganismStyles('myFitCardStylesCreator');
  const { isRTL } = useLocale();
  // Five colours with room for three leave 2, shown as "+2". With fewer colours than room this is
  // negative and no counter appears.
  const hidden = colors.length - maxVisibleColors;
  // Without words nothing is drawn, even if there are colours. The return has to stay below the
  // hooks, which React needs in the same order on each render.
  if (attributes.length === 0) return null;

  return (
    <View style={[styles.attributes, style]}>
      <Text testID={composeTestID(testID, 'attributes')} style={styles.text}>
        {getBraAttributes(attributes, colors)}
      </Text>
      {colors.slice(0, maxVisibleColors).map((swatch, index) => (
        <View
          key={index}
          testID={composeTestID(testID, 'colorThumbnail')}
          style={[styles.color, isColorCode(swatch) && { backgroundColor: swatch }]}
        >
          {!isColorCode(swatch) && <ImageContainer source={{ uri: swatch }} resizeMode="cover" />}
        </View>
      ))}
      {hidden > 0 && (
        <Text style={[styles.text, styles.counter]}>{isRTL ? `${hidden}+` : `+${hidden}`}</Text>
      )}
    </View>
  );
}
