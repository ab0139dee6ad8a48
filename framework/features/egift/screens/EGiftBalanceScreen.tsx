/*
 * Hands everything from the balance hook to the balance template, with no state of its own.
 */
import type { ReactNode } from 'react';

import { useHook, useTemplate } from '@framework/core/registry';

export function EGiftBalanceScreen(): ReactNode {
  const Template = useTemplate('EGiftBalanceTemplate');
  return <Template {...useHook('useEGiftBalanceLogic')()} />;
}
