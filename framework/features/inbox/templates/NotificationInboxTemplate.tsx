/*
 * Draws either a sign-in card for guests or the list of messages for a signed-in user. The
 * template takes the props of both and passes them down whole; the choice rests on `isGuestUser`
 * alone.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { ScrollList } from '@framework/platform/scroll/ScrollList';

import type { NotificationInboxItem } from '../model/types';
import { PermissionBanner } from './PermissionBanner';

/**
 * The two buttons are passed as text and handler pairs, so the card itself knows nothing of
 * signing in or registering.
 */
interface SignInCardProps {
  titleValue: string;
  textValue: string;
  buttonText: string;
  onButtonPress: () => void;
  secondaryButtonText: string;
  onSecondaryButtonPress: () => void;
  emptyIconSize?: number;
  isEmptyContentWithBorder?: boolean;
}

interface MessagesProps {
  notificationData: NotificationInboxItem[];
  showNotificationPermission: boolean;
  onEnableNotification: () => void;
  onNotificationCardPress: (item: NotificationInboxItem) => void;
  onPressPromoCode: (item: NotificationInboxItem) => void;
  promoCodeTitle: string;
  /** The code of the message `currentNotificationId` is being applied. */
  isLoading: boolean;
  /**
   * Read together with `isLoading`: the id alone does not mean that a code is being applied.
   */
  currentNotificationId: string;
  onRefresh: () => void;
  isRefreshing: boolean;
}

/**
 * The icon size is taken out of the props to give it a default; the other props are read under the
 * template's names and mapped to those of `ContentCard`.
 */
function SignInCard({ emptyIconSize = 144, ...props }: SignInCardProps): ReactNode {
  const ContentCard = useOrganism('ContentCard');
  const styles = useTemplateStyles('notificationInboxStylesCreator');

  return (
    <ContentCard
      testID="contentCard"
      icon="ZUR Notifications"
      iconSize={emptyIconSize}
      title={props.titleValue}
      description={props.textValue}
      primaryButtonText={props.buttonText}
      onPrimaryButtonPress={props.onButtonPress}
      secondaryButtonText={props.secondaryButtonText}
      onSecondaryButtonPress={props.onSecondaryButtonPress}
      buttonsAlignment="horizontal"
      buttonsTouchableType="opacity"
      isContentWithBorder={props.isEmptyContentWithBorder}
      containerStyle={styles.signInCard}
    />
  );
}

/**
 * Defined outside the component, so the list gets the same function on each render. Ids must be
 * unique within the inbox, because React uses them as keys.
 */
const keyOf = ({ id }: NotificationInboxItem) => id;

function Messages(props: MessagesProps): ReactNode {
  const NotificationCard = useMolecule('NotificationCard');

  // The spinner needs both conditions. With `isLoading` true and `currentNotificationId` 'b', card
  // 'b' shows it and card 'a' does not; once `isLoading` is false, neither does.
  return (
    <>
      {props.showNotificationPermission && (
        <PermissionBanner testID="notification" onPress={props.onEnableNotification} />
      )}
      <ScrollList
        testID="notificationInbox_list"
        data={props.notificationData}
        keyExtractor={keyOf}
        refreshing={props.isRefreshing}
        onRefresh={props.onRefresh}
        renderItem={({ item }) => (
          <NotificationCard
            testID="notificationInbox_card"
            notification={item}
            promoCodeTitle={props.promoCodeTitle}
            isLoading={props.isLoading && item.id === props.currentNotificationId}
            onCardPress={props.onNotificationCardPress}
            onHyperlinkPress={props.onPressPromoCode}
          />
        )}
      />
    </>
  );
}

/**
 * Both prop sets are required by the type, although one of them goes unused in a given render.
 * Since the branches are separate components, the hooks of the one that is not drawn do not run.
 */
export const NotificationInboxTemplate = memo(function NotificationInboxTemplate(
  props: SignInCardProps & MessagesProps & { isGuestUser: boolean },
): ReactNode {
  const styles = useTemplateStyles('notificationInboxStylesCreator');
  return (
    <View style={styles.container}>
      {props.isGuestUser ? <SignInCard {...props} /> : <Messages {...props} />}
    </View>
  );
});
