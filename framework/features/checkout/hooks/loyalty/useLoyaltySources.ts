import { useSelector } from 'react-redux';

import { useHook } from '@framework/core/registry';

import { selectLoyaltyProgramPlendorInfo } from '../../model/selectors/loyalty';

/** What the choice of a programme needs to know of each of the two. */
export function useLoyaltySources() {
  const pdrLoyaltyInfo = useSelector(selectLoyaltyProgramPlendorInfo);

  return {
    ...useHook('useSecureCheckoutIlvoLoyaltyInfo')(),
    pdrLoyaltyInfo,
    isPlendorInfoExist: pdrLoyaltyInfo !== null,
  };
}

export type LoyaltySources = ReturnType<typeof useLoyaltySources>;
