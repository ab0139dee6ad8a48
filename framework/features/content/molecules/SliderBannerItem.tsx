import type { ReactNode } from 'react';
import {
  TouchableOpacity,
  useWindowDimensions,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { DEFAULT_ACTIVE_OPACITY, SMALL_ACTIVE_OPACITY } from '@framework/core/constants/layout';
import { useAtom } from '@framework/core/registry';
import { composeTestID } from '@framework/ui/utils/composeTestID';

interface SliderBannerItemProps {
  imageUrl?: string;
  label?: string;
  /** Only a slide with a link dims under the finger. */
  hasLink: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
  /** Called whether or not the picture arrived. */
  onLoadEnd?: () => void;
  testID?: string;
}

/** A square slide, as wide as the window. */
export function SliderBannerItem({
  imageUrl,
  label,
  hasLink,
  style,
  onPress,
  onLoadEnd,
  testID,
}: SliderBannerItemProps): ReactNode {
  const Image = useAtom('Image');
  const { width } = useWindowDimensions();

  return (
    <TouchableOpacity
      testID={composeTestID(testID, 'slide')}
      accessibilityRole="link"
      aria-label={label}
      activeOpacity={hasLink ? SMALL_ACTIVE_OPACITY : DEFAULT_ACTIVE_OPACITY}
      style={style}
      onPress={onPress}
      // Without an address nothing loads, and the page would wait for ever.
      onLayout={imageUrl ? undefined : onLoadEnd}
    >
      <Image
        testID={composeTestID(testID, 'image')}
        source={{ uri: imageUrl }}
        style={{ width, height: width }}
        onLoadEnd={onLoadEnd}
      />
    </TouchableOpacity>
  );
}
