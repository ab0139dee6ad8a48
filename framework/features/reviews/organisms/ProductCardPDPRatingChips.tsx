/*
 * Draws the rating chip over the product picture, raised to clear the labels stacked there. Three
 * labels raise it by two label heights; none or one leaves it where the styles put it.
 */
import { memo, type ReactNode } from 'react';

import { useOrganismStyles } from '@framework/core/registry';

import { RatingChip, type RatingChipProps } from '../molecules/RatingChip';

/**
 * The margin depends on `labelCount`, so it is merged into a copy of the container style at
 * render.
 */
export const ProductCardPDPRatingChips = memo(function ProductCardPDPRatingChips({
  labelCount,
  ...props
}: RatingChipProps & { labelCount: number }): ReactNode {
  const { container, label, chip } = useOrganismStyles('productCardPDPRatingChipsStylesCreator');
  // One label has its place below the rating.
  const marginBottom = Math.max(0, labelCount - 1) * label.height;
  return <RatingChip {...props} styles={{ container: { ...container, marginBottom }, chip }} />;
});
