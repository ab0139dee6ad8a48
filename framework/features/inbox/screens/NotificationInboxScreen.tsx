/*
 * Chooses what the inbox shows: a loading or error state, an empty page, the messages, or a
 * sign-in card for guests. State and handlers come from two hooks, and the templates just receive
 * them as props.
 */
import { useLayoutEffect, type ReactNode } from 'react';

import { useHook, useMolecule, useOrganism, useTemplate } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

export function NotificationInboxScreen(): ReactNode {
  const NotificationInboxTemplate = useTemplate('NotificationInboxTemplate');
  const EmptyNotificationInboxTemplate = useTemplate('EmptyNotificationInboxTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const Snackbar = useMolecule('Snackbar');
  const { t } = useLocale();

  const { isAuthorized, onSignInPress, onRegisterPress } = useHook('useNotificationGuestConfig')();
  const { fetchNotificationInbox, errorTexts, onTryAgainPress, ...inbox } =
    useHook('useNotificationInbox')();
  // Fetches on mount and again whenever the function's identity changes, so the hook must return a
  // stable function or the fetch would repeat after renders.
  useLayoutEffect(fetchNotificationInbox, [fetchNotificationInbox]);
  // A guest is not counted as empty, which leads her to the sign-in card of the list template.
  const isEmpty = isAuthorized && inbox.notificationData.length === 0;

  // Loading and errors take over the view just while there is nothing to show. With three messages
  // on screen, a failed refresh passes `error` as null and the list stays.
  return (
    <SuspenseView
      testID="suspenseView"
      loading={isEmpty && inbox.isRefreshing}
      error={isEmpty ? errorTexts : null}
      onTryAgainPress={onTryAgainPress}
    >
      {isEmpty ? (
        <EmptyNotificationInboxTemplate
          showNotification={!inbox.pushNotificationsEnabled}
          notificationActionHandler={inbox.handleNotificationEnabler}
          onContinueShoppingPress={inbox.onContinueShoppingPress}
        />
      ) : (
        <NotificationInboxTemplate
          {...inbox}
          isGuestUser={!isAuthorized}
          titleValue={t('notificationInbox.guestNotificationTitle')}
          textValue={t('notificationInbox.guestNotificationDescription')}
          buttonText={t('notificationInbox.signIn')}
          onButtonPress={onSignInPress}
          secondaryButtonText={t('notificationInbox.register')}
          onSecondaryButtonPress={onRegisterPress}
          showNotificationPermission={!inbox.pushNotificationsEnabled}
          onEnableNotification={inbox.handleNotificationEnabler}
          promoCodeTitle={t(
            inbox.isCartItemsAvailable
              ? 'notificationInbox.applyPromoCode'
              : 'notificationInbox.copyPromoCode',
          )}
          onRefresh={fetchNotificationInbox}
        />
      )}
      <Snackbar {...inbox.snackBarProps} testID="snackbar" />
    </SuspenseView>
  );
}
