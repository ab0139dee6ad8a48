/*
 * Checks that a throwing permission prompt resolves to false instead of rejecting, and that
 * another permission can still be granted.
 */
import { device } from '@test/kits';

import { askPermission } from './askPermission';

it('takes a prompt that fails for a refusal', async () => {
  Object.defineProperty(device.permissionAnswers, 'tracking', {
    get() {
      throw new Error('The prompt cannot be shown');
    },
  });

  await expect(askPermission('tracking')).resolves.toBe(false);
  await expect(askPermission('notifications')).resolves.toBe(true);
});
