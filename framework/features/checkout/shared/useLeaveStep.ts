import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';

/** Leads on from a saved step: to the next missing one in the alternative flow, else to the page. */
export function useLeaveStep(): () => void {
  const navigation = useAppNavigation();
  const flow = useHook('useSecureCheckoutAlternativeFlow')();

  return useStaticCallback(() => {
    if (flow.isAppSecureCheckoutAlternativeFlow) flow.navigateToNextStep();
    else navigation.navigate('secureCheckoutDeliveryMethod');
  });
}
