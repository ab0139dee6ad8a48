import type { ReactNode } from 'react';

import { useTemplate } from '@framework/core/registry';

export function MaintenanceErrorScreen(): ReactNode {
  const Template = useTemplate('MaintenanceErrorTemplate');
  return <Template />;
}
