/*
 * Merges the Ilvo and Plendor loyalty hooks into one object; Plendor wins on shared names.
 */
import { useHook } from '@framework/core/registry';

export function useLoyaltySources() {
  return {
    ...useHook('useSecureCheckoutIlvoLoyaltyInfo')(),
    ...useHook('useSecureCheckoutPlendorLoyaltyInfo')(),
  };
}

export type LoyaltySources = ReturnType<typeof useLoyaltySources>;
