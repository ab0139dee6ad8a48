/*
 * Draws a chip of the requested type by turning the type into a registry name and rendering the
 * component found there. It adds no styling of its own.
 */
import type { ComponentType, ReactNode } from 'react';

import { useAtom } from '@framework/core/registry';

import type { ChipsActionProps } from './ChipsAction';
import type { ChipsImageProps } from './ChipsImage';
import type { ChipsInformationalProps } from './ChipsInformational';
import type { ChipsSpecialProps } from './ChipsSpecial';

/**
 * Keys are the values callers pass as type; values are registry names. A new kind needs an entry
 * here and a component registered under that name.
 */
const members = {
  'informational-informational': 'InformationalChipsInformational',
  'informational-negative': 'NegativeChipsInformational',
  'informational-neutral': 'NeutralChipsInformational',
  'informational-positive': 'PositiveChipsInformational',
  'informational-warning': 'WarningChipsInformational',
  'special-discount': 'DiscountChipsSpecial',
  'special-productPromo': 'ProductPromoChipsSpecial',
  'special-ratings': 'RatingsChipsSpecial',
  'special-offer-and-reward': 'OfferAndRewardChipsSpecial',
  action: 'ChipsAction',
  image: 'ChipsImage',
} as const;

export type ChipsType = keyof typeof members;

/** Each kind of chip reads the props that it knows. */
export interface ChipsProps
  extends ChipsInformationalProps, ChipsSpecialProps, ChipsActionProps, ChipsImageProps {
  type: ChipsType;
}

/**
 * All props but type are handed on unfiltered. A change of type that leads to another component
 * makes React mount it anew.
 */
export function Chips({ type, ...props }: ChipsProps): ReactNode {
  const Member: ComponentType<typeof props> = useAtom(members[type]);
  return <Member {...props} />;
}
