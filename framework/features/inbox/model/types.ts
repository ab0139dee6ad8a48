export interface NotificationInboxItem {
  id: string;
  /** The push service's own kind of message. */
  type: string;
  /** In the format that the inbox shows. */
  date: string | null;
  title: string | null;
  description: string | null;
  isRead: boolean;
  image: string | null;
  promoCode: string | null;
  url: string | null;
}

export type NotificationReference = Pick<NotificationInboxItem, 'id' | 'type'>;
