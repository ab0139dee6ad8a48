/**
 * Supplies the English wording for the notification inbox, covering the empty list, the prompt to
 * enable notifications, the guest's sign-in or register prompt, and the promo code actions with
 * the message that confirms a copy.
 */
export const inbox = {
  notificationInbox: {
    noNotification: 'No notifications',
    description: 'All promotional notifications will be listed here for you.',
    enableNotification: 'Enable notifications and stay updated on order status and promotions.',
    openSetting: 'Go to settings',
    guestNotificationTitle: 'Sign in or Register',
    guestNotificationDescription: 'To review all promotional notifications sent to you',
    unread: 'Unread',
    signIn: 'Sign in',
    register: 'Register',
    applyPromoCode: 'Apply Promo Code',
    copyPromoCode: 'Copy Promo Code',
    messages: {
      promoCodeCopied: 'Promo code copied',
    },
  },
};
