/*
 * Collects the feature's reducer, sagas, organism, styles, screens and toggles into one module
 * object for the framework to take in. The plain objects below serve twice: as runtime values in
 * `reviewsModule`, and as the source of the types merged into the registry, so the two stay in
 * step.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { productReview } from './model/reducer';
import { ProductCardPLPRatingChips } from './organisms/ProductCardPLPRatingChips';
import { productCardPLPRatingChipsStylesCreator } from './organisms/ProductCardPLPRatingChips.styles';
import * as feedbackSagas from './sagas/feedback';
import * as listSagas from './sagas/lists';
import * as photoSagas from './sagas/photos';
import { productReviewRootSaga } from './sagas/root';
import * as writingSagas from './sagas/writing';
import * as flowScreens from './screens/flowScreens';
import * as listScreens from './screens/listScreens';
import { productReviewFeatureToggleConfig } from './toggles';

const reducers = { productReview };
/**
 * The star imports are spread into one flat object, so two sagas exported under the same name
 * would collapse into one, the later spread winning without an error.
 */
const sagas = {
  productReviewRootSaga,
  ...feedbackSagas,
  ...listSagas,
  ...photoSagas,
  ...writingSagas,
};
const organisms = { ProductCardPLPRatingChips };
const organismStyles = { productCardPLPRatingChipsStylesCreator };

/**
 * Declaration merging: an entry added to `sagas` or `organisms` above becomes known to the typed
 * registry with no further edit here.
 */
declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
}

export const reviewsModule: FeatureModule = {
  reducers,
  persist: { productReview: { whitelist: ['productsReviewsUserData'] } },
  sagas,
  organisms,
  organismStyles,
  screens: { ...flowScreens, ...listScreens },
  toggles: productReviewFeatureToggleConfig,
};
