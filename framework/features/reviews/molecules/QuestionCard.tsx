/*
 * Shows a question as a picture on a band with its title as a heading beneath. The image component
 * and the styles are looked up in the registry by name, not imported.
 */
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useMolecule, useMoleculeStyles } from '@framework/core/registry';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

interface QuestionCardProps {
  imageUrl: string;
  title: string;
  /**
   * Comes after the container's own styles, so the caller's values win where both set the same
   * property.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * `memo` compares props shallowly, so a `style` object built anew on each parent render makes the
 * card render again.
 */
export const QuestionCard = memo(function QuestionCard({
  imageUrl,
  title,
  style,
  testID,
}: QuestionCardProps): ReactNode {
  const ImageContainer = useMolecule('ImageContainer');
  const styles = useMoleculeStyles('questionCardStylesCreator');

  return (
    <View testID={testID} style={[styles.container, style]}>
      <View testID={composeTestID(testID, 'image')} style={styles.band}>
        <ImageContainer
          testID="image"
          source={{ uri: imageUrl }}
          resizeMode="cover"
          imageContainerStyles={styles.image}
        />
      </View>
      <Text testID={composeTestID(testID, 'text')} role="heading" style={styles.title}>
        {title}
      </Text>
    </View>
  );
});
