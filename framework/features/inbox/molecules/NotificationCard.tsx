/*
 * Draws one inbox message: date, title, description and promo code link on the left, image on the
 * right. The card keeps no state; it hands the whole notification to its two callbacks and leaves
 * reading, applying or copying to the parent.
 */
import { memo, type ReactNode } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';

import { CARD_AREA } from '@framework/core/constants/layout';
import { useAtom, useMoleculeStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { NotificationInboxItem } from '../model/types';

interface NotificationCardProps {
  notification: NotificationInboxItem;
  /**
   * Both callbacks are optional, and a press without one does nothing.
   */
  onCardPress?: (notification: NotificationInboxItem) => void;
  onHyperlinkPress?: (notification: NotificationInboxItem) => void;
  /**
   * Comes from the parent, because the wording depends on whether the bag has items.
   */
  promoCodeTitle: string;
  /**
   * Affects the promo code link alone; the rest of the card looks the same while a code is being
   * applied.
   */
  isLoading?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * `memo` compares props by reference. Marking one message read replaces that object in the store
 * and leaves the others as they were, so unchanged cards can skip the redraw if their callbacks
 * are stable too.
 */
export const NotificationCard = memo(function NotificationCard({
  notification,
  onCardPress,
  onHyperlinkPress,
  promoCodeTitle,
  isLoading,
  containerStyle,
  testID = 'notificationCard',
}: NotificationCardProps): ReactNode {
  const Hyperlink = useAtom('Hyperlink');
  const Image = useAtom('Image');
  const styles = useMoleculeStyles('notificationCardStyleCreator');
  const { t } = useLocale();
  // The badge is part of the date row, so an unread message without a date is told apart by its
  // background alone.
  const { date, title, description, image, promoCode, isRead } = notification;
  // Date, title and description share this one test ID, so a lookup by it can find up to three
  // elements.
  const textID = composeTestID(testID, 'text');

  // The image box is drawn even without an image, which keeps the text column equally wide on all
  // cards.
  return (
    <Pressable
      {...CARD_AREA}
      testID={testID}
      style={[
        styles.container,
        isRead ? styles.readMessageBackground : styles.unReadMessageBackground,
        containerStyle,
      ]}
      onPress={() => onCardPress?.(notification)}
    >
      <View style={styles.detailBlock}>
        {date && (
          <View style={styles.rowAlignMent}>
            <Text testID={textID} style={styles.date}>
              {date}
            </Text>
            {!isRead && (
              <View
                testID={composeTestID(testID, 'badge')}
                role="img"
                aria-label={t('notificationInbox.unread')}
                style={styles.badge}
              />
            )}
          </View>
        )}
        {title && (
          <Text testID={textID} role="link" style={styles.title}>
            {title}
          </Text>
        )}
        {description && (
          <Text testID={textID} style={styles.description}>
            {description}
          </Text>
        )}
        {promoCode && (
          <Hyperlink
            testID={composeTestID(testID, 'link')}
            size="S"
            text={promoCodeTitle}
            loading={isLoading}
            style={styles.linkWrapper}
            textStyle={styles.link}
            onPress={() => onHyperlinkPress?.(notification)}
          />
        )}
      </View>
      <View style={styles.imageContainer}>
        {image && (
          <Image
            testID={composeTestID(testID, 'image')}
            source={{ uri: image }}
            resizeMode="cover"
            style={styles.blockImage}
          />
        )}
      </View>
    </Pressable>
  );
});
