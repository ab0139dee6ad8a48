/*
 * Shows the page for an inbox without messages, with a button to continue shopping and, while push
 * is off, a banner that asks for the permission.
 */
import { memo, type ReactNode } from 'react';

import { useTemplate, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import { PermissionBanner } from './PermissionBanner';

interface EmptyNotificationInboxTemplateProps {
  /**
   * Controls two things together: whether the banner appears and whether the content below it
   * moves up to the top.
   */
  showNotification: boolean;
  notificationActionHandler: () => void;
  onContinueShoppingPress: () => void;
  iconSize?: number;
}

/**
 * `memo` skips redraws while the handlers passed in keep their identity.
 */
export const EmptyNotificationInboxTemplate = memo(function EmptyNotificationInboxTemplate({
  showNotification,
  notificationActionHandler,
  onContinueShoppingPress,
  iconSize = 144,
}: EmptyNotificationInboxTemplateProps): ReactNode {
  const EmptyProcessTemplate = useTemplate('EmptyProcessTemplate');
  const styles = useTemplateStyles('emptyNotificationInboxStylesCreator');
  const { t } = useLocale();

  // Without the banner `containerStyle` is false, which React Native ignores as a style, so the
  // page keeps its default layout.
  return (
    <>
      {showNotification && (
        <PermissionBanner
          testID="notificationInbox_notification"
          onPress={notificationActionHandler}
        />
      )}
      <EmptyProcessTemplate
        iconName="ZUR Notifications"
        iconSize={iconSize}
        titleValue={t('notificationInbox.noNotification')}
        textValue={t('notificationInbox.description')}
        buttonText={t('orderConfirmation.continueShopping')}
        onButtonPress={onContinueShoppingPress}
        containerStyle={showNotification && styles.belowBanner}
      />
    </>
  );
});
