import { useHook } from '@framework/core/registry';

/** What the choice of a programme needs to know of each of the two. */
export function useLoyaltySources() {
  return {
    ...useHook('useSecureCheckoutIlvoLoyaltyInfo')(),
    ...useHook('useSecureCheckoutPlendorLoyaltyInfo')(),
  };
}

export type LoyaltySources = ReturnType<typeof useLoyaltySources>;
