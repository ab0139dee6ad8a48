/*
 * Gathers the reducer, sagas, hooks, components and style creators of the favourites feature into
 * one object that the framework can register. The groups are plain constants first, because their
 * types feed the registry declarations and their values feed the exported module. An entry added
 * to a group therefore reaches both places without a second edit. The screen goes straight into
 * the module and has no registry declaration here.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { useFavoriteItemsCounter } from './hooks/useFavoriteItemsCounter';
import { useFavoritesAnalytics } from './hooks/useFavoritesAnalytics';
import { useFavoritesToggleAnalytics } from './hooks/useFavoritesToggleAnalytics';
import { useFavoritesToggleLogic } from './hooks/useFavoritesToggleLogic';
import { useFavouritesScreenLogic } from './hooks/useFavouritesScreenLogic';
import { favorites } from './model/reducer';
import { ProductCardFavourites } from './organisms/ProductCardFavourites/ProductCardFavourites';
import { productCardFavouritesStylesCreator } from './organisms/ProductCardFavourites/ProductCardFavourites.styles';
import * as pageSagas from './sagas/pages';
import * as removalSagas from './sagas/removal';
import { favoritesRootSaga } from './sagas/root';
import * as wishlistSagas from './sagas/wishlist';
import { FavouritesScreen } from './screens/FavouritesScreen';
import { FavoritesSheetsTemplate } from './templates/FavoritesSheetsTemplate';
import { FavoritesTemplate } from './templates/FavoritesTemplate';
import { favoritesTemplateStylesCreator } from './templates/FavoritesTemplate.styles';

const reducers = { favorites };
/**
 * A later spread replaces an earlier export of the same name, so names have to stay unique across
 * the three saga files.
 */
const sagas = { favoritesRootSaga, ...pageSagas, ...removalSagas, ...wishlistSagas };
const hooks = {
  useFavoriteItemsCounter,
  useFavoritesAnalytics,
  useFavoritesToggleAnalytics,
  useFavoritesToggleLogic,
  useFavouritesScreenLogic,
};
const organisms = { ProductCardFavourites };
const organismStyles = { productCardFavouritesStylesCreator };
const templates = { FavoritesTemplate, FavoritesSheetsTemplate };
const templateStyles = { favoritesTemplateStylesCreator };

/**
 * These interfaces merge with the ones the registry declares. They exist for the type checker
 * alone: the values still have to arrive through the module below.
 */
declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

/**
 * Of the favourites state, `items` is the part whitelisted for persistence; anything else in that
 * slice has to be rebuilt after a restart.
 */
export const favouritesModule: FeatureModule = {
  reducers,
  persist: { favorites: { whitelist: ['items'] } },
  sagas,
  hooks,
  organisms,
  organismStyles,
  templates,
  templateStyles,
  screens: { FavouritesScreen },
};
