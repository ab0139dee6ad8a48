import { permissions, type Permission } from '@framework/platform/permissions';

/** A prompt that fails counts as a refusal, so that it cannot hold the shopper in the first run. */
export const askPermission = (permission: Permission): Promise<boolean> =>
  permissions.request(permission).then(
    (status) => status === 'granted',
    () => false,
  );
