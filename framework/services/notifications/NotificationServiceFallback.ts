/*
 * Answers the calls of NotificationService without an SDK: permission is denied, the inbox is
 * empty, no cookie exists and the rest does nothing.
 */
import type { PublicPart } from '../publicPart';
import type { NotificationService } from './NotificationService';

export class NotificationServiceFallback implements PublicPart<NotificationService> {
  isExponeaConfigured = false;
  analyticsBrandName = '';

  getNotificationsPermissionStatus = async () => 'denied' as const;
  fetchNotificationInbox = async () => [];
  markAppInboxAsRead = async () => false;
  getCustomerCookie = async () => undefined;
  /**
   * Never calls the listener, but still returns a function, as callers expect one to stop with.
   */
  onConfigured = () => () => {};

  init() {}
  setupPushListeners() {}
  stopPushListeners() {}
  identifyCustomer() {}
  async configure() {}
  async trackEvent() {}
  async anonymizeCustomer() {}
  async checkNotificationServiceSetup() {}
}
