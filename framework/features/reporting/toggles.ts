/*
 * Ties one hook to the 'superCategories' flag and gives its default result, two senders that do
 * nothing.
 */
import { noop } from '@framework/core/toggles/idle';
import type { ToggleConfig } from '@framework/core/toggles/types';

export const toggles: ToggleConfig = {
  hooks: {
    useSuperCategoryAnalytics: {
      flags: ['superCategories'],
      defaultReturnValue: {
        sendSuperCategoryClickEvent: noop,
        sendSuperCategoryShopTabClickEvent: noop,
      },
    },
  },
};
