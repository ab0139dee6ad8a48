import { memo, type ReactNode } from 'react';

import { useOrganismStyles } from '@framework/core/registry';

import { RatingChip, type RatingChipProps } from '../molecules/RatingChip';

export const ProductCardPDPRatingChips = memo(function ProductCardPDPRatingChips(
  props: RatingChipProps,
): ReactNode {
  const styles = useOrganismStyles('productCardPDPRatingChipsStylesCreator');
  return <RatingChip {...props} styles={styles} />;
});
