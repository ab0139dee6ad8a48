/*
 * Draws the shared rating chip with the styles for this card, which have no `chip` entry, so only
 * the wrapper's position is set here.
 */
import { memo, type ReactNode } from 'react';

import { useOrganismStyles } from '@framework/core/registry';

import { RatingChip, type RatingChipProps } from '../molecules/RatingChip';

export const ProductCardPLPRatingChips = memo(function ProductCardPLPRatingChips(
  props: RatingChipProps,
): ReactNode {
  const styles = useOrganismStyles('productCardPLPRatingChipsStylesCreator');
  return <RatingChip {...props} styles={styles} />;
});
