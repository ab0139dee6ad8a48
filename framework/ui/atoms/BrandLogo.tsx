/*
 * Draws one of the brand's logos through the registered Icon atom, choosing the icon name by
 * `type`.
 */
import type { ReactNode } from 'react';

import { useAtom } from '@framework/core/registry';

import type { IconProps } from './Icon';

export const BrandLogoIcons = {
  primary: 'Logo Primary',
  secondary: 'Logo Secondary',
  tertiary: 'Logo Tertiary',
  secondaryShort: 'Logo Secondary Short',
} as const;

export interface BrandLogoProps extends Pick<IconProps, 'sizes' | 'color' | 'style' | 'testID'> {
  type: keyof typeof BrandLogoIcons;
  /**
   * One side of a square; `sizes` wins per dimension, so a width of 160 alone gives 160 by 100.
   */
  iconSize?: number;
}

export function BrandLogo({
  type,
  iconSize = 100,
  testID = 'BrandLogo',
  ...props
}: BrandLogoProps): ReactNode {
  const Icon = useAtom('Icon');
  return <Icon {...props} name={BrandLogoIcons[type]} size={iconSize} testID={`Icon_${testID}`} />;
}
