/*
 * Joins the external payment template to its logic hook, whose whole result becomes the template's
 * props.
 */
import type { ReactNode } from 'react';

import { useHook, useTemplate } from '@framework/core/registry';

export function ExternalPaymentMethodsScreen(): ReactNode {
  const ExternalPaymentMethodsTemplate = useTemplate('ExternalPaymentMethodsTemplate');
  const logic = useHook('useExternalPaymentMethodsScreenLogic')();

  return <ExternalPaymentMethodsTemplate {...logic} />;
}
