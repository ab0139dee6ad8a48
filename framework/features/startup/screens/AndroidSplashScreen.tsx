/*
 * Draws the registered splash template without props, so its defaults apply.
 */
import type { ReactNode } from 'react';

import { useTemplate } from '@framework/core/registry';

export function AndroidSplashScreen(): ReactNode {
  const Template = useTemplate('AndroidSplashTemplate');
  return <Template />;
}
