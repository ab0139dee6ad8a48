/*
 * Gathers the search feature's reducer, sagas, hooks, components and style creators into one
 * FeatureModule object for the framework's registry. Each kind sits in a plain object that is used
 * twice: as a value in searchModule, and through typeof in the registry's type declarations. A
 * piece added to one of these objects therefore reaches the module and the typed lookups together.
 * The second versions of the bottom bar and of its hook stay out of the plain objects and are
 * listed as variants instead.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import * as analyticsHooks from './hooks/analytics';
import {
  useProductSearchBottomBarLogic,
  useProductSearchBottomBarLogic_variantA,
} from './hooks/bottomBar';
import * as navigationHooks from './hooks/navigation';
import * as queryHooks from './hooks/queries';
import { useProductSearchScreenLogic } from './hooks/useProductSearchScreenLogic';
import { search } from './model/reducer';
import { SearchBottomBar, SearchBottomBar_variantA } from './molecules/SearchBottomBar';
import { searchBottomBarStylesCreator } from './molecules/SearchBottomBar.styles';
import { RecentSearch } from './organisms/RecentSearch';
import { recentSearchStylesCreator } from './organisms/RecentSearch.styles';
import { SearchSuggestionCategoryList } from './organisms/SearchSuggestionCategoryList';
import { searchSuggestionCategoryListStylesCreator } from './organisms/SearchSuggestionCategoryList.styles';
import { SearchWithAutocomplete } from './organisms/SearchWithAutocomplete';
import { TrendingSearch } from './organisms/TrendingSearch';
import { trendingSearchStylesCreator } from './organisms/TrendingSearch.styles';
import { searchRootSaga } from './sagas/root';
import * as searchSagas from './sagas/search';
import { ProductSearchScreen } from './screens/ProductSearchScreen';
import { EmptySearchResultsTemplate } from './templates/EmptySearchResultsTemplate';
import { emptySearchResultsStylesCreator } from './templates/EmptySearchResultsTemplate.styles';
import { ProductSearchTemplate } from './templates/ProductSearchTemplate';
import { productSearchStylesCreator } from './templates/ProductSearchTemplate.styles';
import { searchSuggestionL1CategoryFeatureToggleConfig } from './toggles';

const reducers = { search };
/**
 * The spread registers each export of the search sagas under its own name, and the root saga looks
 * them up by those names, so renaming an export also changes its registry key.
 */
const sagas = { searchRootSaga, ...searchSagas };
/**
 * Whatever the three hook files export becomes a registry hook. The bottom bar's hooks are
 * imported by name instead, so that variant A does not end up here as a hook of its own.
 */
const hooks = {
  ...analyticsHooks,
  ...navigationHooks,
  ...queryHooks,
  useProductSearchBottomBarLogic,
  useProductSearchScreenLogic,
};
const molecules = { SearchBottomBar };
const moleculeStyles = { searchBottomBarStylesCreator };
const organisms = {
  RecentSearch,
  SearchSuggestionCategoryList,
  SearchWithAutocomplete,
  TrendingSearch,
};
/**
 * SearchWithAutocomplete has no entry, as it takes its style from its caller and hands it on to
 * the search bar.
 */
const organismStyles = {
  recentSearchStylesCreator,
  searchSuggestionCategoryListStylesCreator,
  trendingSearchStylesCreator,
};
const templates = { EmptySearchResultsTemplate, ProductSearchTemplate };
const templateStyles = { emptySearchResultsStylesCreator, productSearchStylesCreator };

/**
 * Declaration merging adds these members to the registry's own interfaces, which a type alias
 * could not do. It exists for the type checker alone: a piece is available at run time because
 * searchModule carries it.
 */
declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
  interface Molecules extends Entries<typeof molecules> {}
  interface MoleculeStyles extends Entries<typeof moleculeStyles> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

/**
 * The whitelist names the two fields of the search state that are to outlive a restart. A variant
 * must be filed under the registry name of the piece that it replaces: SearchBottomBar with
 * variantA stands for SearchBottomBar_variantA, and callers go on asking for SearchBottomBar.
 */
export const searchModule: FeatureModule = {
  reducers,
  persist: { search: { whitelist: ['recentSearches', 'isPLPTutorialCompleted'] } },
  sagas,
  hooks,
  molecules,
  moleculeStyles,
  organisms,
  organismStyles,
  templates,
  templateStyles,
  screens: { ProductSearchScreen },
  toggles: searchSuggestionL1CategoryFeatureToggleConfig,
  uiVariants: {
    molecules: { components: { SearchBottomBar: { variantA: SearchBottomBar_variantA } } },
  },
  hookVariants: {
    useProductSearchBottomBarLogic: { variantA: useProductSearchBottomBarLogic_variantA },
  },
};
