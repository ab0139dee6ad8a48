import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import { ProductCardPLPRatingChips } from './organisms/ProductCardPLPRatingChips';
import { productCardPLPRatingChipsStylesCreator } from './organisms/ProductCardPLPRatingChips.styles';
import { productReviewFeatureToggleConfig } from './toggles';

const organisms = { ProductCardPLPRatingChips };
const organismStyles = { productCardPLPRatingChipsStylesCreator };

declare module '@framework/core/registry' {
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
}

export const reviewsModule: FeatureModule = {
  organisms,
  organismStyles,
  toggles: productReviewFeatureToggleConfig,
};
