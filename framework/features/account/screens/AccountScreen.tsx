import type { ReactNode } from 'react';

import { useTemplate } from '@framework/core/registry';

/** Empty until a brand overrides its template. */
export function AccountScreen(): ReactNode {
  const AccountTemplate = useTemplate('AccountTemplate');
  return <AccountTemplate />;
}
