/*
 * Draws a notice from a message and an optional type, icon and action link. The type picks the
 * background and, unless the caller gives a colour, the icon's colour too. A string message gets
 * the themed text style, while other content is rendered as it comes.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';

import { Text } from '../../atoms/Text';
import type { IconName } from '../../theme/iconNames';
import { useTheme } from '../../theme/useTheme';
import { composeTestID } from '../../utils/composeTestID';
import type { MessageType } from './messageTypes';

export interface NotificationProps {
  type?: MessageType;
  message?: ReactNode;
  iconName?: IconName;
  iconColor?: string;
  actionName?: string;
  onActionPress?: () => void;
  alignItems?: 'flex-start' | 'center';
  testID?: string;
}

export function Notification({
  type,
  message,
  iconName,
  iconColor,
  actionName,
  onActionPress,
  alignItems = 'flex-start',
  testID = 'notification',
}: NotificationProps): ReactNode {
  const Icon = useAtom('Icon');
  const Hyperlink = useAtom('Hyperlink');
  const styles = useMoleculeStyles('notificationStyleCreator');
  const { colors, spacing } = useTheme();
  // These types share the `default` icon colour, as does a missing type; `warning` reads
  // `colors.icons.warning` instead. The background lookup does not use this flag, so `neutral`
  // still gets `neutralBackground`.
  const isPlain = !type || type === 'informational' || type === 'neutral';

  // Without a type no background style is added. An empty `actionName` draws no link, and a link
  // without `onActionPress` does nothing when pressed.
  return (
    <View
      testID={testID}
      style={[styles.container, type && styles[`${type}Background`], { alignItems }]}
    >
      {iconName && (
        <View style={styles.iconWrapper}>
          <Icon
            name={iconName}
            size={spacing.x6}
            color={iconColor ?? colors.icons[isPlain ? 'default' : type]}
            testID={composeTestID(testID, 'icon')}
          />
        </View>
      )}
      <View style={styles.content}>
        {typeof message === 'string' ? (
          <Text testID={composeTestID(testID, 'text')} style={styles.text}>
            {message}
          </Text>
        ) : (
          message
        )}
        {!!actionName && (
          <View style={styles.linkWrapper}>
            <Hyperlink
              size="S"
              text={actionName}
              onPress={() => onActionPress?.()}
              testID={composeTestID(testID, 'link')}
            />
          </View>
        )}
      </View>
    </View>
  );
}
