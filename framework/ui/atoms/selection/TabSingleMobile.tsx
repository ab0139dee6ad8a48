/*
 * Renders one tab as text or as a picture, depending on its type. Selection is the parent's: it
 * shows as a line at the bottom, or as a background for simplified pictures. The one piece of
 * local state is the address of the picture that failed to load, which decides whether the tab's
 * name covers the picture.
 */
import { memo, useState, type ReactNode } from 'react';
import {
  Pressable,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { TabCarousalType } from '@framework/core/constants/catalogue';
import { useAtomStyles, useMolecule } from '@framework/core/registry';

import { useTheme } from '../../theme/useTheme';
import { composeTestID } from '../../utils/composeTestID';
import { Text } from '../Text';

export interface TabSingleMobileProps {
  index: number;
  /** The tab's text, or the address of its picture. */
  data: string;
  /**
   * Anything but the two image types, including no type, makes `data` plain text.
   */
  type?: TabCarousalType;
  isSelected?: boolean;
  onPress?: (index: number) => void;
  /**
   * Passes the index along, so one handler can serve a whole row of tabs.
   */
  onLayout?: (event: LayoutChangeEvent, index: number) => void;
  style?: StyleProp<ViewStyle>;
  imageContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Also the name shown when the picture is lost; without it nothing is put in the picture's
   * place.
   */
  accessibilityLabel?: string;
  testID?: string;
}

export const TabSingleMobile = memo(function TabSingleMobile({
  index,
  data,
  type,
  isSelected = false,
  onPress,
  onLayout,
  style,
  imageContainerStyle,
  accessibilityLabel,
  testID = 'TabSingleMobile',
}: TabSingleMobileProps): ReactNode {
  const ImageContainer = useMolecule('ImageContainer');
  const styles = useAtomStyles('tabSingleMobileStylesCreator');
  const { tabs } = useTheme().colors.text;
  const isSimplified = type === TabCarousalType.IMAGE_SIMPLIFIED;
  const isPicture = isSimplified || type === TabCarousalType.IMAGE;
  // A tab whose picture did not load shows its name instead.
  const [lostPicture, setLostPicture] = useState<string>();

  // Used for a text tab and for the name of a lost picture, so both follow the selection colour.
  const renderTitle = (title: string) => (
    <Text style={[styles.title, { color: isSelected ? tabs.active : tabs.default }]}>{title}</Text>
  );

  // The failed address is compared with the current one, so a tab given new data drops the name
  // without a reset: after "a" fails, "b" gets its own try. An empty address counts as lost at
  // once. The picture stays rendered beneath the name, and a later load clears the failure.
  return (
    <Pressable
      testID={testID}
      role="tab"
      aria-selected={isSelected}
      // A named picture's address would be read out after its name.
      aria-valuetext={accessibilityLabel ? undefined : data}
      aria-label={accessibilityLabel}
      onPress={() => onPress?.(index)}
      onLayout={(event) => onLayout?.(event, index)}
      style={[styles.container, style]}
    >
      {isPicture ? (
        <ImageContainer
          testID={composeTestID(testID, 'tab_image')}
          source={{ uri: data }}
          resizeMode="contain"
          style={styles.tab}
          imageContainerStyles={[
            isSimplified ? styles.simpleImageContainer : styles.imageContainer,
            isSimplified && isSelected && styles.activeSimpleImageContainer,
            imageContainerStyle,
          ]}
          onLoad={() => setLostPicture(undefined)}
          onErrorHandler={() => setLostPicture(data)}
        />
      ) : (
        renderTitle(data)
      )}
      {isPicture && !!accessibilityLabel && (!data || lostPicture === data) && (
        <View
          style={[
            styles.pictureName,
            isSimplified && isSelected && styles.activeSimpleImageContainer,
          ]}
        >
          {renderTitle(accessibilityLabel)}
        </View>
      )}
      {isSelected && !isSimplified && (
        <View testID={composeTestID(testID, 'bottom_divider')} style={styles.bottomDivider} />
      )}
    </Pressable>
  );
});
