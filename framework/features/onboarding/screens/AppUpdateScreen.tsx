/*
 * Connects the registered update logic to its template through props alone.
 */
import { useHook, useTemplate } from '@framework/core/registry';

export function AppUpdateScreen() {
  const Template = useTemplate('AppUpdateTemplate');
  const logic = useHook('useAppUpdateScreenLogic')();
  return <Template {...logic} />;
}
