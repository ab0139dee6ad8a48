/*
 * Hands the benefit info screen the link from its route and a loading flag that its page's load
 * callbacks switch.
 */
import { useState } from 'react';

import { useRouteParams } from '@framework/core/navigation/hooks';

export function useMyBenefitsInfo() {
  const [isLoading, setIsLoading] = useState(false);
  return {
    benefitUrl: useRouteParams('benefitInfo')?.benefitUrl,
    isLoading,
    onLoadStart: () => setIsLoading(true),
    onLoadEnd: () => setIsLoading(false),
  };
}
