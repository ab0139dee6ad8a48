/*
 * Hands the result of the registered screen logic to the stepper template.
 */
import { useHook, useTemplate } from '@framework/core/registry';

export function AppStepperScreen() {
  const Template = useTemplate('AppStepperTemplate');
  const logic = useHook('useAppStepperScreenLogic')();
  return <Template {...logic} />;
}
