/*
 * Draws the top of a bottom menu: a row with the title, a left element and a close button, and
 * under it an optional description block. The title container is laid over the whole row but comes
 * first, so the left element and the button are drawn above it and still get their presses.
 * Optional texts are tested with `!!`, which turns an empty string into `false` and keeps bare
 * text out of a `View`.
 */
import type { ReactNode, Ref } from 'react';
import { View, type StyleProp, type TextInstance, type TextStyle } from 'react-native';

import { useMoleculeStyles } from '@framework/core/registry';

import { Text } from '../../atoms/Text';
import { BarTitle } from '../../atoms/texts/BarTitle';
import { composeTestID } from '../../utils/composeTestID';
import { CloseButton } from './CloseButton';

export interface BottomMenuHeaderProps {
  headerTitle?: string;
  titleRef?: Ref<TextInstance>;
  headerDescription?: string;
  /**
   * Its wrapping `View` is drawn even when this is missing. That leaves two items in the row's
   * flow, so `space-between` keeps the close button at the far end.
   */
  leftElement?: ReactNode;
  onClosePress?: () => void;
  /**
   * Size of the icon alone; the button adds 15 of touch area on each side, so the default of 20
   * answers presses over 50.
   */
  crossSize?: number;
  crossIconColor?: string;
  /**
   * Either this or `descriptionText` is enough to show the block. The title gets its bottom margin
   * only when a text follows it.
   */
  descriptionTitle?: string;
  descriptionText?: string;
  /**
   * Applied after the header's own title style, so its values win, as when the action sheet sets
   * its own font.
   */
  menuHeaderTitleStyle?: StyleProp<TextStyle>;
  testID?: string;
}

export function BottomMenuHeader({
  headerTitle,
  titleRef,
  headerDescription,
  leftElement,
  onClosePress,
  crossSize = 20,
  crossIconColor,
  descriptionTitle,
  descriptionText,
  menuHeaderTitleStyle,
  testID,
}: BottomMenuHeaderProps): ReactNode {
  const styles = useMoleculeStyles('bottomMenuStylesCreator');

  return (
    <View style={styles.menuHeaderContainer}>
      <View style={styles.menuHeaderAttributesContainer}>
        <View style={styles.menuHeaderTitleContainer}>
          <BarTitle
            ref={titleRef}
            testID={composeTestID(testID, 'title')}
            text={headerTitle}
            style={[styles.menuHeaderTitle, menuHeaderTitleStyle]}
          />
          {!!headerDescription && (
            <Text
              testID={composeTestID(testID, 'description')}
              numberOfLines={1}
              style={styles.menuHeaderDescription}
            >
              {headerDescription}
            </Text>
          )}
        </View>
        <View>{leftElement}</View>
        <CloseButton
          size={crossSize}
          color={crossIconColor}
          onPress={onClosePress}
          testID={composeTestID(testID, 'closeButton')}
          iconTestID={composeTestID(testID, 'crossIcon')}
        />
      </View>
      {!!(descriptionTitle || descriptionText) && (
        <View style={styles.descriptionContainer}>
          {!!descriptionTitle && (
            <Text
              testID={composeTestID(testID, 'descriptionTitle')}
              style={[styles.descriptionTitle, !!descriptionText && styles.descriptionMargin]}
            >
              {descriptionTitle}
            </Text>
          )}
          {!!descriptionText && (
            <Text testID={composeTestID(testID, 'descriptionText')} style={styles.descriptionText}>
              {descriptionText}
            </Text>
          )}
        </View>
      )}
    </View>
  );
}
