/*
 * Draws the body of a snackbar: an optional icon, the title, an optional description and an
 * optional action link. The message type picks both the background style and the default icon
 * colour, while components and styles are looked up by name in the registry. It keeps no state; a
 * press on the action goes straight to the caller.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';
import { noop } from '@framework/core/toggles/idle';

import { Text } from '../../atoms/Text';
import type { IconName } from '../../theme/iconNames';
import { useTheme } from '../../theme/useTheme';
import { composeTestID } from '../../utils/composeTestID';
import type { MessageType } from './messageTypes';

export interface SnackbarContentProps {
  type?: MessageType;
  title?: string;
  description?: string;
  iconName?: IconName;
  /**
   * Replaces the colour that the theme gives for the type; null or undefined falls back to it.
   */
  iconColor?: string;
  /**
   * Without a name no link is drawn, even if onActionPress is given.
   */
  actionName?: string;
  /**
   * Receives the action's own name, so 'Try Again' is passed when that link is pressed.
   */
  onActionPress?: (label: string) => void;
  testID?: string;
}

export function SnackbarContent({
  type = 'neutral',
  title,
  description,
  iconName,
  iconColor,
  actionName,
  onActionPress = noop,
  testID = 'snackBarContent',
}: SnackbarContentProps): ReactNode {
  const Icon = useAtom('Icon');
  const Hyperlink = useAtom('Hyperlink');
  // The creator must supply a background key for each message type, since 'neutral' is looked up
  // as neutralBackground.
  const styles = useMoleculeStyles('snackbarStyleCreator');
  const { colors } = useTheme();

  return (
    <View
      testID={testID}
      role="alert"
      aria-live="polite"
      style={[styles.container, styles[`${type}Background`]]}
    >
      {iconName && (
        <View style={styles.iconWrapper}>
          <Icon
            name={iconName}
            color={iconColor ?? colors.elements.snackbar.icons[type]}
            testID={composeTestID(testID, 'icon')}
          />
        </View>
      )}
      <View style={styles.content}>
        <Text testID={composeTestID(testID, 'title')} style={styles.title}>
          {title}
        </Text>
        {!!description && (
          <Text testID={composeTestID(testID, 'description')} style={styles.description}>
            {description}
          </Text>
        )}
      </View>
      {!!actionName && (
        <View style={styles.linkWrapper}>
          <Hyperlink
            size="S"
            text={actionName}
            textStyle={styles.link}
            onPress={() => onActionPress(actionName)}
            testID={composeTestID(testID, 'hyperlink')}
          />
        </View>
      )}
    </View>
  );
}
