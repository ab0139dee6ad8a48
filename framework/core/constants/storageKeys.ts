/**
 * Storage names in one place, so that whoever writes a value and whoever reads it agree.
 */
export const storageKeys = {
  translations: 'translations',
  locale: 'locale',
  restart_persistence: 'restart_persistence',
  navigation_state: 'navigation_state',
  notifications_permission_status: 'notifications_permission_status',
} as const;
