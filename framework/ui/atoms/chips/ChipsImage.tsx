/*
 * Renders a chip with a picture above its title, the whole of it one button. The parent owns the
 * selection: isSelected only switches styles and aria-selected. The picture is drawn by the
 * ImageContainer molecule from the registry.
 */
import { memo, type ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { useAtomStyles, useMolecule } from '@framework/core/registry';

import { composeTestID } from '../../utils/composeTestID';
import type { ImageSource } from '../Image';
import { Text } from '../Text';
import type { PressableChipProps } from './types';

export interface ChipsImageProps extends PressableChipProps {
  source?: ImageSource;
  /**
   * Laid over the default 60 by 40 box, so it can resize the picture.
   */
  chipsImageContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * Here textStyle comes after the selected text style, the reverse of ChipsAction, so its colour
 * holds while selected too. memo compares props shallowly, so an inline source object renders the
 * chip again.
 */
export const ChipsImage = memo(function ChipsImage({
  title,
  source,
  onPress,
  isSelected = false,
  wrapperStyle,
  chipsImageContainerStyle,
  textStyle,
  numberOfLines = 1,
  onLayout,
  testID,
}: ChipsImageProps): ReactNode {
  const ImageContainer = useMolecule('ImageContainer');
  const styles = useAtomStyles('chipsImageStylesCreator');

  return (
    <Pressable
      testID={testID}
      role="button"
      aria-selected={isSelected}
      onPress={onPress}
      onLayout={onLayout}
      style={[styles.chipsWrapper, isSelected && styles.chipsWrapperActive, wrapperStyle]}
    >
      <ImageContainer
        testID={composeTestID(testID, 'image')}
        source={source}
        imageContainerStyles={[styles.imageContainer, chipsImageContainerStyle]}
      />
      <Text
        testID={composeTestID(testID, 'title')}
        numberOfLines={numberOfLines}
        style={[styles.chipsText, isSelected && styles.activeChipsText, textStyle]}
      >
        {title}
      </Text>
    </Pressable>
  );
});
