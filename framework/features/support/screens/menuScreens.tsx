/*
 * Two thin screens, each of which takes its template from the registry and spreads the result of
 * its hook into it as props.
 */
import type { ReactNode } from 'react';

import { useHook, useTemplate } from '@framework/core/registry';

export function HelpSupportScreen(): ReactNode {
  const HelpSupportTemplate = useTemplate('HelpSupportTemplate');
  return <HelpSupportTemplate {...useHook('useHelpSupport')()} />;
}

export function TermsAndConditionsScreen(): ReactNode {
  const TermsAndConditionsTemplate = useTemplate('TermsAndConditionsTemplate');
  return <TermsAndConditionsTemplate {...useHook('useTermsAndConditions')()} />;
}
