import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';

/**
 * Leads on from a saved step: to the next missing one in the alternative flow, else to the checkout page.
 * Does nothing while another page covers the step.
 */
export function useLeaveStep(): () => void {
  const navigation = useAppNavigation();
  const flow = useHook('useSecureCheckoutAlternativeFlow')();

  return useStaticCallback(() => {
    if (!navigation.isFocused()) return;
    if (flow.isAppSecureCheckoutAlternativeFlow) flow.navigateToNextStep();
    else navigation.navigate('secureCheckoutDeliveryMethod');
  });
}
