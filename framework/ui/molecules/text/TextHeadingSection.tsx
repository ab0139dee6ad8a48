/*
 * Stacks a large heading over an optional section title. Both components come from the registry by
 * name, so what is registered there decides how they look. The heading is drawn even when `title`
 * is undefined, whereas an empty `sectionHeading` leaves its part out.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useAtom, useMolecule, useMoleculeStyles } from '@framework/core/registry';

import { composeTestID } from '../../utils/composeTestID';

export interface TextHeadingSectionProps {
  title?: string;
  sectionHeading?: string;
  titleStyle?: StyleProp<TextStyle>;
  sectionHeadingStyle?: StyleProp<TextStyle>;
  /**
   * Applied after the style that removes the side padding, so a caller can bring padding back
   * here.
   */
  sectionHeadingContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export function TextHeadingSection({
  title,
  sectionHeading,
  titleStyle,
  sectionHeadingStyle,
  sectionHeadingContainerStyle,
  testID,
}: TextHeadingSectionProps): ReactNode {
  const TextHeading = useAtom('TextHeading');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useMoleculeStyles('textHeadingSectionStylesCreator');

  return (
    <View testID={testID}>
      <TextHeading
        variant="h3"
        text={title}
        textStyle={titleStyle}
        testID={composeTestID(testID, 'title')}
      />
      {!!sectionHeading && (
        <TextSectionTitle
          title={sectionHeading}
          titleStyle={sectionHeadingStyle}
          containerStyle={[styles.sectionHeadingContainer, sectionHeadingContainerStyle]}
          testID={composeTestID(testID, 'subtitle')}
        />
      )}
    </View>
  );
}
