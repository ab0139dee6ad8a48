import type { ReactNode } from 'react';

import { InformationPage } from '@framework/features/support/shared/InformationPage';

export function ReturnsAndRefundsScreen(): ReactNode {
  return <InformationPage name="returnsRefunds" />;
}
