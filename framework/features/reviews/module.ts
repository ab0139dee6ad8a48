import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { productReview } from './model/reducer';
import { ProductCardPLPRatingChips } from './organisms/ProductCardPLPRatingChips';
import { productCardPLPRatingChipsStylesCreator } from './organisms/ProductCardPLPRatingChips.styles';
import { productReviewFeatureToggleConfig } from './toggles';

const reducers = { productReview };
const organisms = { ProductCardPLPRatingChips };
const organismStyles = { productCardPLPRatingChipsStylesCreator };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
}

export const reviewsModule: FeatureModule = {
  reducers,
  persist: { productReview: { whitelist: ['productsReviewsUserData'] } },
  organisms,
  organismStyles,
  toggles: productReviewFeatureToggleConfig,
};
